import { useFormProject } from '~/components/hooks/useFormProject';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { DayScreen } from './DayScreen';
import { OtherFeeRows } from './OtherFeeRows';
import { faultOfFee } from './rules';
import { localCard } from './SheetCard';

const Card = localCard(OtherFeeRows, faultOfFee);

export default function OtherFeesCreat({ route }: ScreenProps<'OtherFeesCreat'>) {
  const { machineTeamStore } = useStores();
  const { projectId } = useFormProject(route.params);
  return <DayScreen create={() => machineTeamStore.otherFeesRegister(projectId)} Card={Card} />;
}
