import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { Button } from '~/components/controls/Button';
import { DialogFooter } from '~/components/dialogs/DialogFooter';
import { DialogLayer } from '~/components/dialogs/DialogLayer';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { dividerColor, grayTextColor, placeholderTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { decimal } from '~/utils/amounts';
import { typedAmount } from './rules';
import { yuan } from './shared/figures';

interface PlanAmountModalProps {
  visible: boolean;
  /** What the supplier is owed. */
  data?: number | null;
  onChange: (text: string) => void;
  onClose: () => void;
}

export function PlanAmountModal({ visible, data, onChange, onClose }: PlanAmountModalProps) {
  const [text, setText] = useState('');
  const type = (next: string) => setText(typedAmount(next) ?? text);
  const submit = () => {
    if (text) onChange(decimal(text).toFixed());
    onClose();
  };
  return (
    <DialogLayer avoidKeyboard visible={visible} onPressBackdrop={onClose} onRequestClose={onClose}>
      <View style={styles.card}>
        <Text style={styles.title}>本月排款金额</Text>
        <AppTextInput
          autoFocus
          style={styles.input}
          value={text}
          onChangeText={type}
          keyboardType="decimal-pad"
          maxLength={15}
          placeholder="¥ 请输入金额"
          placeholderTextColor={placeholderTextColor}
        />
        <Row style={styles.balance}>
          <Text style={styles.note}>结算应付余额 {yuan(data)}</Text>
          <Button transparent onPress={() => data && type(String(data))} textStyle={styles.link}>
            全额排款
          </Button>
        </Row>
        <DialogFooter
          height={50}
          textStyle={styles.button}
          buttons={[
            { text: '再想想', textStyle: { color: grayTextColor }, onPress: onClose },
            { text: '提交', textStyle: { color: primaryColor }, onPress: submit },
          ]}
        />
      </View>
    </DialogLayer>
  );
}

const styles = StyleSheet.create({
  card: { width: '84%', borderRadius: 12, backgroundColor: whiteColor },
  title: { marginVertical: spaces.m, fontSize: fontSizes.title, fontWeight: 'bold', textAlign: 'center' },
  input: {
    minHeight: touchSize,
    marginHorizontal: spaces.m,
    paddingHorizontal: spaces.edge,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: dividerColor,
    fontSize: 20,
  },
  balance: { alignItems: 'center', paddingLeft: spaces.m },
  note: { flex: 1, fontSize: fontSizes.note, color: grayTextColor },
  link: { fontSize: fontSizes.note },
  button: { fontSize: fontSizes.title },
});
