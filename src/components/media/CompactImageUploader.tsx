import { Image, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import cameraTile from '~/assets/ic_default_photo.png';
import { primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { addressOf } from '~/utils/files';
import { Text } from '../text/Text';
import { CountVeil, PictureTile, thumbnailOf } from './PictureTile';
import { handlePreviewImage } from './previews';
import { type PictureUploadsProps, usePictureUploads } from './usePictureUploads';

export interface CompactImageUploaderProps extends PictureUploadsProps {
  /** Only shows the pictures. */
  preview?: boolean;
  imageSize?: number;
  /** The look for one voucher, with a text button. */
  single?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  imageWrapperStyle?: StyleProp<ViewStyle>;
}

/** A picture field for a table's cell: a tile that adds, and the first picture with their number. */
export function CompactImageUploader({
  preview = false,
  imageSize = 40,
  single = false,
  containerStyle,
  imageWrapperStyle,
  ...field
}: CompactImageUploaderProps) {
  const { add, remove } = usePictureUploads(field);
  const { value, max = 20 } = field;
  const count = value?.length ?? 0;
  const show = () => handlePreviewImage(value, 0, '查看图片', preview ? undefined : remove);

  const addTile = (
    <TouchableOpacity
      onPress={add}
      hitSlop={Math.max(0, (touchSize - imageSize) / 2)}
      style={imageWrapperStyle}
      accessibilityRole="button"
      accessibilityLabel="添加图片"
    >
      <Image source={cameraTile} style={{ width: imageSize, height: imageSize }} />
    </TouchableOpacity>
  );
  const firstPicture = count > 0 && (
    <PictureTile
      src={thumbnailOf(addressOf(value?.[0]), imageSize)}
      size={imageSize}
      radius={2}
      onPress={show}
      style={imageWrapperStyle}
    >
      <CountVeil count={count} />
    </PictureTile>
  );

  if (single) {
    if (preview && !count) return <Text>/</Text>;
    return (
      <View style={[styles.single, containerStyle]}>
        {firstPicture || addTile}
        <TouchableOpacity style={styles.button} hitSlop={6} onPress={preview ? show : add} accessibilityRole="button">
          <Text style={styles.buttonText}>{preview ? '查看凭证' : '上传凭证'}</Text>
        </TouchableOpacity>
      </View>
    );
  }
  return (
    <View style={[styles.row, containerStyle]}>
      {!preview && count < max && addTile}
      {firstPicture}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spaces.s },
  single: { width: 80, minHeight: 80, alignItems: 'center', justifyContent: 'center' },
  button: { paddingVertical: spaces.s },
  buttonText: { color: primaryColor, fontSize: fontSizes.small },
});
