/*
 * Gives LabourRecords the settlement kind, whose owed sums stop at 0.
 */
import { LabourRecords } from './LabourRecords';
import { settlement } from './recordKinds';

export default function PayrollSettlement() {
  return <LabourRecords kind={settlement} />;
}
