import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import noPeople from '~/assets/empty/pic_default_user.png';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { useStable } from '~/components/hooks/useStable';
import { DataList } from '~/components/lists/DataList';
import { LoadState } from '~/components/states/LoadState';
import { TickList } from '~/framework/TickList';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { SelectedWorkersBar } from '~/screens/Workforce/shared/SelectedWorkersBar';
import { WorkerRow } from '~/screens/Workforce/shared/WorkerRow';
import { WorkerSearchBar } from '~/screens/Workforce/shared/WorkerSearchBar';
import type { TeamRecord } from '~/services/Workforce/team';
import type { WorkerRecord } from '~/services/Workforce/worker';
import { useStores } from '~/stores/useStores';

/** Enters workers of the library into a team. */
export default observer(function WorkersEntrySelectWorkers({ route }: ScreenProps<'WorkersEntrySelectWorkers'>) {
  const { workers } = useStores();
  const [ticks] = useState(() => new TickList<WorkerRecord>('baseId'));
  const { data, isLoaded, loading, reload } = useLoaded(() => workers.getEnterableWorkers());
  const toggle = (worker: WorkerRecord) => ticks.toggle(worker);
  const renderRow = useStable(({ item, last }: { item: WorkerRecord; last: boolean }) => (
    <WorkerRow data={item} last={last} hasChecked checked={ticks.has(item)} onPress={toggle} />
  ));
  if (!isLoaded || !data) return <LoadState loading={loading} onRefresh={reload} />;

  return (
    <View style={styles.page}>
      <WorkerSearchBar
        data={data}
        btnTxt={workers.workerType === null ? '只看星标' : '查看全部'}
        onBtnPress={() => workers.toggleStarFilter()}
        onItemPress={toggle}
        renderItem={(worker, searchValue, press) => (
          <WorkerRow data={worker} hasChecked checked={ticks.has(worker)} searchValue={searchValue} onPress={press} />
        )}
      />
      <DataList
        isGroup
        white
        data={workers.sectionsOf(data)}
        rowKey="baseId"
        emptySource={noPeople}
        emptyTitle={workers.workerType !== null && data.length ? '暂无星标工人' : '暂无可添加的工人'}
        renderRow={renderRow}
      />
      <EntryBar ticks={ticks} team={route.params.groupInfo} />
    </View>
  );
});

const EntryBar = observer(function EntryBar({ ticks, team }: { ticks: TickList<WorkerRecord>; team: TeamRecord }) {
  const { preInput } = useStores();
  const save = useSaving();
  return (
    <SelectedWorkersBar
      data={ticks.rows}
      onSelectConfirm={(workers) => ticks.replace(workers)}
      onConfirm={() =>
        save({
          check: () => (ticks.rows.length ? undefined : '请选择工人后在提交'),
          send: () => preInput.preBatchAdd(team.teamId, ticks.rows),
        })
      }
    />
  );
});

const styles = StyleSheet.create({ page: { flex: 1 } });
