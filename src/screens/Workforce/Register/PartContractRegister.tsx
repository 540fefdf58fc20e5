import type { ScreenProps } from '~/navigation/ScreenProps';
import { subcontract } from './registerRules';
import { WorkloadRegister } from './WorkloadRegister';

export default function PartContractRegister({ route }: ScreenProps<'PartContractRegister'>) {
  return <WorkloadRegister kind={subcontract} route={route} />;
}
