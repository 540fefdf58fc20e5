import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import noPeople from '~/assets/empty/pic_default_user.png';
import { useTagRefresh } from '~/components/hooks/tagRefresh';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { SwipeActionList } from '~/components/lists/SwipeActionList';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { WorkerRow } from '~/screens/Workforce/shared/WorkerRow';
import { WorkerSearchBar } from '~/screens/Workforce/shared/WorkerSearchBar';
import type { WorkerRecord } from '~/services/Workforce/worker';
import { useStores } from '~/stores/useStores';
import { primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';

/** The person's own library of workers. */
export default observer(function WorkersList({ navigation }: ScreenProps<'WorkersList'>) {
  const { workers, projectId } = useStores();
  const { isLoaded, loading, reload } = useLoaded(() => workers.getWorkerList(), projectId);
  useTagRefresh('WorkerListTag', reload);
  useEffect(() => () => workers.selectWorker(null), [workers]);
  useLayoutEffect(() => navigation.setOptions({ headerRight: HeaderLinks }), [navigation]);
  if (!isLoaded) return <LoadState loading={loading} onRefresh={reload} />;

  const open = (worker: WorkerRecord) => {
    workers.selectWorker(worker);
    navigate('WorkersDetail', { baseId: worker.baseId });
  };
  const actionsOf = (worker: WorkerRecord) => [
    {
      text: worker.type ? '移除星标' : '标记星标',
      onPress: async () => {
        await workers.changeStar(worker);
        Toast.show(`${worker.type ? '已经移除星标' : '已经标记'}${worker.name ?? ''}`);
      },
    },
    {
      text: '移入黑名单',
      type: 'secondary' as const,
      onPress: async () => {
        await workers.addBlack(worker);
        Toast.show('已经移入');
      },
    },
    {
      text: '删除',
      type: 'delete' as const,
      onPress: async () => {
        await workers.deleteWorker(worker);
        Toast.show(`已经删除${worker.name ?? ''}`);
      },
    },
  ];
  const isFiltered = workers.workerType !== null;

  return (
    <>
      <WorkerSearchBar
        data={workers.workersList}
        btnTxt={isFiltered ? '查看全部' : '查看星标'}
        onBtnPress={() => workers.toggleStarFilter()}
        onItemPress={open}
        renderItem={(worker, searchValue, press) => (
          <WorkerRow data={worker} searchValue={searchValue} onPress={press} />
        )}
      />
      <SwipeActionList
        isGroup
        white
        data={workers.sectionWorkerList}
        rowKey="baseId"
        emptySource={noPeople}
        emptyTitle={isFiltered ? '暂无星标工人' : '您的工人库暂无工人'}
        renderRow={({ item, last }) => <WorkerRow data={item} last={last} onPress={open} />}
        renderRight={actionsOf}
        refreshing={loading === 1}
        onRefresh={reload}
      />
    </>
  );
});

const HeaderLinks = () => (
  <Row>
    <HeaderLink text="黑名单" onPress={() => navigate('WorkersBlacklist')} />
    <HeaderLink text="添加" onPress={() => navigate('WorkersAddGroupList')} />
  </Row>
);

const HeaderLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity style={styles.link} onPress={onPress} accessibilityRole="button">
    <Text style={styles.linkText}>{text}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  link: { minWidth: touchSize, minHeight: touchSize, paddingHorizontal: spaces.s, justifyContent: 'center' },
  linkText: { fontSize: fontSizes.body, color: primaryColor },
});
