import { ScrollView } from 'react-native';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { firstFilled } from '~/utils/objects';
import { CheckItemSummary } from './CheckItemSummary';
import { CheckRecordHistory } from './CheckRecordHistory';

/** One check of an item, from the first look to the last. */
export default function TasksDetail({ route }: ScreenProps<'TasksDetail'>) {
  const { safetyStore } = useStores();
  const { projectId } = useFormProject(route.params);
  const question = { projectId, checkRecordId: route.params.topInfo.id };
  const { data, loading, reload } = useLoaded(() => safetyStore.fetchTasksRecordList(question), question);
  return (
    <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
      {() =>
        data && (
          <ScrollView>
            <CheckItemSummary isStatus value={data} />
            <CheckRecordHistory value={firstFilled(data.rectifyVOS, data.rectifyVOs)} />
          </ScrollView>
        )
      }
    </LoadState>
  );
}
