/*
 * Lists workers under a team filter that starts with the route's team. The filter's team id goes
 * into the worker request, and a change of it loads the list again. The search bar passes no team
 * on, so the search covers all teams and leaves this filter alone.
 */
import { View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { DataList } from '~/components/lists/DataList';
import { LoadState } from '~/components/states/LoadState';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { LaborWorkerRow } from './LaborWorkerRow';
import { SearchTipBar } from './SearchTipBar';
import { useTeamFilter } from './useTeamFilter';

/** The labour workers of the project, or of one team. */
export default function RosterWorkers({ route: { params } }: ScreenProps<'RosterWorkers'>) {
  const { laborStore } = useStores();
  const { teamId, team, panel } = useTeamFilter(() => laborStore.fetchLaborList(), params.teamId);
  // The chosen team's own project goes first; the route's serves while no team record is there or
  // it names no project.
  const projectId = team?.projectId ?? params.projectId;
  // The derived projectId is not among the dependencies, so a team record that arrives later does
  // not by itself load the workers again.
  const { data, loading, reload } = useLoaded(
    () => laborStore.fetchLaborWorkerList({ projectId, teamId }),
    [params.projectId, teamId],
  );
  return (
    <View style={{ flex: 1 }}>
      <SearchTipBar onClick={() => navigate('RosterWorkersSearch')} />
      <LoadState loading={loading} onRefresh={reload}>
        {() => (
          <DataList
            data={data}
            // Somebody can be in two teams.
            keyExtractor={({ id, teamId }) => `${id} ${teamId}`}
            emptyCode="search"
            emptyTitle="暂无工人数据"
            renderRow={({ item }) => <LaborWorkerRow worker={item} />}
          />
        )}
      </LoadState>
      {panel}
    </View>
  );
}
