import Camera from 'lucide-react-native/icons/camera';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useRunning } from '~/components/hooks/useRunning';
import { useStable } from '~/components/hooks/useStable';
import { Row } from '~/components/layout/Row';
import { dividerColor, primaryColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { PhotoCountLabel } from './PhotoCountLabel';
import { TakenPhotoViewer } from './TakenPhotoViewer';
import { type DeliveryPhoto, takeDeliveryPhoto } from './takeDeliveryPhoto';

interface DeliveryPhotoGroupProps {
  title?: string;
  isRequired?: boolean;
  value?: readonly string[] | null;
  onChange?: (photos: string[]) => void;
  /** The same photos without their watermark, in the same order. */
  approvalValue?: readonly string[] | null;
  originalImageChange?: (photos: string[]) => void;
}

/** A titled line that takes watermark photos and counts them. */
export function DeliveryPhotoGroup({
  title = '',
  isRequired,
  value,
  onChange,
  approvalValue,
  originalImageChange,
}: DeliveryPhotoGroupProps) {
  const [isViewing, setViewing] = useState(false);
  const [, run] = useRunning();
  const photos = value ?? [];
  // A stored receipt may lack plain copies, and later ones would slip into their places.
  const plain = photos.map((photo, index) => approvalValue?.[index] ?? photo);

  const change = (nextPhotos: string[], nextPlain: string[]) => {
    onChange?.(nextPhotos);
    originalImageChange?.(nextPlain);
  };
  const append = useStable((taken?: DeliveryPhoto) => {
    if (taken) change([...photos, ...taken.watermarked], [...plain, ...taken.plain]);
  });
  const onTake = () => void run(() => takeDeliveryPhoto({ asksRights: true, keepsPlain: true }).then(append));
  const onDelete = (index: number) => {
    const stays = (_: string, at: number) => at !== index;
    change(photos.filter(stays), plain.filter(stays));
  };

  return (
    <Row style={styles.row}>
      <TouchableOpacity
        style={styles.label}
        onPress={() => (photos.length ? setViewing(true) : Toast.show('请先拍摄照片~'))}
        accessibilityRole="button"
      >
        <PhotoCountLabel title={title} count={photos.length} isRequired={isRequired} />
      </TouchableOpacity>
      <TouchableOpacity
        style={styles.camera}
        onPress={onTake}
        accessibilityRole="button"
        accessibilityLabel={`拍摄${title}`}
      >
        <Camera size={24} color={primaryColor} />
      </TouchableOpacity>
      {isViewing && (
        <TakenPhotoViewer photos={photos} onClose={() => setViewing(false)} actions={{ onDelete, onTake }} />
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 52,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: dividerColor,
    backgroundColor: whiteColor,
  },
  label: { flex: 1, justifyContent: 'center', paddingLeft: spaces.edge },
  camera: { justifyContent: 'center', paddingHorizontal: spaces.m },
});
