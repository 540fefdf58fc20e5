import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { HeaderWithCancelTitle } from '~/components/dialogs/HeaderWithCancelTitle';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import PictureUploadField from '~/components/form/fields/PictureUploadField';
import TextareaField from '~/components/form/fields/TextareaField';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import { Text } from '~/components/text/Text';
import { isIOS } from '~/native/platform';
import type { InspectionMeasure } from '~/services/Safety/inspection';
import { dangerColor, dividerColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import type { UploadedFile } from '~/utils/files';

interface RectifyMeasureModalProps {
  visible: boolean;
  onClose: () => void;
  /** Once it has ended well, the sheet is empty again. */
  onSave: (measure: InspectionMeasure) => Promise<unknown>;
}

const HINT = '请简单描述整改情况...';

/** What was done about a problem, in words and photos. */
export function RectifyMeasureModal({ visible, onClose, onSave }: RectifyMeasureModalProps) {
  // Kept above the sheet, which begins anew after the camera has covered it.
  const [processCaption, setCaption] = useState('');
  const [processPhotos, setPhotos] = useState<readonly (UploadedFile | string)[]>([]);
  const [isMissing, setMissing] = useState(false);
  const { height } = useScreenSize();
  const hasWork = () => Boolean(processCaption.trim() || processPhotos.length);
  useLeaveGuard(() => hasWork() && confirmLoss(), { mayHoldWork: hasWork });

  const save = async () => {
    if (!processCaption.trim()) return setMissing(true);
    await onSave({ processCaption, processPhotos });
    setCaption('');
    setPhotos([]);
  };

  return (
    <SheetPopWindow
      isVisible={visible}
      avoidKeyboard
      notSetOnDismiss
      dismissCallBack={onClose}
      appendModalStyles={styles.backdrop}
      appendViewStyles={{ maxHeight: Math.max(400, height - (isIOS() ? 380 : 280)) }}
    >
      <HeaderWithCancelTitle title="整改措施" dismissCallBack={onClose} />
      <ScrollView style={styles.content} keyboardShouldPersistTaps="handled">
        <View style={[styles.box, isMissing && styles.marked]}>
          <TextareaField
            value={processCaption}
            onChange={(text) => {
              setCaption(text ?? '');
              setMissing(false);
            }}
            placeholder={HINT}
            numberOfLines={5}
          />
        </View>
        {isMissing && <Text style={styles.missing}>{HINT}</Text>}
        <PictureUploadField value={processPhotos} onChange={setPhotos} imageSize={76} />
      </ScrollView>
      <FooterButton text="保存" onPress={save} />
    </SheetPopWindow>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  box: { padding: spaces.s, borderWidth: 1, borderColor: dividerColor, borderRadius: 2 },
  marked: { borderColor: dangerColor },
  missing: { fontSize: fontSizes.note, color: dangerColor },
  // With head and button 400 high.
  content: { flexGrow: 0, flexShrink: 1, minHeight: 272, paddingHorizontal: spaces.m },
});
