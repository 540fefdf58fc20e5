/*
 * Shows what laborStore.fetchLaborList gives as a list of cards, under a bar that opens the team
 * search. One useLoaded result feeds RefreshList twice, whole as the load and by its data as the
 * rows.
 */
import { useLoaded } from '~/components/hooks/useLoaded';
import { RefreshList } from '~/components/lists/RefreshList';
import { NoContentView } from '~/components/states/NoContentView';
import { navigate } from '~/navigation/navigate';
import { useStores } from '~/stores/useStores';
import { LaborTeamCard } from './LaborTeamCard';
import { SearchTipBar } from './SearchTipBar';

/** The labour teams of the project. */
export default function LaborTeam() {
  const { laborStore } = useStores();
  const load = useLoaded(() => laborStore.fetchLaborList());
  return (
    <>
      <SearchTipBar onClick={() => navigate('LaborTeamSearch')} />
      <RefreshList
        load={load}
        data={load.data}
        ListEmptyComponent={<NoContentView textTips="暂无班组数据" />}
        renderRow={({ item }) => <LaborTeamCard team={item} />}
      />
    </>
  );
}
