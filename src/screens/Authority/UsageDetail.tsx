import { ScrollView, StyleSheet, View } from 'react-native';
import { Avatar } from '../../components/Avatar';
import { Button } from '../../components/Button';
import { Text } from '../../components/Text';
import { navigate } from '../../navigation/navigate';
import { noteColor, whiteColor } from '../../theme/colors';
import type { ScreenProps } from '../../theme/headers';
import { fontSizes, spaces } from '../../theme/sizes';
import { formatSpecialDate } from '../../utils/date';
import type { AuthorityRouteParams } from './routes';
import { UsageProblemList } from './UsageProblemList';

/** Everything that is overdue for one member. */
export default function UsageDetail({ route }: ScreenProps) {
  const { data }: AuthorityRouteParams['UsageDetail'] = route.params;
  const { userId, avatar, userName = '', phone, lastTime, exception } = data;
  return (
    <ScrollView>
      <View style={styles.header}>
        <Avatar isAvatar src={avatar} style={styles.avatar} />
        <View style={styles.texts}>
          <Text style={styles.name}>
            {userName.length > 4 ? `${userName.slice(0, 3)}...` : userName} <Text style={styles.note}>{phone}</Text>
          </Text>
          <Text style={styles.note}>上次登陆 {String(formatSpecialDate(lastTime) ?? '')}</Text>
        </View>
        <Button bordered onPress={() => navigate('PersonnelAuthority', { userId })} style={styles.button}>
          查看权限
        </Button>
      </View>
      <UsageProblemList label="整改单逾期" type={1} userList={exception?.rectificationList} />
      <UsageProblemList label="待办逾期" type={2} userList={exception?.todoList} />
      <UsageProblemList label="近30日施工日志未提交" type={3} userList={exception?.unsubmitDayList} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.edge,
    padding: spaces.m,
    backgroundColor: whiteColor,
  },
  avatar: { width: 60, height: 60, borderRadius: 6 },
  texts: { flex: 1, gap: spaces.xs },
  name: { fontSize: fontSizes.title, fontWeight: 'bold' },
  note: { fontSize: fontSizes.note, fontWeight: 'normal', color: noteColor },
  button: { alignSelf: 'center', minHeight: 32, paddingHorizontal: spaces.s },
});
