import CircleX from 'lucide-react-native/icons/circle-x';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { DialogLayer } from '~/components/dialogs/DialogLayer';
import { ThinLine } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface MaterialDeleteModalProps {
  visible?: boolean;
  /** Any way out but the two buttons. */
  onClose?: () => void;
  /** The left button. */
  onCancel?: () => void;
  onConfirm?: () => void;
  title?: string;
  content?: string;
  cancelText?: string;
  okText?: string;
}

/** Asks before a material is taken away. The caller chooses which of the buttons does it. */
export const MaterialDeleteModal = ({
  visible,
  onClose,
  onCancel,
  onConfirm,
  title = '删除',
  content = '确认将这个材料删除？',
  cancelText = '在想想',
  okText = '删除',
}: MaterialDeleteModalProps) => (
  <DialogLayer visible={visible} onPressBackdrop={onClose} onRequestClose={onClose} onDismiss={onClose}>
    <View style={styles.card}>
      <Text style={styles.title}>{title}</Text>
      <ThinLine />
      <Text style={styles.content}>{content}</Text>
      <Row style={styles.buttons}>
        <Button rounded bordered onPress={onCancel} style={styles.button}>
          {cancelText}
        </Button>
        <Button rounded onPress={onConfirm} style={styles.button}>
          {okText}
        </Button>
      </Row>
    </View>
    <TouchableOpacity style={styles.close} onPress={onClose} accessibilityRole="button" accessibilityLabel="关闭">
      <CircleX size={30} color={whiteColor} />
    </TouchableOpacity>
  </DialogLayer>
);

const styles = StyleSheet.create({
  card: { width: 284, borderRadius: 8, backgroundColor: whiteColor },
  title: { padding: spaces.m, fontSize: fontSizes.title, fontWeight: 'bold', textAlign: 'center' },
  content: { padding: spaces.l, fontSize: fontSizes.body, textAlign: 'center' },
  buttons: { padding: spaces.m, paddingTop: 0, gap: spaces.edge },
  button: { flex: 1 },
  close: { marginTop: spaces.edge, padding: spaces.s },
});
