import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { DailyLeaseRows } from './DailyLeaseRows';
import { SheetDetail } from './SheetCard';

export default function DailyLeaseDetail({ route }: ScreenProps<'DailyLeaseDetail'>) {
  const { id, projectId } = route.params;
  const { machineTeamStore } = useStores();
  return (
    <SheetDetail id={id} load={() => machineTeamStore.fetchDailyLeaseDetail(id, projectId)} Rows={DailyLeaseRows} />
  );
}
