import Camera from 'lucide-react-native/icons/camera';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { FieldRow, type FieldRowProps } from '~/components/form/FieldRow';
import { useRunning } from '~/components/hooks/useRunning';
import { Avatar } from '~/components/media/Avatar';
import { thumbnailOf } from '~/components/media/PictureTile';
import { takeSingleImage } from '~/components/media/picking';
import { handlePreviewImage } from '~/components/media/previews';
import { dividerColor, grayColor } from '~/theme/colors';
import { addressOf, type UploadedFile } from '~/utils/files';

interface InvoicePhotoFieldProps extends Omit<FieldRowProps, 'value' | 'children'> {
  /** Of a list, the first counts. */
  value?: string | UploadedFile | UploadedFile[] | null;
  onChange?: (file?: UploadedFile) => void;
  /** Only shows the photo. */
  preview?: boolean;
  imageSize?: number;
  containerStyle?: StyleProp<ViewStyle>;
  imageWrapperStyle?: StyleProp<ViewStyle>;
}

/** The photo of an invoice. */
export function InvoicePhotoField({
  value,
  onChange,
  preview,
  imageSize = 36,
  containerStyle,
  imageWrapperStyle,
  ...row
}: InvoicePhotoFieldProps) {
  const [, run] = useRunning();
  const url = addressOf(Array.isArray(value) ? value[0] : value);
  if (!url && preview) return <FieldRow {...row} inline placeholder="/" />;

  const pick = async () => {
    const file = await takeSingleImage();
    if (file) onChange?.(file);
  };
  const show = (address: string) =>
    handlePreviewImage([address], 0, '查看图片', preview ? undefined : () => onChange?.());
  const size = { height: imageSize, width: url ? imageSize * 1.7 : imageSize };
  return (
    <FieldRow {...row} inline>
      <View style={containerStyle}>
        <TouchableOpacity
          style={[styles.tile, size, imageWrapperStyle]}
          hitSlop={8}
          onPress={() => (url ? show(url) : void run(pick))}
          accessibilityRole="imagebutton"
          accessibilityLabel={url ? '查看图片' : '添加图片'}
        >
          {url ? <Avatar src={thumbnailOf(url, imageSize)} style={size} /> : <Camera size={20} color={grayColor} />}
        </TouchableOpacity>
      </View>
    </FieldRow>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 4,
    borderWidth: 1,
    borderColor: dividerColor,
  },
});
