import Camera from 'lucide-react-native/icons/camera';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useRunning } from '~/components/hooks/useRunning';
import { useStable } from '~/components/hooks/useStable';
import { Row } from '~/components/layout/Row';
import { CountVeil, PictureTile, thumbnailOf } from '~/components/media/PictureTile';
import { containerBackgroundColor, primaryColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { TakenPhotoViewer } from './TakenPhotoViewer';
import { type DeliveryPhoto, takeDeliveryPhoto } from './takeDeliveryPhoto';

const TILE = 38;

interface WatermarkPhotoStackProps {
  value?: readonly string[] | null;
  onChange?: (photos: string[]) => void;
  /** Photos can be taken and deleted. */
  edit?: boolean;
}

/** The photos of one material, in the room of a table's cell. */
export function WatermarkPhotoStack({ value, onChange, edit }: WatermarkPhotoStackProps) {
  const [isViewing, setViewing] = useState(false);
  const [, run] = useRunning();
  const photos = value ?? [];

  const append = useStable((taken?: DeliveryPhoto) => taken && onChange?.([...photos, ...taken.watermarked]));
  const onTake = () => void run(() => takeDeliveryPhoto().then(append));
  const onDelete = (index: number) => onChange?.(photos.filter((photo) => photo !== photos[index]));

  return (
    <Row style={[styles.row, !edit && styles.centred]}>
      {edit && (
        <TouchableOpacity
          style={styles.camera}
          hitSlop={3}
          onPress={onTake}
          accessibilityRole="button"
          accessibilityLabel="拍摄材料照片"
        >
          <Camera size={20} color={primaryColor} />
        </TouchableOpacity>
      )}
      {photos.length > 0 && (
        <PictureTile src={thumbnailOf(photos[0], TILE)} size={TILE} onPress={() => setViewing(true)}>
          <CountVeil count={photos.length} />
        </PictureTile>
      )}
      {isViewing && (
        <TakenPhotoViewer
          photos={photos}
          onClose={() => setViewing(false)}
          actions={edit ? { onDelete, onTake } : undefined}
        />
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', gap: spaces.xs },
  centred: { justifyContent: 'center' },
  camera: {
    width: TILE,
    height: TILE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: containerBackgroundColor,
  },
});
