import type { ScreenProps } from '~/navigation/ScreenProps';
import { PiecemealRecordList } from './shared/PiecemealRecordList';

export default function PiecemealShowList({ route: { params } }: ScreenProps<'PiecemealShowList'>) {
  return <PiecemealRecordList projectId={params.projectId} projectName={params.projectName} />;
}
