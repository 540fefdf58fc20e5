import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { DialogLayer } from '~/components/dialogs/DialogLayer';
import InputRow from '~/components/form/fields/InputRow';
import { Text } from '~/components/text/Text';
import { dangerColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { isContact } from './tailingRules';

interface ContactDialogProps {
  visible: boolean;
  onConfirm: (contact: { contactName: string; contactPhone: string }) => void;
  onClose: () => void;
}

/** Asks whom other projects can call about this one's tailings. */
export function ContactDialog({ visible, onConfirm, onClose }: ContactDialogProps) {
  const [contactName, setName] = useState('');
  const [contactPhone, setPhone] = useState('');
  const [isWrong, setWrong] = useState(false);

  const confirm = () => {
    const isRight = isContact(contactName, contactPhone);
    setWrong(!isRight);
    if (isRight) onConfirm({ contactName: contactName.trim(), contactPhone: contactPhone.trim() });
  };

  return (
    <DialogLayer
      visible={visible}
      avoidKeyboard
      animationType="fade"
      onPressBackdrop={onClose}
      onRequestClose={onClose}
    >
      <View style={styles.card}>
        <Text style={styles.title}>添加联系人信息</Text>
        <InputRow
          label="姓名"
          placeholder="请输入联系人姓名"
          value={contactName}
          onChange={(text) => setName(`${text ?? ''}`)}
        />
        <InputRow
          label="手机号"
          placeholder="请输入手机号码"
          keyboardType="phone-pad"
          maxLength={12}
          value={contactPhone}
          onChange={(text) => setPhone(`${text ?? ''}`)}
        />
        {isWrong && <Text style={styles.wrong}>请填写正确的姓名和电话号码</Text>}
        <Button rounded block onPress={confirm} style={styles.button}>
          确定
        </Button>
      </View>
    </DialogLayer>
  );
}

const styles = StyleSheet.create({
  card: { width: '90%', maxWidth: 312, padding: spaces.m, borderRadius: 8, backgroundColor: whiteColor },
  title: { fontSize: fontSizes.title, fontWeight: 'bold', textAlign: 'center' },
  wrong: { fontSize: fontSizes.note, color: dangerColor },
  button: { marginTop: spaces.m },
});
