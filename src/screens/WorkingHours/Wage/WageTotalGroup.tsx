import type { ScreenProps } from '~/navigation/ScreenProps';
import { TeamWages } from './TeamWages';

export default function WageTotalGroup({ route }: ScreenProps<'WageTotalGroup'>) {
  return <TeamWages startId={route.params.info?.teamId} />;
}
