import Smile from 'lucide-react-native/icons/smile';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Chevron } from '~/components/layout/Chevron';
import { Divider } from '~/components/layout/Dividers';
import { RefreshList } from '~/components/lists/RefreshList';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { useCurrentPlace } from '~/screens/Supervision/shared/useCurrentPlace';
import { useStores } from '~/stores/useStores';
import { dangerColor, grayColor, grayTextColor, newBackgroundColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { getFormatDate } from '~/utils/calendar';
import { Toast } from '~/utils/feedback';
import { TodoPerson } from './TodoPerson';

/** Who still has open to-dos today. */
export default function UnFinishedTodoList() {
  const { superviseStore } = useStores();
  const load = useLoaded(() => superviseStore.fetchUnFinishTodoConfig(), useCurrentPlace());
  const users = load.data?.users ?? [];

  const remindAll = async () => {
    await superviseStore.fetchTodoTakePush();
    Toast.show('操作成功');
  };

  return (
    <View style={styles.page}>
      <RefreshList
        load={load}
        data={users}
        rowKey="userId"
        style={styles.list}
        ItemSeparatorComponent={Divider}
        ListEmptyComponent={Nobody}
        renderHeader={
          <View style={styles.heading}>
            <Text style={styles.title}>
              未完成待办人员明细
              {users.length > 0 && (
                <>
                  {' (共计'}
                  <Text style={[styles.title, styles.count]}>{users.length}</Text>
                  人)
                </>
              )}
            </Text>
            <Text style={styles.note}>{`截止时间：${getFormatDate(new Date(), 'yyyy-MM-dd')}`}</Text>
            <Divider />
          </View>
        }
        renderRow={({ item }) => (
          <TouchableOpacity
            style={styles.row}
            onPress={() => navigate('UnfinishedTodoDetail', { data: item })}
            accessibilityRole="button"
          >
            <TodoPerson data={item} />
            <Chevron />
          </TouchableOpacity>
        )}
      />
      <FooterButton text="发送消息批量提醒" disabled={!users.length} onPress={remindAll} />
    </View>
  );
}

const Nobody = () => (
  <View style={styles.nobody}>
    <Smile size={48} color={grayColor} strokeWidth={1.2} />
    <Text style={styles.note}>当前无数据</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  list: { flex: 1, backgroundColor: whiteColor },
  heading: { gap: spaces.s, paddingTop: spaces.m, paddingHorizontal: spaces.edge },
  title: { fontSize: fontSizes.title, fontWeight: 'bold' },
  count: { color: dangerColor },
  note: { fontSize: fontSizes.note, color: grayTextColor },
  nobody: { alignItems: 'center', gap: spaces.s, paddingVertical: 48 },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: spaces.edge },
});
