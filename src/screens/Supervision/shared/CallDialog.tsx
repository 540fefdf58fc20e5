import { StyleSheet, TouchableOpacity } from 'react-native';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { Divider, SectionGap } from '~/components/layout/Dividers';
import { Text } from '~/components/text/Text';
import { spaces } from '~/theme/sizes';

interface CallDialogProps {
  visible: boolean;
  /** Who is called. */
  title?: string | null;
  phone?: string | null;
  /** The caller closes the dialog and dials. */
  onCall: () => void;
  onClose: () => void;
}

export const CallDialog = ({ visible, title, phone, onCall, onClose }: CallDialogProps) => (
  <SheetPopWindow isVisible={visible} dismissCallBack={onClose} appendViewStyles={styles.sheet}>
    <Text style={styles.title}>{`拨打 ${title ?? ''} 电话`}</Text>
    <Divider style={styles.line} />
    <TouchableOpacity style={styles.button} onPress={() => onCall()} accessibilityRole="button">
      <Text style={styles.phone}>{phone || '-'}</Text>
    </TouchableOpacity>
    <SectionGap style={styles.band} />
    <TouchableOpacity style={styles.button} onPress={() => onClose()} accessibilityRole="button">
      <Text style={styles.cancel}>取消</Text>
    </TouchableOpacity>
  </SheetPopWindow>
);

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  title: { padding: spaces.m, fontSize: 18, fontWeight: 'bold', textAlign: 'center' },
  line: { width: 'auto', marginHorizontal: 10 },
  button: { minHeight: 56, alignItems: 'center', justifyContent: 'center' },
  phone: { fontSize: 20, fontWeight: 'bold' },
  band: { height: 8 },
  cancel: { fontSize: 16 },
});
