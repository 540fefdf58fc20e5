import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import noPeople from '~/assets/empty/pic_default_user.png';
import { CheckBox } from '~/components/controls/CheckBox';
import { useStable } from '~/components/hooks/useStable';
import { Chevron } from '~/components/layout/Chevron';
import { Row } from '~/components/layout/Row';
import { DataList } from '~/components/lists/DataList';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { Text } from '~/components/text/Text';
import { TickList } from '~/framework/TickList';
import type { TeamRecord } from '~/services/Workforce/team';
import type { WorkerRecord } from '~/services/Workforce/worker';
import { dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';
import { alert } from '~/utils/feedback';
import { SelectedWorkersBar } from './SelectedWorkersBar';
import { WorkerRow } from './WorkerRow';

interface WorkerMultiSelectProps<Worker> {
  /** Named above the workers. */
  team?: TeamRecord;
  workerList: readonly Worker[];
  /** Ticked at first; they may belong to other teams. */
  defaultCheckedList?: readonly Worker[];
  confirm: (workers: readonly Worker[]) => unknown;
}

/** Ticks workers of a team. */
export function WorkerMultiSelect<Worker extends WorkerRecord>({
  team,
  workerList,
  defaultCheckedList,
  confirm,
}: WorkerMultiSelectProps<Worker>) {
  const [ticks] = useState(() => new TickList<Worker>('baseId', defaultCheckedList));
  const renderRow = useStable(({ item, last }: { item: Worker; last: boolean }) => (
    <WorkerRow
      data={item}
      last={last}
      hasChecked
      checked={ticks.has(item)}
      onPress={(worker) => ticks.toggle(worker)}
    />
  ));

  return (
    <View style={styles.page}>
      <SearchEntryBar<Worker>
        text="输入工人姓名搜索"
        data={workerList}
        rowKey="baseId"
        renderItem={({ item }, searchValue, press) => (
          <WorkerRow
            data={item}
            hasChecked
            checked={ticks.has(item)}
            searchValue={searchValue}
            onPress={press((worker: Worker) => ticks.toggle(worker))}
          />
        )}
      />
      <Row style={styles.header}>
        <CheckAll ticks={ticks} rows={workerList} />
        <Text numberOfLines={1} style={styles.project}>
          {team?.projectName}
        </Text>
        {team?.projectName && <Chevron />}
        <Text bold numberOfLines={1} style={styles.team}>
          {team?.teamName || team?.name}
        </Text>
      </Row>
      <DataList
        white
        data={workerList}
        rowKey="baseId"
        renderRow={renderRow}
        emptySource={noPeople}
        emptyTitle="暂无可添加的工人信息"
      />
      <TickedBar ticks={ticks} confirm={confirm} />
    </View>
  );
}

interface Ticks<Worker extends object> {
  ticks: TickList<Worker>;
}

const CheckAll = observer(function CheckAll({ ticks, rows }: Ticks<WorkerRecord> & { rows: readonly WorkerRecord[] }) {
  const isAll = rows.length > 0 && rows.every(ticks.has);
  return (
    <CheckBox
      checked={isAll}
      indeterminate={!isAll && ticks.rows.length > 0}
      onPress={() => ticks.replace(isAll ? [] : rows)}
      style={styles.all}
    >
      全选
    </CheckBox>
  );
}) as <Worker extends WorkerRecord>(props: Ticks<Worker> & { rows: readonly Worker[] }) => React.ReactElement;

const TickedBar = observer(function TickedBar({
  ticks,
  confirm,
}: Ticks<WorkerRecord> & { confirm: (workers: readonly never[]) => unknown }) {
  return (
    <SelectedWorkersBar
      data={ticks.rows}
      onSelectConfirm={(workers) => ticks.replace(workers)}
      onConfirm={() => (ticks.rows.length ? confirm(ticks.rows as never) : alert('请选择工人后在提交'))}
    />
  );
}) as <Worker extends WorkerRecord>(
  props: Ticks<Worker> & Pick<WorkerMultiSelectProps<Worker>, 'confirm'>,
) => React.ReactElement;

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: {
    alignItems: 'center',
    paddingHorizontal: spaces.m,
    backgroundColor: whiteColor,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  all: { minHeight: touchSize, marginRight: spaces.edge },
  project: { flexShrink: 1, color: grayTextColor },
  team: { flexShrink: 1 },
});
