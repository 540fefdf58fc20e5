import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useSaving } from '~/components/hooks/useSaving';
import { RetryLine } from '~/components/states/RetryLine';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { alert } from '~/utils/feedback';
import { MonthButton } from '../shared/MonthButton';
import { toUpdateList } from './changes';
import { HourMonth } from './HourMonth';
import { HourRows } from './HourRows';
import { useHourChanges } from './useHourChanges';
import { WorkerAvatarStrip } from './WorkerAvatarStrip';

/** Gives several workers the same hours on several days. */
export default function WorkloadBatchModify({ route: { params } }: ScreenProps<'WorkloadBatchModify'>) {
  const { workload } = useStores();
  const { teamId, unit = '', confirm } = params;
  const [workers, setWorkers] = useState(params.workers ?? []);
  const hours = useHourChanges((month) => workload.getBatchWorkloadCalenderData({ month, teamId }));
  const save = useSaving();

  const submit = async () => {
    if (!workers.length) return alert('请选择工人后再提交');
    await save({
      send: () =>
        workload.submitWorkloadModifyList({
          teamId,
          baseIds: workers.map(({ baseId }) => baseId),
          updateList: toUpdateList(hours.changes, (date) => date.replaceAll('-', '')),
        }),
      done: '修改成功',
      onSaved: confirm,
    });
  };
  useHeaderButton(hours.isChanged && '确认修改', submit);

  return (
    <ScrollView>
      <WorkerAvatarStrip
        data={workers}
        onConfirm={() => navigate('WorkloadModifyWorkers', { workers, teamId, editable: true, confirm: setWorkers })}
      />
      <View style={styles.month}>
        <MonthButton month={hours.month} ask={hours.askToDrop} onChange={hours.goTo} />
        <HourMonth
          day={hours.day}
          known={hours.known}
          changes={hours.changes}
          unit={unit}
          onSelect={hours.select}
          onSwipe={hours.swipe}
        />
        <RetryLine loading={hours.loading} onRetry={hours.reload} />
      </View>
      <HourRows hours={hours.changes[hours.day]} unit={unit} canChange={hours.canChange} onChange={hours.change} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  month: { marginTop: spaces.edge, paddingHorizontal: spaces.m, paddingBottom: spaces.s, backgroundColor: whiteColor },
});
