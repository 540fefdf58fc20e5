import { useState } from 'react';
import { useLoaded } from '~/components/hooks/useLoaded';
import { LoadState } from '~/components/states/LoadState';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { WorkerMultiSelect } from '~/screens/Workforce/shared/WorkerMultiSelect';
import { useStores } from '~/stores/useStores';

/** Ticks the workers of the chosen team who are to take part in a sub-item. */
export default function ProjectsSubItemsSelectWorkers({ route }: ScreenProps<'ProjectsSubItemsSelectWorkers'>) {
  const { team, projectSubitems } = useStores();
  const [chosenTeam] = useState(team.selectedTeam);
  const { subitemId = '', checkedList, confirm } = route.params;
  const { projectId = chosenTeam.projectId, teamId = chosenTeam.teamId } = route.params;
  const { data, isLoaded, loading, reload } = useLoaded(
    () => projectSubitems.getTeamSubitemList({ projectId, teamId, subitemId }),
    [projectId, teamId, subitemId],
  );
  if (!isLoaded || !data) return <LoadState loading={loading} onRefresh={reload} />;
  return (
    <WorkerMultiSelect
      team={chosenTeam}
      workerList={data}
      defaultCheckedList={checkedList}
      confirm={(workers) => confirm?.(workers)}
    />
  );
}
