/*
 * Passes the route's month and team to LabourRecordSearch together with the salary kind.
 */
import type { ScreenProps } from '~/navigation/ScreenProps';
import { LabourRecordSearch } from './LabourRecordSearch';
import { salary } from './recordKinds';

export default function MonthlySalarySearch(props: ScreenProps<'MonthlySalarySearch'>) {
  return <LabourRecordSearch {...props} kind={salary} />;
}
