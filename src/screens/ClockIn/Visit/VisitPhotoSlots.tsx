import Camera from 'lucide-react-native/icons/camera';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SlideModal } from '~/components/dialogs/SlideModal';
import { FormRow } from '~/components/form/FormRow';
import { useRunning } from '~/components/hooks/useRunning';
import { Row } from '~/components/layout/Row';
import { DeletableTile } from '~/components/media/DeletableTile';
import { PictureViewer } from '~/components/media/PictureViewer';
import { Text } from '~/components/text/Text';
import type { VisitPhoto, VisitRecord } from '~/services/ClockIn/visit';
import { noteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { confirm } from '~/utils/feedback';
import { takeVisitPhoto } from './takeVisitPhoto';
import { photoSlots, photosOf } from './visitRules';

interface VisitPhotoSlotsProps {
  record: VisitRecord;
  /** Gets what makes the new photos out of those that are there by then. */
  onChange: (change: (photos: readonly VisitPhoto[]) => readonly VisitPhoto[]) => void;
}

/** The photos taken when entering and when leaving the company. */
export function VisitPhotoSlots({ record, onChange }: VisitPhotoSlotsProps) {
  const [, run] = useRunning();
  const [opened, setOpened] = useState<string>();
  // A picture just taken is on the phone already.
  const [shots, setShots] = useState<Record<string, string | undefined>>({});

  const take = (type: string) =>
    run(async () => {
      const photo = await takeVisitPhoto();
      if (!photo?.urls.length) return;
      const time = Date.now();
      setShots((before) => ({ ...before, [type]: photo.shot?.uri }));
      onChange((photos) => [...photos, ...photo.urls.map((url) => ({ type, url, time }))]);
    });
  const remove = (type: string) => {
    run(async () => {
      await confirm('离开企业后无法补拍，确定删除这张照片吗？', '提示', { isDanger: true });
      setShots((before) => ({ ...before, [type]: undefined }));
      onChange((photos) => photos.filter((photo) => String(photo.type) !== type));
    });
  };

  return (
    <FormRow label="图片选择" required inline={false}>
      <Row style={styles.slots}>
        {photoSlots.map(({ type, label }) => {
          const [first] = photosOf(record, type);
          return (
            <View key={type} style={styles.slot}>
              {first ? (
                <DeletableTile
                  src={shots[type] ?? first.url}
                  size={SIZE}
                  onPress={() => setOpened(type)}
                  onDelete={() => remove(type)}
                />
              ) : (
                <TouchableOpacity
                  style={styles.empty}
                  onPress={() => take(type)}
                  accessibilityRole="button"
                  accessibilityLabel={`拍摄${label}照片`}
                >
                  <Camera size={26} color={noteColor} />
                </TouchableOpacity>
              )}
              <Text style={styles.label}>{label}</Text>
            </View>
          );
        })}
      </Row>
      <SlideModal visible={opened !== undefined} animationType="fade" onRequestClose={() => setOpened(undefined)}>
        <PictureViewer images={photosOf(record, opened ?? '')} onTap={() => setOpened(undefined)} />
      </SlideModal>
    </FormRow>
  );
}

const SIZE = 84;

const styles = StyleSheet.create({
  slots: { gap: spaces.l, paddingTop: spaces.m },
  slot: { alignItems: 'center', gap: spaces.xs },
  empty: {
    width: SIZE,
    height: SIZE,
    borderRadius: 4,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#C8CDD5',
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { fontSize: fontSizes.note, color: noteColor },
});
