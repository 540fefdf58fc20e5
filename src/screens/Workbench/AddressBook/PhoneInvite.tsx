import CirclePlusIcon from 'lucide-react-native/icons/circle-plus';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { Text } from '~/components/text/Text';

import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { dangerColor, dividerColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';

import { Page } from './rows';

const isMobile = (text: string) => /^1[3-9]\d{9}$/.test(text);

/** Has the service send colleagues a text message that makes them members of the project. */
export default function PhoneInvite({ route }: ScreenProps<'PhoneInvite'>) {
  const { addressBookStore } = useStores();
  const { projectId } = useFormProject(route.params);
  const [rows, setRows] = useState(['']);
  const [refused, setRefused] = useState<readonly string[]>([]);
  const phones = rows.filter(Boolean);

  const noteChange = useUnsavedWork();
  const save = useSaving();

  const invite = () => {
    const wrong = phones.filter((phone) => !isMobile(phone));
    setRefused(wrong);
    return save({
      check: () => (wrong.length ? '请输入正确的手机号' : undefined),
      send: () => addressBookStore.fetchAddListPhone({ projectId, phones }),
      done: '已发送邀请',
    });
  };

  return (
    <Page>
      <FormScrollView>
        <View style={styles.head}>
          <Text style={styles.title}>通过手机号邀请</Text>
          <Text style={styles.note}>请输入同事手机号，系统将发送短信通知对方。对方下载 App 后将成为项目成员</Text>
        </View>
        {rows.map((phone, index) => (
          <AppTextInput
            key={index}
            style={[styles.row, styles.input, refused.includes(phone) && styles.refused]}
            value={phone}
            onChangeText={(text) => {
              noteChange();
              setRows(rows.map((one, at) => (at === index ? text : one)));
            }}
            autoFocus={index > 0}
            maxLength={11}
            keyboardType="number-pad"
            placeholder="请输入你的11位手机号码"
          />
        ))}
        <TouchableOpacity
          style={[styles.row, styles.add]}
          onPress={() => setRows([...rows, ''])}
          accessibilityRole="button"
        >
          <CirclePlusIcon size={20} color={primaryColor} />
          <Text style={styles.addText}>添加手机号码</Text>
        </TouchableOpacity>
      </FormScrollView>
      <FooterButton text="确认邀请" disabled={!phones.length} onPress={invite} />
    </Page>
  );
}

const styles = StyleSheet.create({
  head: { gap: 8, marginBottom: 8, padding: 16, backgroundColor: whiteColor },
  title: { fontSize: 24, fontWeight: 'bold' },
  note: { fontSize: 13, lineHeight: 20, color: grayTextColor },
  row: { height: 60, paddingHorizontal: 16, backgroundColor: whiteColor },
  input: { fontSize: 16, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: dividerColor },
  refused: { color: dangerColor },
  add: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  addText: { fontSize: 15, color: primaryColor },
});
