import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '~/components/controls/Button';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { RefreshList } from '~/components/lists/RefreshList';
import { NoContentView } from '~/components/states/NoContentView';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { SafetyTaskStatusTag } from '~/screens/Safety/shared/SafetyTaskStatusTag';
import type { SafetyCheckTask } from '~/services/Safety/safety';
import { useStores } from '~/stores/useStores';
import { containerBackgroundColor, dividerColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { stepsOf, titleOf, todayRows } from './todayRules';

/** The safety checks of a project that need somebody today, each with its next step. */
export default function SafetyCheckList({ route }: ScreenProps<'SafetyCheckList'>) {
  const { safetyStore } = useStores();
  const { projectId } = useFormProject(route.params);
  const today = useLoaded(() => safetyStore.fetchSafetyCheckList({ projectId }), projectId);
  const onRefresh = today.reload;
  // What was just dealt with waits for the list to be read anew, else it could be sent twice.
  const [handled] = useState(() => new WeakSet<SafetyCheckTask>());
  const open = (name: Step['route'], topInfo: SafetyCheckTask) =>
    navigate(name, {
      topInfo,
      projectId,
      onRefresh: () => {
        handled.add(topInfo);
        onRefresh();
      },
    });
  useHeaderButton('所有任务', () => navigate('AllTasks', { projectId }));

  return (
    <View style={styles.page}>
      <RefreshList
        load={today}
        data={todayRows(today.data ?? {})}
        keyExtractor={({ key, task }) => `${key} ${task.id}`}
        groupOf={({ key }) => key}
        renderGroupHeader={(title) => <Text style={styles.section}>{title}</Text>}
        ListEmptyComponent={<NoContentView textTips="暂无数据" />}
        renderRow={({ item: { task } }) => (
          <TaskCard task={task} isHandled={handled.has(task)} onStep={(name) => open(name, task)} />
        )}
        contentContainerStyle={styles.list}
      />
      {/* Below the list: over it, a thumb on a card's button would hit this one. */}
      <SafeAreaView edges={['bottom']} style={styles.foot}>
        <TouchableOpacity
          style={styles.add}
          onPress={() => navigate('OtherQuestion', { projectId, onRefresh })}
          accessibilityRole="button"
        >
          <Plus size={24} color={whiteColor} />
          <Text style={styles.addText}>新增检查</Text>
        </TouchableOpacity>
      </SafeAreaView>
    </View>
  );
}

type Step = ReturnType<typeof stepsOf>[number];

interface TaskCardProps {
  task: SafetyCheckTask;
  isHandled: boolean;
  onStep: (route: Step['route']) => void;
}

const TaskCard = ({ task, isHandled, onStep }: TaskCardProps) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <SafetyTaskStatusTag type={task.status} />
      <Text style={styles.title}>{titleOf(task)}</Text>
    </View>
    {task.todoRemark ? <Text style={styles.note}>{task.todoRemark}</Text> : null}
    <View style={styles.buttons}>
      {stepsOf(task.status).map(({ title, route }) => (
        <Button key={title} bordered rounded disabled={isHandled} onPress={() => onStep(route)} style={styles.button}>
          {title}
        </Button>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: containerBackgroundColor },
  list: { paddingHorizontal: spaces.edge, paddingBottom: spaces.s },
  section: { paddingTop: spaces.m, paddingBottom: spaces.s, fontSize: fontSizes.title, fontWeight: 'bold' },
  card: { marginBottom: spaces.s, padding: spaces.edge, borderRadius: 8, backgroundColor: whiteColor },
  head: { flexDirection: 'row', gap: spaces.s, alignItems: 'flex-start' },
  title: { flex: 1, fontSize: fontSizes.body, lineHeight: 20, fontWeight: 'bold' },
  note: { marginTop: spaces.xs, fontSize: fontSizes.note, lineHeight: 20, color: grayTextColor },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: spaces.edge,
    marginTop: spaces.edge,
    paddingTop: spaces.edge,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: dividerColor,
  },
  button: { width: 90, minHeight: 36, paddingHorizontal: 0 },
  foot: { alignItems: 'flex-end', paddingVertical: spaces.s, paddingHorizontal: spaces.m },
  add: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: primaryColor,
    boxShadow: '0 4px 12px rgba(58, 121, 239, 0.4)',
  },
  addText: { fontSize: fontSizes.small, color: whiteColor },
});
