import Clipboard from '@react-native-clipboard/clipboard';
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { FooterButton } from '~/components/controls/FooterButton';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { call, NO_NUMBER, Page } from './rows';

export default function AddressBookPeopleDetail({ route }: ScreenProps<'AddressBookPeopleDetail'>) {
  const { avatar, orgName, phone } = route.params.peopleInfo ?? {};
  const copy = () => {
    if (phone) Clipboard.setString(phone);
    Toast.show(phone ? '电话号码复制成功' : NO_NUMBER);
  };
  return (
    <Page>
      <View style={styles.body}>
        <View style={styles.card}>
          <View style={[styles.row, styles.person]}>
            <Avatar isAvatar src={avatar} style={styles.avatar} />
            <Text style={styles.name}>{orgName}</Text>
          </View>
          <View style={styles.row}>
            <Text style={styles.label}>电话</Text>
            <Text style={styles.phone}>{phone || '-'}</Text>
            <Button transparent style={styles.copy} onPress={copy}>
              复制
            </Button>
          </View>
        </View>
      </View>
      <FooterButton transparentBackground text="电话联系" onPress={() => call(phone)} />
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  card: { margin: spaces.edge, paddingHorizontal: 16, borderRadius: 8, backgroundColor: whiteColor },
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 16 },
  person: { paddingVertical: 16, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: dividerColor },
  avatar: { width: 50, height: 50, borderRadius: 6 },
  name: { flex: 1, fontSize: 17, fontWeight: 'bold' },
  label: { width: 50, fontSize: 15, color: grayTextColor },
  phone: { flex: 1, fontSize: 15 },
  copy: { alignSelf: 'center', paddingRight: 0 },
});
