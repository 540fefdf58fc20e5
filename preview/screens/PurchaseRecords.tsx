import type { ScreenProps } from '../../src/navigation/ScreenProps';
import { PiecemealRecordList } from '../../src/screens/Piecemeal/shared/PiecemealRecordList';

/** The records' first tab, in which a piecemeal purchase ends. */
export default function PurchaseRecords({ route: { params } }: ScreenProps<'PurchaseRecords'>) {
  return <PiecemealRecordList projectId={params.projectId} projectName={params.projectName} />;
}
