import { useState } from 'react';
import { useHere } from '~/components/hooks/useHere';
import { useLoaded } from '~/components/hooks/useLoaded';
import { LoadState } from '~/components/states/LoadState';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { WorkerMultiSelect } from '~/screens/Workforce/shared/WorkerMultiSelect';
import type { WorkerRecord } from '~/services/Workforce/worker';
import { useStores } from '~/stores/useStores';

/** Ticks workers of the chosen team, and adds them to the library unless the caller wants them. */
export default function WorkersAddWorkerList({ route: { params } }: ScreenProps<'WorkersAddWorkerList'>) {
  const { team, workers } = useStores();
  const here = useHere();
  const [chosenTeam] = useState(team.selectedTeam);
  const { projectId = chosenTeam.projectId, teamId = chosenTeam.teamId } = params;
  const { data, isLoaded, loading, reload } = useLoaded(
    () => workers.getTeamWorkerList({ projectId, teamId }),
    [projectId, teamId],
  );
  if (!isLoaded || !data) return <LoadState loading={loading} onRefresh={reload} />;

  const addToLibrary = async (chosen: readonly WorkerRecord[]) => {
    await here(workers.batchAdd(chosen));
    navigate('WorkersList');
  };
  return <WorkerMultiSelect team={chosenTeam} workerList={data} confirm={params.confirm ?? addToLibrary} />;
}
