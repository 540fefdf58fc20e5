import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import rectify from '~/assets/home/icon_daizhenggai.png';
import { Chevron } from '~/components/layout/Chevron';
import { EmptyView } from '~/components/states/EmptyView';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { UnreadBadge } from '~/components/text/UnreadBadge';
import { failureOf, type LoadingFlag } from '~/framework/loading';
import { navigate } from '~/navigation/navigate';
import type { TodoRecord } from '~/services/Workbench/todo';
import { useStores } from '~/stores/useStores';
import { dangerColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { TodoActionButton, TodoItemCard, TodoRowFrame, TodoSummary } from './shared/TodoItemCard';
import { deadlineOf, openTodo, todoKey } from './shared/todos';
import { todoIconOf } from './shared/todoTypes';

/** The first to-dos, or the first of those with a deadline. */
export const TodoCard = observer(function TodoCard({
  loading,
  onRetry,
}: {
  loading: LoadingFlag;
  onRetry: () => void;
}) {
  const { mainStore, homeStore } = useStores();
  const { countDayData, forewarningData } = mainStore;
  const [timer, setTimer] = useState(false);
  const { records } = timer ? forewarningData : countDayData;
  const rectifications = (!timer && homeStore.todoData.rectificationCount) || 0;
  const Item = timer ? TodoAlertRow : TodoItemCard;
  const hasFailed = Boolean(failureOf(loading));

  return (
    <View style={styles.card}>
      <View style={styles.headings}>
        <TodoTabButton
          title="我的待办"
          count={countDayData.total}
          isSelected={!timer}
          onPress={() => setTimer(false)}
        />
        <TodoTabButton
          title="待办预警"
          count={forewarningData.total}
          isSelected={timer}
          onPress={() => setTimer(true)}
        />
        <TouchableOpacity
          style={styles.all}
          onPress={() => navigate('MyWaitingTasksList', { timer })}
          accessibilityRole="button"
        >
          <Text style={styles.note}>{timer ? '全部预警' : '全部待办'}</Text>
          <Chevron />
        </TouchableOpacity>
      </View>
      {records?.map((todo, index) => (
        <Item key={todoKey(todo, index)} data={todo} />
      ))}
      {rectifications > 0 && <RectificationHint count={rectifications} />}
      {(!records || hasFailed) && <RetryLine loading={loading} onRetry={onRetry} />}
      {(records ? !records.length && !hasFailed : loading === 0) && !rectifications && (
        <EmptyView code="table" title={timer ? '暂无预警' : '暂无待办'} />
      )}
    </View>
  );
});

const TodoTabButton = ({
  title,
  count,
  isSelected,
  onPress,
}: {
  title: string;
  count?: number | null;
  isSelected: boolean;
  onPress: () => void;
}) => (
  <TouchableOpacity
    style={styles.tab}
    onPress={onPress}
    accessibilityRole="tab"
    accessibilityState={{ selected: isSelected }}
  >
    <Text style={isSelected ? styles.selected : styles.unselected}>{title}</Text>
    <UnreadBadge count={count} style={styles.count} />
    {isSelected && <View style={styles.underline} />}
  </TouchableOpacity>
);

function RectificationHint({ count }: { count: number }) {
  const open = () => navigate('RectifyList', { isCompany: true });
  return (
    <TodoRowFrame
      icon={rectify}
      title="待整改"
      right={<TodoActionButton buttonText="去处理" onPress={open} />}
      onPress={open}
    >
      <Text style={styles.note}>
        你有<Text style={styles.danger}>{count}</Text>条新的整改任务
      </Text>
    </TodoRowFrame>
  );
}

function TodoAlertRow({ data }: { data: TodoRecord }) {
  const { word, days, isOvertimeStatus } = deadlineOf(data);
  const wording = [styles.deadlineText, { color: isOvertimeStatus ? '#FF3D3D' : '#6FA1FF' }];
  return (
    <TodoRowFrame
      icon={todoIconOf(data.type)}
      title={data.title}
      onPress={() => openTodo(data)}
      right={
        <View style={styles.deadline}>
          <Text style={wording}>{word}</Text>
          <Text style={[styles.days, isOvertimeStatus && styles.late]}>{days}</Text>
          <Text style={wording}>天</Text>
          <Chevron />
        </View>
      }
    >
      <TodoSummary data={data} />
    </TodoRowFrame>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 12, overflow: 'hidden', backgroundColor: whiteColor },
  headings: { flexDirection: 'row', gap: 12, paddingHorizontal: 12 },
  tab: { height: 52, flexDirection: 'row', alignItems: 'center' },
  selected: { fontSize: 18, fontWeight: 'bold' },
  unselected: { fontSize: 16, color: grayTextColor },
  count: { marginLeft: 2, marginBottom: 14 },
  underline: {
    position: 'absolute',
    left: 24,
    bottom: 6,
    width: 24,
    height: 3,
    borderRadius: 2,
    backgroundColor: primaryColor,
  },
  all: { marginLeft: 'auto', flexDirection: 'row', alignItems: 'center' },
  note: { fontSize: 13, color: grayTextColor },
  danger: { fontSize: 13, color: dangerColor },
  deadline: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  deadlineText: { fontSize: 13 },
  days: {
    minWidth: 20,
    paddingHorizontal: 3,
    borderRadius: 4,
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'center',
    color: whiteColor,
    backgroundColor: '#1677FF',
  },
  late: { backgroundColor: '#FF7B7B' },
});
