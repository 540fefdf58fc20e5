import Camera from 'lucide-react-native/icons/camera';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ActionBar } from '~/components/controls/ActionBar';
import { SlideModal } from '~/components/dialogs/SlideModal';
import { useLateChange } from '~/components/hooks/useLateChange';
import { useRunning } from '~/components/hooks/useRunning';
import { CountVeil, PictureTile } from '~/components/media/PictureTile';
import { PictureViewer } from '~/components/media/PictureViewer';
import { mayPick, takeWaterMarkPic, uploadApprovalImages } from '~/components/media/picking';
import { blackColor, grayColor, newBackgroundColor } from '~/theme/colors';
import { Cell, CellLine, type CellProps, CellText } from './Cell';

interface InvoicePhotoCellProps extends CellProps {
  /** The photos' addresses. */
  values: readonly string[];
  onChange: (photos: readonly string[]) => void;
}

export const InvoicePhotoCell = ({ title, ...strip }: InvoicePhotoCellProps) => (
  <Cell title={title}>
    <InvoicePhotoStrip {...strip} />
  </Cell>
);

const SIZE = 38;

function InvoicePhotoStrip({ edit, values, onChange }: Omit<InvoicePhotoCellProps, 'title'>) {
  /** The place of the photo in the viewer, while that is open. */
  const [viewed, setViewed] = useState<number>();
  const [, run] = useRunning();
  const change = useLateChange(values, onChange);
  const close = () => setViewed(undefined);

  const take = async () => {
    const shot = (await mayPick()) && (await takeWaterMarkPic());
    const urls = shot && (await uploadApprovalImages([shot], '图片上传失败，请重新上传'));
    if (urls) change((now) => [...now, ...urls]);
  };
  const remove = (index: number) => {
    setViewed(values.length > 1 ? Math.max(0, index - 1) : undefined);
    onChange(values.filter((_, at) => at !== index));
  };
  const takeAnother = () => {
    close();
    // The camera can't open while the viewer is still leaving.
    setTimeout(() => run(take), 100);
  };

  return (
    <CellLine style={styles.strip}>
      {edit && (
        <TouchableOpacity
          style={styles.camera}
          hitSlop={4}
          onPress={() => void run(take)}
          accessibilityRole="button"
          accessibilityLabel="拍摄附件"
        >
          <Camera size={20} color={grayColor} />
        </TouchableOpacity>
      )}
      {values.length > 0 ? (
        <PictureTile src={values[0]} size={SIZE} onPress={() => setViewed(0)}>
          <CountVeil count={values.length} />
        </PictureTile>
      ) : (
        !edit && <CellText placeholder="无" />
      )}
      {viewed !== undefined && (
        <SlideModal visible animationType="fade" onRequestClose={close}>
          <View style={styles.viewer}>
            <PictureViewer
              key={values.length}
              images={values.map((url) => ({ url }))}
              startIndex={viewed}
              onIndexChange={setViewed}
              onTap={close}
            />
            {edit && (
              <ActionBar
                actions={[
                  { text: '删除', onPress: () => remove(viewed) },
                  { text: '继续拍摄', onPress: takeAnother },
                ]}
              />
            )}
          </View>
        </SlideModal>
      )}
    </CellLine>
  );
}

const styles = StyleSheet.create({
  strip: { height: 80 },
  camera: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: newBackgroundColor,
  },
  viewer: { flex: 1, backgroundColor: blackColor },
});
