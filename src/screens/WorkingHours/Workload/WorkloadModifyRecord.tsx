import { observer } from 'mobx-react-lite';
import { PagedListView } from '~/components/lists/PagedListView';
import { useOwnList } from '~/components/lists/useOwnList';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { WorkloadUpdateLog } from '~/services/WorkingHours/workload';
import { useStores } from '~/stores/useStores';
import { UpdateLog } from './UpdateLog';

/** What has been changed in a team's hours. */
export default observer(function WorkloadModifyRecord({ route }: ScreenProps<'WorkloadModifyRecord'>) {
  const { teamId } = route.params;
  const list = useOwnList(useStores().workload.modifyRecordStore);
  return (
    <>
      <SearchEntryBar<WorkloadUpdateLog>
        text="输入工人姓名搜索"
        data={list.list}
        renderItem={({ item }) => <UpdateLog log={item} />}
      />
      <PagedListView store={list} params={{ teamId }} renderRow={({ item }) => <UpdateLog log={item} />} />
    </>
  );
});
