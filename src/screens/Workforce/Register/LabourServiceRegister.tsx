import type { ScreenProps } from '~/navigation/ScreenProps';
import { labour } from './registerRules';
import { WorkloadRegister } from './WorkloadRegister';

export default function LabourServiceRegister({ route }: ScreenProps<'LabourServiceRegister'>) {
  return <WorkloadRegister kind={labour} route={route} />;
}
