import { Image, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import addIcon from '~/assets/ic_add_file.png';
import closeMark from '~/assets/ic_file_close.png';
import { dividerColor, noteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { getFileSuffix, type UploadedFile } from '~/utils/files';
import { takeOut } from '~/utils/takeOut';
import { useLateChange } from '../../hooks/useLateChange';
import { DeletableTile } from '../../media/DeletableTile';
import { fileIcon } from '../../media/fileIcon';
import { nameOf, type PickOptions, pickAndUpload } from '../../media/picking';
import { handlePreviewImage, previewContractAttacthment } from '../../media/previews';
import { Text } from '../../text/Text';
import { FieldRow, type FieldRowProps } from '../FieldRow';
import type { FieldComponentProps } from '../types';

type Attachment = Partial<UploadedFile> & Pick<UploadedFile, 'url'>;

interface FileUploadFieldProps
  extends Omit<FieldComponentProps, 'value' | 'onChange'>,
    Pick<PickOptions, 'hasTakePhoto' | 'hasWatermark' | 'hasAlbum'>,
    Omit<FieldRowProps, 'value' | 'label' | 'errors' | 'children'> {
  /** Plain addresses stand for files without a name. */
  value?: readonly (Attachment | string)[] | null;
  onChange?: (files: (Attachment | string)[]) => void;
  /** Only shows the files. */
  preview?: boolean;
  max?: number;
  /** Edge of a picture. */
  imageSize?: number;
  /** Of the grid of pictures. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the row. */
  style?: StyleProp<ViewStyle>;
}

/** Pictures and documents that belong to a form; they are uploaded as soon as they are chosen. */
export default function FileUploadField({
  value,
  onChange,
  preview = false,
  max = 20,
  imageSize = 50,
  hasTakePhoto,
  hasWatermark,
  hasAlbum,
  containerStyle,
  style,
  extraStyle,
  ...row
}: FileUploadFieldProps) {
  const list = value?.filter(Boolean) ?? [];
  const attachments = list.map(toAttachment);
  const pictures = attachments.filter(isPicture);
  const files = attachments.filter((file) => !isPicture(file));

  const change = useLateChange(list, (files) => onChange?.(files));
  const remove = (url: string) => change((now) => now.filter((one) => toAttachment(one).url !== url));
  const add = async () => {
    const uploaded = await pickAndUpload({ multiMax: max - list.length, hasTakePhoto, hasWatermark, hasAlbum });
    if (!uploaded.length) return;
    change((now) => [
      ...now,
      ...uploaded.map((one, index) => ({ name: nameOf(one, now.length + index + 1), url: one.url })),
    ]);
  };
  const view = (index: number) => {
    // The viewer takes deleted pictures from its list, and tells positions in what is left.
    const left = pictures.map(({ url }) => url);
    handlePreviewImage(pictures, index, '图片查看', preview ? undefined : (at) => remove(left.splice(at, 1)[0]));
  };

  return (
    <FieldRow {...row} inline={false} isDetail={preview} extraStyle={[extraStyle, style]}>
      <View style={styles.content}>
        {pictures.length > 0 && (
          <View style={[styles.pictures, containerStyle]}>
            {pictures.map(({ url }, index) => (
              <DeletableTile
                key={`${index}-${url}`}
                src={url}
                size={imageSize}
                onPress={() => view(index)}
                onDelete={preview ? undefined : () => remove(url)}
                style={styles.picture}
              />
            ))}
          </View>
        )}
        {files.map(({ name, url }, index) => (
          <TouchableOpacity
            key={`${index}-${url}`}
            style={styles.file}
            onPress={() => previewContractAttacthment({ contractAccessoryName: name, contractAccessoryUrl: url })}
            accessibilityRole="link"
          >
            <Image source={fileIcon({ name, url })} style={styles.icon} />
            <Text numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
              {name}
            </Text>
            {!preview && (
              <TouchableOpacity
                style={styles.close}
                onPress={() => takeOut(() => remove(url))}
                accessibilityRole="button"
                accessibilityLabel="删除附件"
              >
                <Image source={closeMark} style={styles.closeMark} />
              </TouchableOpacity>
            )}
          </TouchableOpacity>
        ))}
        {preview && !list.length && <Text>/</Text>}
        {!preview && list.length < max && (
          <TouchableOpacity style={styles.add} onPress={add} accessibilityRole="button">
            <Image source={addIcon} style={styles.addIcon} />
            <Text>请上传</Text>
            <Text style={styles.kinds}>（支持doc .docx .pdf .jpg）</Text>
          </TouchableOpacity>
        )}
      </View>
    </FieldRow>
  );
}

const toAttachment = (one: Attachment | string): Attachment => (typeof one === 'string' ? { url: one } : one);

const isPicture = ({ name }: Attachment) => Boolean(name) && /png|jpe?g|gif|webp/.test(getFileSuffix(name));

const styles = StyleSheet.create({
  content: { flex: 1, gap: spaces.s },
  pictures: { flexDirection: 'row', flexWrap: 'wrap' },
  // A square 15 larger than the picture.
  picture: { marginTop: 10, marginBottom: 5, marginRight: 15 },
  file: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: spaces.edge,
    borderRadius: 6,
    backgroundColor: '#F3F3F3',
  },
  icon: { width: 24, height: 24 },
  name: { flex: 1, marginHorizontal: spaces.s },
  close: { width: 44, height: 50, alignItems: 'center', justifyContent: 'center' },
  closeMark: { width: 10, height: 10 },
  add: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: dividerColor,
    borderRadius: 6,
  },
  addIcon: { width: 18, height: 18, marginRight: spaces.s },
  kinds: { fontSize: fontSizes.note, color: noteColor },
});
