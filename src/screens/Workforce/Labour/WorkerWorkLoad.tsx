/*
 * Gives LabourRecords the attendance kind, which has no search screen.
 */
import { LabourRecords } from './LabourRecords';
import { attendance } from './recordKinds';

export default function WorkerWorkLoad() {
  return <LabourRecords kind={attendance} />;
}
