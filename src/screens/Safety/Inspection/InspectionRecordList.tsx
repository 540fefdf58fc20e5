import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { PagedListView } from '~/components/lists/PagedListView';
import { useOwnList } from '~/components/lists/useOwnList';
import { navigate } from '~/navigation/navigate';
import type { InspectionFilter, PatrolInspection } from '~/services/Safety/inspection';
import { useStores } from '~/stores/useStores';
import { spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { quietly } from '~/utils/quietly';
import { InspectionCard } from './InspectionCard';
import { InspectionDayHeader } from './InspectionDayHeader';

interface InspectionRecordListProps {
  projectId?: string;
  /** The code of the tab. */
  patrolTab: number;
  filter?: InspectionFilter;
  /** Reloads the counts on the tabs. */
  typesRefresh: () => unknown;
  /** A tab that isn't shown asks for nothing. */
  isActive: boolean;
}

const [QUALIFIED, CLOSED] = [2, 3];

/** The patrols of one tab, day by day. */
export const InspectionRecordList = observer(function InspectionRecordList({
  projectId,
  patrolTab,
  filter,
  typesRefresh,
  isActive,
}: InspectionRecordListProps) {
  const store = useOwnList(useStores().inspectionStore.inspectionListStore);
  const onRefresh = () => {
    quietly(store.refreshList());
    typesRefresh();
  };
  const open = ({ id, sourceId, problemDesc }: PatrolInspection) =>
    sourceId
      ? navigate('RectifyDetails', { id: sourceId, onRefresh })
      : navigate('InspectionDetail', { id, problemDesc, onRefresh });
  const canOpen = patrolTab !== QUALIFIED && patrolTab !== CLOSED;
  return (
    <PagedListView
      store={store}
      frozen={!isActive}
      params={{ projectId, status: patrolTab, ...filter }}
      emptyTitle="没有巡检记录"
      contentContainerStyle={styles.list}
      groupOf={({ date }) => (date ? String(formatDate(date)) : undefined)}
      renderGroupHeader={(day) => <InspectionDayHeader time={day} />}
      renderRow={({ item }) => <InspectionCard inspection={item} onPress={canOpen ? () => open(item) : undefined} />}
    />
  );
});

const styles = StyleSheet.create({ list: { paddingHorizontal: spaces.edge, paddingBottom: spaces.l } });
