import { Image, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import cameraTile from '~/assets/ic_default_photo.png';
import newCameraTile from '~/assets/ic_picker_add.png';
import { primaryTextColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import type { UploadedFile } from '~/utils/files';
import { FieldRow, type FieldRowProps } from '../form/FieldRow';
import { Text } from '../text/Text';
import { DeletableTile } from './DeletableTile';
import { pickAndUpload } from './picking';
import { handlePreviewImage, previewContractAttacthment } from './previews';
import { usePictureFiles } from './usePictureFiles';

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
  const { pictures: uploadedImages, others, add, remove } = usePictureFiles(value, onChange);
  const fileList = others.filter((file) => file?.name);

  const pick = async () => {
    const uploaded = await pickAndUpload({
      multiMax: imageMaxNum - uploadedImages.length,
      hasWatermark: true,
      hasAlbum: true,
      hasTakePhoto: true,
      hasFile: false,
    });
    if (uploaded.length) add(uploaded.map(({ url }) => url));
  };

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
          {preview && !uploadedImages.length && !fileList.length && <Text>/</Text>}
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

const styles = StyleSheet.create({
  tiles: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  tile: { margin: 10 },
  link: { minHeight: touchSize, justifyContent: 'center', paddingHorizontal: spaces.m },
  linkText: { color: primaryTextColor, fontSize: fontSizes.body },
});
