import { useRef, useState } from 'react';
import { Image, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import cameraTile from '../assets/ic_default_photo.png';
import newCameraTile from '../assets/ic_picker_add.png';
import { primaryTextColor } from '../theme/colors';
import { fontSizes, spaces } from '../theme/sizes';
import { getFileSuffix, PIC_SUFFIX, type UploadedFile } from '../utils/files';
import { DeletableTile } from './DeletableTile';
import { FieldRow, type FieldRowProps } from './FieldRow';
import { pickAndUpload } from './picking';
import { handlePreviewImage, previewContractAttacthment } from './previews';
import { Text } from './Text';

export { getPicPathPerPlatfrom } from './picking';

export interface ImageUploaderProps extends Omit<FieldRowProps, 'value' | 'inline' | 'children'> {
  /** Pictures and other attachments in one list. */
  value?: readonly UploadedFile[] | null;
  onChange?: (files: UploadedFile[]) => void;
  /** Only shows the files. */
  preview?: boolean;
  imageMaxNum?: number;
  isNewImage?: boolean;
  imageSize?: number;
  /** Around each tile. */
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Around all tiles. */
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A form row for pictures; other attachments of the same list are links below it. */
export function ImageUploader({
  value,
  onChange,
  preview = false,
  imageMaxNum = 100,
  isNewImage = false,
  imageSize = 40,
  wrapperStyle,
  containerStyle,
  style,
  ...row
}: ImageUploaderProps) {
  const [files, setFiles] = useState(value ?? []);
  const [given, setGiven] = useState(value);
  if (value !== given) {
    setGiven(value);
    if (value) setFiles(value);
  }
  // Uploads and the preview screen end later than the render that began them.
  const latest = useRef({ files, onChange });
  latest.current = { files, onChange };

  const change = (edit: (pictures: UploadedFile[]) => UploadedFile[]) => {
    const { uploadedImages, fileList, unnamed } = split(latest.current.files);
    const next = [...edit(uploadedImages), ...fileList, ...unnamed];
    latest.current.files = next;
    setFiles(next);
    latest.current.onChange?.(next);
  };

  const pick = async () => {
    const uploaded = await pickAndUpload({
      multiMax: imageMaxNum - uploadedImages.length,
      hasWatermark: true,
      hasAlbum: true,
      hasTakePhoto: true,
      hasFile: false,
    });
    if (!uploaded.length) return;
    change((pictures) => [
      ...pictures,
      ...uploaded.map(({ url }, index) => ({ name: `图片${pictures.length + index + 1}.png`, url })),
    ]);
  };
  const remove = (index: number) => change((pictures) => pictures.filter((_, position) => position !== index));

  const { uploadedImages, fileList } = split(files);
  const square = { width: imageSize, height: imageSize };
  return (
    <View style={style}>
      <FieldRow {...row} inline={false}>
        <View style={[styles.tiles, containerStyle]}>
          {uploadedImages.map(({ url }, index) => (
            <DeletableTile
              key={`${index}-${url}`}
              src={url}
              size={imageSize}
              onPress={() => handlePreviewImage(uploadedImages, index, '', preview ? undefined : remove)}
              onDelete={preview ? undefined : () => remove(index)}
              isNew={isNewImage}
              style={[styles.tile, wrapperStyle]}
            />
          ))}
          {!preview && uploadedImages.length < imageMaxNum && (
            <TouchableOpacity
              style={[styles.tile, wrapperStyle]}
              onPress={() => {
                pick();
              }}
              accessibilityRole="button"
              accessibilityLabel="添加图片"
            >
              <Image source={isNewImage ? newCameraTile : cameraTile} style={square} />
            </TouchableOpacity>
          )}
        </View>
      </FieldRow>
      {fileList.map(({ name, url }, index) => (
        <TouchableOpacity
          key={`${index}-${url}`}
          style={styles.link}
          onPress={() => previewContractAttacthment({ contractAccessoryName: name, contractAccessoryUrl: url })}
          accessibilityRole="link"
        >
          <Text style={styles.linkText}>{name}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

/** Records without a name can't be told apart; they stay in the list, unseen. */
function split(files: readonly UploadedFile[]) {
  const isPicture = ({ name }: UploadedFile) => PIC_SUFFIX.includes(getFileSuffix(name));
  return {
    uploadedImages: files.filter((file) => file?.name && isPicture(file)),
    fileList: files.filter((file) => file?.name && !isPicture(file)),
    unnamed: files.filter((file) => !file?.name),
  };
}

const styles = StyleSheet.create({
  tiles: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  tile: { margin: 10 },
  link: { paddingVertical: spaces.s, paddingHorizontal: spaces.m },
  linkText: { color: primaryTextColor, fontSize: fontSizes.body },
});
