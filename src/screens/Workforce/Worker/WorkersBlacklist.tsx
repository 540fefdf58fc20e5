import { observer } from 'mobx-react-lite';
import noPeople from '~/assets/empty/pic_default_user.png';
import { useTagRefresh } from '~/components/hooks/tagRefresh';
import { useLoaded } from '~/components/hooks/useLoaded';
import { SwipeActionList } from '~/components/lists/SwipeActionList';
import { LoadState } from '~/components/states/LoadState';
import { navigate } from '~/navigation/navigate';
import { WorkerRow } from '~/screens/Workforce/shared/WorkerRow';
import type { WorkerRecord } from '~/services/Workforce/worker';
import { useStores } from '~/stores/useStores';

/** Whom the person doesn't want to employ again. */
export default observer(function WorkersBlacklist() {
  const { workers } = useStores();
  const { isLoaded, loading, reload } = useLoaded(() => workers.getBlacklist());
  useTagRefresh('WorkerBlackListTag', reload);
  if (!isLoaded) return <LoadState loading={loading} onRefresh={reload} />;

  const open = (worker: WorkerRecord) => {
    workers.selectWorker(worker);
    navigate('WorkersDetail', { baseId: worker.baseId, info: worker });
  };
  return (
    <SwipeActionList
      white
      data={workers.blacklist}
      rowKey="baseId"
      emptySource={noPeople}
      emptyTitle="暂无黑名单数据"
      renderRow={({ item, last }) => <WorkerRow data={item} last={last} onPress={open} />}
      renderRight={(worker) => [
        { text: '移出黑名单', type: 'secondary', onPress: () => workers.removeBlack(worker) },
        { text: '删除', type: 'delete', onPress: () => workers.deleteWorker(worker) },
      ]}
      refreshing={loading === 1}
      onRefresh={reload}
    />
  );
});
