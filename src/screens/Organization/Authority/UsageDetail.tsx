import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '~/components/controls/Button';
import { useRight } from '~/components/hooks/useRight';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { spaces } from '~/theme/sizes';
import { formatSpecialDate } from '~/utils/date';
import { PersonCard } from './PersonCard';
import { UsageProblemList } from './UsageProblemList';

/** Everything that is overdue for one member. */
export default function UsageDetail({ route }: ScreenProps<'UsageDetail'>) {
  const { data } = route.params;
  const { userId, avatar, phone, lastTime, exception } = data;
  const mayRectify = useRight('rectify');
  const userName = data.userName ?? '';
  return (
    <ScrollView>
      <PersonCard
        avatar={avatar}
        userName={userName.length > 4 ? `${userName.slice(0, 3)}...` : userName}
        phone={phone}
        action={
          <Button bordered onPress={() => navigate('PersonnelAuthority', { userId })} style={styles.button}>
            查看权限
          </Button>
        }
      >
        <Text note>上次登陆 {String(formatSpecialDate(lastTime) ?? '')}</Text>
      </PersonCard>
      <UsageProblemList label="整改单逾期" type={1} userList={exception?.rectificationList} mayOpen={mayRectify} />
      <UsageProblemList label="待办逾期" type={2} userList={exception?.todoList} />
      <UsageProblemList label="近30日施工日志未提交" type={3} userList={exception?.unsubmitDayList} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'center', minHeight: 32, paddingHorizontal: spaces.s } });
