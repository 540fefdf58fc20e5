import Camera from 'lucide-react-native/icons/camera';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { useStable } from '~/components/hooks/useStable';
import { Row } from '~/components/layout/Row';
import { DeletableTile } from '~/components/media/DeletableTile';
import { askForPhotos, type LocalFile } from '~/components/media/picking';
import { handlePreviewImage } from '~/components/media/previews';
import { Text } from '~/components/text/Text';
import { containerBackgroundColor, grayColor, noteColor, placeholderTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Facts } from './parts';

const MOST = 3;
const SIZE = 96;

interface ReceiptPhotoPickerProps {
  photos: readonly LocalFile[];
  onPhotos: (photos: readonly LocalFile[]) => void;
  remark?: string;
  onRemark: (remark: string) => void;
}

/** Photos that stay on the phone until the receipt is sent, and a remark. */
export function ReceiptPhotoPicker({ photos, onPhotos, remark, onRemark }: ReceiptPhotoPickerProps) {
  const append = useStable((added: LocalFile[]) => onPhotos([...photos, ...added].slice(0, MOST)));
  const addresses = photos.map(({ uri }) => uri ?? '');

  return (
    <Facts title="收货凭证">
      <Row style={styles.photos}>
        {addresses.map((uri, index) => (
          <DeletableTile
            key={`${index} ${uri}`}
            src={uri}
            size={SIZE}
            onPress={() => handlePreviewImage(addresses, index)}
            onDelete={() => onPhotos(photos.filter((one) => one !== photos[index]))}
          />
        ))}
        {photos.length < MOST && (
          <TouchableOpacity
            style={styles.add}
            onPress={() => void askForPhotos(MOST - photos.length, append)}
            accessibilityRole="button"
          >
            <Camera size={28} color={grayColor} />
            <Text style={styles.note}>添加照片</Text>
          </TouchableOpacity>
        )}
      </Row>
      <AppTextInput
        multiline
        selectTextOnFocus
        style={styles.remark}
        maxLength={50}
        placeholder="在此输入备注…"
        placeholderTextColor={placeholderTextColor}
        accessibilityLabel="备注"
        value={remark ?? ''}
        onChangeText={onRemark}
      />
    </Facts>
  );
}

const box = { borderRadius: 6, backgroundColor: containerBackgroundColor };

const styles = StyleSheet.create({
  photos: { alignItems: 'center', gap: spaces.edge },
  add: { ...box, width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center', gap: spaces.xs },
  note: { fontSize: fontSizes.small, color: noteColor },
  remark: {
    ...box,
    minHeight: 80,
    marginTop: spaces.s,
    padding: spaces.edge,
    fontSize: fontSizes.body,
    textAlignVertical: 'top',
  },
});
