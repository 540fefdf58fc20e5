import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleX from 'lucide-react-native/icons/circle-x';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { DialogLayer } from '~/components/dialogs/DialogLayer';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { dangerColor, dividerColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface OverReceiveDialogProps {
  visible?: boolean;
  data?: readonly { title: string; value: string }[] | null;
  onClose: () => void;
}

/** Tells why a quantity is red: more is being received than is due. */
export const OverReceiveDialog = ({ visible, data, onClose }: OverReceiveDialogProps) => (
  <DialogLayer visible={visible} onPressBackdrop={onClose} onRequestClose={onClose} onDismiss={onClose}>
    <View style={styles.box}>
      <Text style={styles.title}>异常</Text>
      <Row style={styles.reason}>
        <CircleAlert size={18} color={dangerColor} />
        <Text style={styles.red}>本次收料超量</Text>
      </Row>
      {data?.map(({ title, value }) => (
        <Row key={title} style={styles.line}>
          <Text>{title}</Text>
          <Text bold style={styles.red}>
            {value}
          </Text>
        </Row>
      ))}
    </View>
    <TouchableOpacity style={styles.close} onPress={onClose} accessibilityRole="button" accessibilityLabel="关闭提示">
      <CircleX size={32} color={whiteColor} />
    </TouchableOpacity>
  </DialogLayer>
);

const styles = StyleSheet.create({
  box: { width: 284, alignSelf: 'center', padding: spaces.m, borderRadius: 12, backgroundColor: whiteColor },
  title: { textAlign: 'center', fontSize: fontSizes.title, fontWeight: 'bold', color: dangerColor },
  reason: { alignItems: 'center', gap: spaces.xs, paddingVertical: spaces.edge },
  red: { color: dangerColor },
  line: {
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: spaces.edge,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: dividerColor,
  },
  close: { alignSelf: 'center', padding: spaces.m },
});
