import type { ScreenProps } from '~/navigation/ScreenProps';
import { TeamWages } from './TeamWages';

export default function WageTotalGroup({ route }: ScreenProps<'WageTotalGroup'>) {
  return <TeamWages start={route.params.info} />;
}
