/*
 * Asks for the workers without naming a team, so NameSearch looks through all teams, and draws
 * matches as LaborWorkerRow.
 */
import { useStores } from '~/stores/useStores';
import { LaborWorkerRow } from './LaborWorkerRow';
import { NameSearch } from './NameSearch';

export default function RosterWorkersSearch() {
  const { laborStore } = useStores();
  return (
    <NameSearch
      load={() => laborStore.fetchLaborWorkerList()}
      emptyTitle="暂无工人数据"
      renderRow={(worker) => <LaborWorkerRow worker={worker} />}
    />
  );
}
