import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Spacer } from '~/components/layout/Dividers';
import type { RowInfo } from '~/components/lists/DataListRow';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { TodoRecord } from '~/services/Workbench/todo';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor, whiteColor } from '~/theme/colors';
import { quietly } from '~/utils/quietly';
import { TodoAlertCard, TodoListCard } from './listCards';
import { openTodo, todoKey } from './shared/todos';
import { TodoTypeFilter } from './TodoTypeFilter';

/** All open to-dos, or all with a deadline. */
export default function MyWaitingTasksList({ route }: ScreenProps<'MyWaitingTasksList'>) {
  const { todoListStore, todoListSearchStore } = useStores().myWaitingTaskStore;
  const { timer: asked } = route.params;
  const timer = String(asked) === 'true';
  // Without one the list holds what the card that opened it counts.
  const deadline = asked === undefined ? {} : { timer };
  const [types, setTypes] = useState<readonly string[]>([]);
  const [isFiltering, setFiltering] = useState(false);
  const itemRow = timer ? alertRow : listRow;

  useShownAgain(() => quietly(todoListStore.refreshList()));

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <SearchEntryBar
        white
        text="请输入搜索的待办内容"
        onPress={() =>
          navigate('MyWaitToDoListSearch', {
            itemStore: todoListSearchStore,
            itemRow,
            searchString: 'title',
            ...deadline,
          })
        }
        btnTxt={types.length ? `筛选(${types.length})` : '筛选'}
        onBtnPress={() => setFiltering(true)}
      />
      <PagedListView
        store={todoListStore}
        params={{ ...deadline, types }}
        keyExtractor={todoKey}
        renderRow={itemRow}
        emptyTitle="暂无内容"
        emptyProps={{ bold: true }}
        ListFooterComponent={<Spacer height={100} />}
      />
      {isFiltering && (
        <TodoTypeFilter
          selectList={types}
          onReSelect={setTypes}
          onCancle={() => setFiltering(false)}
          onSubmit={(chosen) => {
            setTypes(chosen);
            setFiltering(false);
          }}
        />
      )}
    </View>
  );
}

const alertRow = ({ item }: RowInfo<TodoRecord>) => <TodoAlertCard data={item} onPress={() => openTodo(item)} />;
const listRow = ({ item }: RowInfo<TodoRecord>) => <TodoListCard data={item} onPress={() => openTodo(item)} />;

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: newBackgroundColor } });
