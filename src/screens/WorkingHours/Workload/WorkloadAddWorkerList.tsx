import { useState } from 'react';
import { useHere } from '~/components/hooks/useHere';
import { useLoaded } from '~/components/hooks/useLoaded';
import { LoadState } from '~/components/states/LoadState';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { WorkerMultiSelect } from '~/screens/Workforce/shared/WorkerMultiSelect';
import { LEFT_SITE, type WorkloadWorker } from '~/services/WorkingHours/workload';
import { useStores } from '~/stores/useStores';

/** Ticks workers of the team who haven't left the site. */
export default function WorkloadAddWorkerList({ route: { params } }: ScreenProps<'WorkloadAddWorkerList'>) {
  const { team, workers, workload } = useStores();
  const here = useHere();
  const [chosenTeam] = useState(team.selectedTeam);
  const { teamId = chosenTeam.teamId, checkedList, confirm } = params;
  const { data, isLoaded, loading, reload } = useLoaded(() => workload.getWorkloadList({ teamId }), teamId);
  if (!isLoaded || !data) return <LoadState loading={loading} onRefresh={reload} />;

  const addToLibrary = async (chosen: readonly WorkloadWorker[]) => {
    await here(workers.batchAdd(chosen));
    navigate('WorkersList');
  };
  return (
    <WorkerMultiSelect
      team={teamId === chosenTeam.teamId ? chosenTeam : undefined}
      workerList={data.workers.filter(({ approachState }) => approachState !== LEFT_SITE)}
      defaultCheckedList={checkedList}
      confirm={confirm ?? addToLibrary}
    />
  );
}
