import { StyleSheet, View } from 'react-native';
import { PagedListView } from '~/components/lists/PagedListView';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useRowActions } from '~/screens/Supervision/shared/useRowActions';
import { TodoItemCard } from '~/screens/Workbench/Todo/shared/TodoItemCard';
import type { TodoRecord } from '~/services/Workbench/todo';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { getTimestamp } from '~/utils/calendar';
import { refuse, Toast } from '~/utils/feedback';
import { TodoPerson } from './TodoPerson';

/** What one person still has to do. */
export default function UnfinishedTodoDetail({ route: { params } }: ScreenProps<'UnfinishedTodoDetail'>) {
  const { mainStore } = useStores();
  const run = useRowActions<TodoRecord>({ untilAnew: true });
  const { data: person } = params;

  // Only the row that comes back tells when another urge is allowed.
  const urge = (todo: TodoRecord) =>
    run(todo, async () => {
      const { todoId, urgeTime } = todo;
      if (urgeTime && Date.now() < getTimestamp(urgeTime)) refuse('5分钟内不允许再催');
      await mainStore.fetchUrgeTodo({ todoId: todoId ?? '' });
      Toast.show('催促成功');
      await mainStore.regulatoryTodoStore.refreshList().catch(() => {});
    });

  return (
    <View style={styles.page}>
      <View style={styles.person}>
        <TodoPerson data={person} />
      </View>
      <PagedListView
        store={mainStore.regulatoryTodoStore}
        params={{ userId: person.userId }}
        rowKey="todoId"
        renderRow={({ item }) => (
          <TodoItemCard data={item} rightButtonText="催一下" rightButtonOnPress={() => urge(item)} />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  person: {
    flexDirection: 'row',
    marginBottom: spaces.s,
    paddingHorizontal: spaces.edge,
    backgroundColor: whiteColor,
  },
});
