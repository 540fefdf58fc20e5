/*
 * Hands the full team list to NameSearch, which filters it by name and draws each match as a
 * LaborTeamCard.
 */
import { useStores } from '~/stores/useStores';
import { LaborTeamCard } from './LaborTeamCard';
import { NameSearch } from './NameSearch';

export default function LaborTeamSearch() {
  const { laborStore } = useStores();
  return (
    <NameSearch
      load={() => laborStore.fetchLaborList()}
      emptyTitle="暂无班组数据"
      renderRow={(team) => <LaborTeamCard team={team} />}
    />
  );
}
