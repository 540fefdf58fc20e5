/*
 * Searches the settlements of the route's month and team, with the column titles and empty text of
 * settlementSearch.
 */
import type { ScreenProps } from '~/navigation/ScreenProps';
import { LabourRecordSearch } from './LabourRecordSearch';
import { settlementSearch } from './recordKinds';

export default function PayrollSettlementSearch(props: ScreenProps<'PayrollSettlementSearch'>) {
  return <LabourRecordSearch {...props} kind={settlementSearch} />;
}
