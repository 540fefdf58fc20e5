import ListFilter from 'lucide-react-native/icons/list-filter';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SideFilterPanel } from '~/components/filter/SideFilterPanel';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { TabView } from '~/components/layout/TabView';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { UnreadBadge } from '~/components/text/UnreadBadge';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { InspectionFilter, InspectionStatusTab, InspectionUser } from '~/services/Safety/inspection';
import { useStores } from '~/stores/useStores';
import { containerBackgroundColor, grayTextColor, normalColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { InspectionRecordList } from './InspectionRecordList';
import { filterGroups } from './inspectionRules';

/** The patrols over a project by how far they are; each tab has a filter of its own. */
export default function InspectionRecord({ route }: ScreenProps<'InspectionRecord'>) {
  const { projectId } = useFormProject(route.params);
  // A link can lead on to another project, whose people are others.
  return <ProjectPatrols key={projectId} projectId={projectId} />;
}

function ProjectPatrols({ projectId }: { projectId?: string }) {
  const { inspectionStore } = useStores();
  const [tab, setTab] = useState(0);
  const [filters, setFilters] = useState<Readonly<Record<number, InspectionFilter>>>({});
  const [isOpen, setOpen] = useState(false);

  // Only the first tab's filter narrows the counts.
  const counted = useRef<{ filter?: InspectionFilter; status?: number }>({});
  const types = useLoaded(
    () => inspectionStore.fetchInspectionTypes(projectId, counted.current.filter, counted.current.status),
    projectId,
  );
  const tabs = types.data ?? [];
  // What is dealt with in one tab moves to another, which is read anew when it is next shown.
  const [changedTabs, setChangedTabs] = useState<readonly number[]>([]);
  const users = useTabUsers(projectId, tab, tabs[tab]?.code, isOpen);
  useHeaderButton('筛选', () => setOpen(true), { color: normalColor, icon: ListFilter, hasText: true });

  const filter = (chosen: InspectionFilter) => {
    setFilters({ ...filters, [tab]: chosen });
    setOpen(false);
    if (tab !== 0) return;
    counted.current = { filter: chosen, status: tabs[0]?.code };
    types.reload();
  };

  return (
    <View style={styles.page}>
      {types.isLoaded ? (
        tabs.length > 0 && (
          <TabView
            page={tab}
            onChangeTab={({ i }) => setTab(i)}
            pages={tabs.map((one, index) => ({
              heading: <Heading tab={one} isActive={index === tab} hasCount={index === 0} />,
              content: (isActive) => (
                <InspectionRecordList
                  key={changedTabs.filter((changed) => changed !== index).length}
                  projectId={projectId}
                  patrolTab={one.code}
                  filter={filters[index]}
                  typesRefresh={() => {
                    setChangedTabs((before) => [...before, index]);
                    types.reload();
                  }}
                  isActive={isActive}
                />
              ),
            }))}
          />
        )
      ) : (
        <LoadState loading={types.loading} onRefresh={types.reload} />
      )}
      <SideFilterPanel
        visible={isOpen}
        list={filterGroups(tab, users)}
        value={filters[tab] as Record<string, number>}
        onConfirm={(chosen) => filter(chosen as InspectionFilter)}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}

/** The people by whom a tab can be filtered: asked for when it is first shown, and until they have come with its filter. */
function useTabUsers(projectId: string | undefined, tab: number, status: number | undefined, isFiltering: boolean) {
  const { inspectionStore } = useStores();
  const [users, setUsers] = useState<Readonly<Record<number, readonly InspectionUser[]>>>({});
  const asked = useRef(new Set<number>());
  // biome-ignore lint/correctness/useExhaustiveDependencies: the filter asks again for what hasn't come
  useEffect(() => {
    if (status === undefined || asked.current.has(tab)) return;
    asked.current.add(tab);
    inspectionStore.fetchInspectionUsers({ projectId, status }).then(
      (found) => setUsers((before) => ({ ...before, [tab]: found })),
      () => asked.current.delete(tab),
    );
  }, [inspectionStore, projectId, tab, status, isFiltering]);
  return users[tab];
}

interface HeadingProps {
  tab: InspectionStatusTab;
  isActive: boolean;
  hasCount: boolean;
}

const Heading = ({ tab: { desc, count }, isActive, hasCount }: HeadingProps) => (
  <View style={styles.heading}>
    <Text style={[styles.title, isActive && styles.active]}>{desc}</Text>
    {hasCount && (count ?? 0) > 0 && <UnreadBadge count={count ?? 0} />}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: containerBackgroundColor },
  // Into the tab's own margin: on a narrow phone the count would break the title in two.
  heading: { flexDirection: 'row', alignItems: 'center', gap: spaces.xs, marginHorizontal: -spaces.xs },
  title: { fontSize: fontSizes.body, color: grayTextColor },
  active: { fontWeight: 'bold', color: primaryColor },
});
