import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { backTo, navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { AddTile, PersonTile, PersonTiles } from '~/screens/WorkingHours/shared/PersonTile';
import type { WorkloadWorker } from '~/services/WorkingHours/workload';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

/** Whose hours are changed. */
export default function WorkloadModifyWorkers({ route: { params } }: ScreenProps<'WorkloadModifyWorkers'>) {
  const { teamId, editable = false, confirm } = params;
  const [workers, setWorkers] = useState(params.workers ?? []);
  const change = (next: readonly WorkloadWorker[]) => {
    setWorkers(next);
    confirm?.(next);
  };
  const add = () =>
    navigate('WorkloadAddWorkerList', {
      teamId,
      checkedList: workers,
      confirm: (picked) => {
        change(picked);
        backTo('WorkloadModifyWorkers');
      },
    });
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <PersonTiles>
        {workers.map((worker) => (
          <PersonTile
            key={worker.baseId}
            item={worker}
            hasEdit={editable}
            onPress={editable ? ({ baseId }) => change(workers.filter((one) => one.baseId !== baseId)) : undefined}
          />
        ))}
        {editable && <AddTile onPress={add} />}
      </PersonTiles>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: whiteColor },
  content: { paddingTop: spaces.s },
});
