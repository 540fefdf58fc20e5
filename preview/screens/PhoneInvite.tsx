import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTextInput } from '../../src/components/controls/AppTextInput';
import { FooterButton } from '../../src/components/controls/FooterButton';
import { Text } from '../../src/components/text/Text';
import type { ScreenProps } from '../../src/navigation/ScreenProps';
import { useStores } from '../../src/stores/useStores';
import { post } from '../../src/utils/ApiClient';
import { Toast } from '../../src/utils/feedback';

/** Invites one colleague by phone number. */
export default function PhoneInvite({ navigation, route }: ScreenProps<'PhoneInvite'>) {
  const stores = useStores();
  const [phone, setPhone] = useState('');
  const invite = async () => {
    const projectId = route.params.projectId ?? stores.projectId;
    await post('/organization/app/project/invitation/token/addListPhone/v1', { projectId, phones: [phone] });
    Toast.show('已发送邀请');
    navigation.goBack();
  };
  return (
    <View style={styles.page}>
      <Text title style={styles.title}>
        通过手机号邀请
      </Text>
      <AppTextInput
        value={phone}
        onChangeText={setPhone}
        maxLength={11}
        keyboardType="number-pad"
        placeholder="请输入你的11位手机号码"
        style={styles.input}
      />
      <FooterButton text="确认邀请" disabled={phone.length < 11} onPress={invite} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  title: { fontSize: 22, fontWeight: 'bold', padding: 16 },
  input: { height: 60, paddingHorizontal: 16, fontSize: 16 },
});
