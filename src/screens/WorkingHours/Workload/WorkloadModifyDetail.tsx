import { PagedListView } from '~/components/lists/PagedListView';
import { useOwnList } from '~/components/lists/useOwnList';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { UpdateLog } from './UpdateLog';

/** One modification, worker by worker. */
export default function WorkloadModifyDetail({ route }: ScreenProps<'WorkloadModifyDetail'>) {
  const { id, teamId } = route.params;
  const list = useOwnList(useStores().workload.modifyRecordStore);
  return (
    <PagedListView store={list} params={{ id, teamId }} renderRow={({ item }) => <UpdateLog isPlain log={item} />} />
  );
}
