import { useFormProject } from '~/components/hooks/useFormProject';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { DailyLeaseRows } from './DailyLeaseRows';
import { DayScreen } from './DayScreen';
import { faultOfLease } from './rules';
import { localCard } from './SheetCard';

const Card = localCard(DailyLeaseRows, faultOfLease);

export default function DailyLeaseCreat({ route }: ScreenProps<'DailyLeaseCreat'>) {
  const { machineTeamStore } = useStores();
  const { projectId } = useFormProject(route.params);
  return <DayScreen create={() => machineTeamStore.dailyLeaseRegister(projectId)} Card={Card} />;
}
