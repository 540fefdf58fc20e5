import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { type Loaded, useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Chevron } from '~/components/layout/Chevron';
import { Avatar } from '~/components/media/Avatar';
import { EmptyView } from '~/components/states/EmptyView';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { useStores } from '~/stores/useStores';
import { dangerColor, dividerColor, grayTextColor, primaryTextColor, whiteColor } from '~/theme/colors';

/** Colleagues whose to-dos are still open. */
export const TodoSupervision = observer(function TodoSupervision() {
  const { mainStore } = useStores();
  const load = useLoaded(() => mainStore.fetchRegulatoryTodo({ size: 2 }));
  // An approval may have gone on to one of them.
  useShownAgain(load.reload);
  const people = mainStore.regulatoryTodo;
  return (
    <TodoSectionCard
      title="待办监管"
      load={load}
      isEmpty={!people.length}
      onPress={() => navigate('UnFinishedTodoList')}
    >
      {people.slice(0, 2).map((person) => (
        <TouchableOpacity
          key={person.userId}
          style={styles.row}
          onPress={() => navigate('UnfinishedTodoDetail', { data: person })}
          accessibilityRole="button"
        >
          <Avatar isAvatar src={person.avatar} style={styles.avatar} />
          <Text style={styles.person}>
            {person.orgName}(<Text style={styles.count}>{person.count ?? 0}条</Text>待办未完成)
          </Text>
          <Chevron />
        </TouchableOpacity>
      ))}
    </TodoSectionCard>
  );
});

/** Projects at risk. */
export const ProjectSupervision = observer(function ProjectSupervision() {
  const { mainStore } = useStores();
  const load = useLoaded(() => mainStore.fetchSuperviseList());
  useShownAgain(load.reload);
  const cards = mainStore.superviseList;
  const projects = cards.flatMap(({ slices }) => slices?.[0]?.data?.riskProjectList?.slice(0, 2) ?? []);
  return (
    <TodoSectionCard
      title="项目监管"
      load={load}
      isEmpty={!cards.length}
      onPress={() => navigate('SuperviseAllRiskProject')}
    >
      {projects.map(({ projectId, projectName, type }, index) => (
        <TouchableOpacity
          key={`${projectId}-${index}`}
          style={styles.row}
          onPress={() => navigate('ProjectSuperviseDetail', { projectId, projectName })}
          accessibilityRole="button"
        >
          <View style={styles.project}>
            <Text style={styles.projectName} numberOfLines={2}>
              {projectName}
            </Text>
            <Text style={styles.note}>可能存在的风险</Text>
            <View style={styles.risks}>
              {type?.map((risk, at) => (
                <Text key={at} style={styles.risk}>
                  {risk}
                </Text>
              ))}
            </View>
          </View>
          <Chevron />
        </TouchableOpacity>
      ))}
    </TodoSectionCard>
  );
});

interface TodoSectionCardProps {
  title: string;
  load: Loaded;
  isEmpty: boolean;
  /** Leads to more, where there is something. */
  onPress: () => void;
  children: ReactNode;
}

const TodoSectionCard = ({ title, load, isEmpty, onPress, children }: TodoSectionCardProps) => (
  <View style={styles.card}>
    <TouchableOpacity
      style={styles.header}
      disabled={isEmpty}
      onPress={onPress}
      accessibilityRole={isEmpty ? 'header' : 'button'}
    >
      <Text style={styles.title}>{title}</Text>
      {!isEmpty && (
        <>
          <Text style={styles.more}>更多</Text>
          <Chevron color={primaryTextColor} />
        </>
      )}
    </TouchableOpacity>
    {children}
    {isEmpty &&
      (load.isLoaded ? (
        <EmptyView code="table" title={`暂无${title}`} />
      ) : (
        <RetryLine loading={load.loading} onRetry={load.reload} />
      ))}
  </View>
);

const styles = StyleSheet.create({
  card: { paddingHorizontal: 12, paddingBottom: 4, borderRadius: 12, backgroundColor: whiteColor },
  header: { height: 48, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, fontSize: 17, fontWeight: 'bold' },
  more: { fontSize: 13, color: primaryTextColor },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginBottom: 8,
    padding: 10,
    borderWidth: 1,
    borderColor: dividerColor,
    borderRadius: 8,
  },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  person: { flex: 1, fontSize: 15 },
  count: { fontSize: 15, color: dangerColor },
  project: { flex: 1, gap: 4 },
  projectName: { fontSize: 15, fontWeight: 'bold' },
  note: { fontSize: 13, color: grayTextColor },
  risks: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  risk: {
    paddingHorizontal: 6,
    borderRadius: 4,
    fontSize: 12,
    lineHeight: 20,
    color: dangerColor,
    backgroundColor: '#FFECEB',
  },
});
