import Camera from 'lucide-react-native/icons/camera';
import { Image, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import cameraTile from '~/assets/ic_default_photo.png';
import newCameraTile from '~/assets/ic_picker_add.png';
import { blackColor, dangerColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import type { UploadedFile } from '~/utils/files';
import { Row } from '../../layout/Row';
import { CountVeil, PictureTile, thumbnailOf } from '../../media/PictureTile';
import { askForPhotos, type LocalFile, mayPick, uploadApprovalImages } from '../../media/picking';
import { handlePreviewImage } from '../../media/previews';
import { usePictureFiles } from '../../media/usePictureFiles';
import { Text } from '../../text/Text';

export interface ImagePickerFieldProps {
  /** Pictures and other attachments in one list. */
  value?: readonly UploadedFile[] | null;
  onChange?: (files: UploadedFile[]) => void;
  imageMaxNum?: number;
  /** Only shows the pictures. */
  preview?: boolean;
  /** False leaves the tile that adds without effect. */
  editable?: boolean;
  /** The person has chosen, or given up. */
  callback?: () => void;
  isNewImage?: boolean;
  isBig?: boolean;
  /** Of the picture and of the tile that adds. */
  imageSize?: { width?: number; height?: number };
  containerStyle?: StyleProp<ViewStyle>;
  /** Around the tile that adds. */
  wrapperStyle?: StyleProp<ViewStyle>;
  /** A red note under the picture. */
  hintText?: string;
  /** Shows that there are no pictures by an icon. */
  isIcon?: boolean;
}

/** The pictures of a table's row: the first one with their number, and a tile that adds. */
export default function ImagePickerField({
  value,
  onChange,
  imageMaxNum = 100,
  preview = false,
  editable = true,
  callback,
  isNewImage,
  isBig,
  imageSize,
  containerStyle,
  wrapperStyle,
  hintText,
  isIcon,
}: ImagePickerFieldProps) {
  const { pictures, add, remove } = usePictureFiles(value, onChange);
  const room = imageMaxNum - pictures.length;
  const size = { width: 24, height: 24, ...imageSize };

  const upload = async (picked: readonly LocalFile[]) => {
    if (!picked.length) return;
    const urls = await uploadApprovalImages(picked);
    if (urls) add(urls);
  };
  const pick = async () => {
    if (!(await mayPick())) return;
    askForPhotos(room, (picked) => {
      upload(picked);
      callback?.();
    });
  };

  return (
    <Row style={[styles.cell, containerStyle]}>
      {!preview && room > 0 && (
        <TouchableOpacity
          style={wrapperStyle}
          hitSlop={10}
          disabled={!editable}
          onPress={pick}
          accessibilityRole="button"
          accessibilityLabel="添加图片"
        >
          {isBig ? (
            <Camera size={27} color={blackColor} />
          ) : (
            <Image source={isNewImage ? newCameraTile : cameraTile} style={[styles.tile, size]} />
          )}
        </TouchableOpacity>
      )}
      {pictures.length > 0 && (
        <View style={[styles.pictures, isBig && styles.roomy]}>
          <PictureTile
            src={thumbnailOf(pictures[0].url, size.width)}
            size={size.width}
            onPress={() => handlePreviewImage(pictures, 0, '', preview ? undefined : remove)}
          >
            <CountVeil count={pictures.length} />
          </PictureTile>
          {hintText ? <Text style={styles.hint}>{hintText}</Text> : null}
        </View>
      )}
      {preview && !pictures.length && (isIcon ? <Image source={cameraTile} style={styles.icon} /> : <Text>/</Text>)}
    </Row>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center', gap: spaces.s },
  tile: { borderRadius: 4 },
  pictures: { alignItems: 'center' },
  roomy: { paddingVertical: spaces.s },
  hint: { fontSize: 10, color: dangerColor },
  icon: { width: 24, height: 24 },
});
