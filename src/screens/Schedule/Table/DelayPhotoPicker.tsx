import Camera from 'lucide-react-native/icons/camera';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useRunning } from '~/components/hooks/useRunning';
import { useStable } from '~/components/hooks/useStable';
import { Row } from '~/components/layout/Row';
import { DeletableTile } from '~/components/media/DeletableTile';
import { askForPhotos, type LocalFile, mayPick, uploadApprovalImages } from '~/components/media/picking';
import { handlePreviewImage } from '~/components/media/previews';
import { containerBackgroundColor, grayColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

const SIZE = 50;

interface DelayPhotoPickerProps {
  /** Addresses of uploaded photos. */
  value: readonly string[];
  onChange: (urls: string[]) => void;
  maxNums?: number;
}

/** Photos that are uploaded as soon as they are taken. */
export function DelayPhotoPicker({ value, onChange, maxNums = 9 }: DelayPhotoPickerProps) {
  const [, run] = useRunning();
  const append = useStable((urls: string[]) => onChange([...value, ...urls].slice(0, maxNums)));
  const take = async (photos: LocalFile[]) => {
    const urls = photos.length ? await uploadApprovalImages(photos, '图片上传失败，请重新上传') : undefined;
    if (urls) append(urls);
  };
  // A camera that is cancelled may never answer, so only the choice counts as running.
  const pick = async () => {
    if (await mayPick()) void askForPhotos(maxNums - value.length, (photos) => void take(photos));
  };

  return (
    <Row style={styles.grid}>
      {value.map((url, index) => (
        <DeletableTile
          key={`${index} ${url}`}
          src={url}
          size={SIZE}
          onPress={() => handlePreviewImage(value, index)}
          onDelete={() => onChange(value.filter((_, at) => at !== index))}
        />
      ))}
      {value.length < maxNums && (
        <TouchableOpacity
          style={styles.add}
          onPress={() => void run(pick)}
          accessibilityRole="button"
          accessibilityLabel="添加联系单照片"
        >
          <Camera size={24} color={grayColor} />
        </TouchableOpacity>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  grid: { flexWrap: 'wrap', gap: spaces.edge, paddingVertical: spaces.s },
  add: {
    width: SIZE,
    height: SIZE,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: containerBackgroundColor,
  },
});
