/*
 * Gives LabourRecords the salary kind, which brings a search along.
 */
import { LabourRecords } from './LabourRecords';
import { salary } from './recordKinds';

export default function MonthlySalary() {
  return <LabourRecords kind={salary} />;
}
