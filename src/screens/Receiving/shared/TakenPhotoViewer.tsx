import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '~/components/controls/Button';
import { SlideModal } from '~/components/dialogs/SlideModal';
import { closingTime } from '~/components/dialogs/useTurn';
import { PictureViewer } from '~/components/media/PictureViewer';
import { Text } from '~/components/text/Text';
import { blackColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { takeOut } from '~/utils/takeOut';

interface TakenPhotoViewerProps {
  photos: readonly string[];
  onClose: () => void;
  /** Without them the photos can only be looked at. */
  actions?: { onDelete: (index: number) => void; onTake: () => void };
}

/** The photos of a field, full screen; it is open while it is drawn. */
export function TakenPhotoViewer({ photos, onClose, actions }: TakenPhotoViewerProps) {
  const [shown, setShown] = useState(0);

  const remove = () => {
    if (photos.length === 1) onClose();
    setShown(Math.max(0, shown - 1));
    actions?.onDelete(shown);
  };
  const takeAnother = () => {
    onClose();
    // An iPhone opens no camera while a layer is still closing.
    setTimeout(() => actions?.onTake(), Math.max(100, closingTime()));
  };

  return (
    <SlideModal visible onRequestClose={onClose} style={styles.layer}>
      <PictureViewer
        key={photos.length}
        images={photos.map((url) => ({ url }))}
        startIndex={shown}
        onIndexChange={setShown}
        onTap={onClose}
      />
      <Text style={styles.position}>{`${shown + 1}/${photos.length}`}</Text>
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        {actions && (
          <>
            <Button light rounded onPress={() => takeOut(remove)} style={styles.button}>
              删除
            </Button>
            <Button rounded onPress={takeAnother} style={styles.button}>
              继续拍摄
            </Button>
          </>
        )}
      </SafeAreaView>
    </SlideModal>
  );
}

const styles = StyleSheet.create({
  layer: { backgroundColor: blackColor },
  position: { paddingTop: spaces.s, textAlign: 'center', color: whiteColor },
  footer: { flexDirection: 'row', gap: spaces.edge, padding: spaces.m },
  button: { flex: 1 },
});
