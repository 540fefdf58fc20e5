import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { LoadState } from '~/components/states/LoadState';
import type { CheckRectification, SafetyCheckTask } from '~/services/Safety/safety';
import { useStores } from '~/stores/useStores';
import { firstFilled } from '~/utils/objects';
import { CheckItemSummary } from './CheckItemSummary';
import { CheckRecordHistory } from './CheckRecordHistory';

interface TaskHistoryProps {
  topInfo: SafetyCheckTask;
  projectId?: string;
  /** What can be done about it, once it is known. */
  renderActions?: (history: CheckRectification) => ReactNode;
}

/** A check with all that has happened to it. */
export function TaskHistory({ topInfo, projectId, renderActions }: TaskHistoryProps) {
  const { safetyStore } = useStores();
  const { id: recordItemId, type } = topInfo;
  const question = { projectId, recordItemId, type };
  const { data, loading, reload } = useLoaded(() => safetyStore.fetchCheckRectifyList(question), question);
  return (
    <LoadState loading={loading} onRefresh={reload}>
      {() =>
        data && (
          <>
            <ScrollView>
              <CheckItemSummary isStatus value={topInfo} />
              <CheckRecordHistory value={firstFilled(data.rectifyVOs, data.rectifyVOS)} />
            </ScrollView>
            {renderActions?.(data)}
          </>
        )
      }
    </LoadState>
  );
}
