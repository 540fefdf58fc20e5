import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useSaving } from '~/components/hooks/useSaving';
import { SectionGap } from '~/components/layout/Dividers';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { alert } from '~/utils/feedback';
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
  const hours = useHourChanges((month) => workload.getBatchWorkloadCalenderData({ month, teamId }), params.month);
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
      <SectionGap />
      <HourMonth hours={hours} unit={unit} />
      <HourRows hours={hours.changes[hours.day]} unit={unit} canChange={hours.canChange} onChange={hours.change} />
      <Text style={styles.note}>所选工人都会按此修改；只修改一项时，另一项记为0</Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  note: { paddingHorizontal: spaces.m, paddingVertical: spaces.s, fontSize: fontSizes.note, color: grayTextColor },
});
