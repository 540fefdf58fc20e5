import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { OtherFeeRows } from './OtherFeeRows';
import { SheetDetail } from './SheetCard';

export default function OtherFeesDetail({ route }: ScreenProps<'OtherFeesDetail'>) {
  const { id, projectId } = route.params;
  const { machineTeamStore } = useStores();
  return <SheetDetail id={id} load={() => machineTeamStore.fetchOtherFeesDetail(id, projectId)} Rows={OtherFeeRows} />;
}
