/*
 * Builds the columns for the attendance, salary and settlement tables and for the two tables of a
 * single worker. Small builders make the shared shapes, and the column lists spread their results
 * to override a field such as fixed or render. The lists for many workers are functions that
 * recordKinds refers to; the two for one worker are constants built when the module loads.
 */
import { StyleSheet, View } from 'react-native';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import type { MonthAttendanceRow, MonthlySalaryRecord, PayrollSettlementRecord } from '~/services/Workforce/labour';
import { grayTextColor, primaryColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { daysOfMonth, workloadOn } from './monthDays';

interface Worker {
  workerName?: string | null;
  teamName?: string | null;
}

/** A value with a small grey one under it. */
const TwoLines = ({ top, below, isName }: { top: unknown; below: unknown; isName?: boolean }) => (
  <View style={styles.lines}>
    <Text style={[styles.text, isName && styles.name]}>{String(top ?? '-')}</Text>
    {below ? <Text style={styles.below}>{String(below)}</Text> : null}
  </View>
);

const nameColumn = (title: string, width: number): TableColumn<Worker> => ({
  title,
  dataIndex: 'workerName',
  width,
  align: 'center',
  fixed: true,
  // An empty or missing team leaves the second line out, so the name stands alone.
  render: (name, { teamName }) => <TwoLines isName top={name} below={teamName} />,
});

const figure = (title: string, dataIndex: string, width = 105): TableColumn => ({
  title,
  dataIndex,
  width,
  align: 'flex-end',
  // A 0 stays 0; only null and undefined turn into a dash.
  render: (value) => value ?? '-',
});

/**
 * A row keeps its days in a list, so these columns have a key and no dataIndex. The title is also
 * the lookup key and needs its two digits: "07" finds the entry dated 20240507. A day without an
 * entry shows 0.
 */
const dayColumns = (days: readonly string[]): TableColumn<MonthAttendanceRow>[] =>
  days.map((day) => ({
    title: day,
    key: day,
    width: 40,
    align: 'center',
    render: (_, row) => <Text style={styles.text}>{workloadOn(row, day)}</Text>,
  }));

/**
 * For 2024-02 this makes 31 columns: name, total and 29 days.
 */
export const attendanceColumns = (month: string): TableColumn<MonthAttendanceRow>[] => [
  nameColumn('工人姓名', 95),
  { ...figure('合计', 'sumWorkload', 55), fixed: true },
  ...dayColumns(daysOfMonth(month)),
];

export const salaryColumns = (): TableColumn<MonthlySalaryRecord>[] => [
  nameColumn('姓名', 105),
  figure('本月应\n发工资', 'payable'),
  figure('本月银\n行代发', 'agencyPayment'),
  figure('本月出\n勤天数', 'attendanceDays'),
  {
    ...figure('工资标准\n(元/工)', 'price'),
    render: (price, { paymentMethod }) => <TwoLines top={price} below={paymentMethod} />,
  },
];

/**
 * Titles are matched by position: payable, paid, owed, paid in the month. All are plain strings,
 * so a swapped pair would mislabel the figures without a type error. Without showOwed the spread
 * adds nothing and the owed column keeps the render of `figure`.
 */
const settlement = (
  [payable, paid, owed, inMonth]: string[],
  showOwed?: (owed: unknown) => string | number,
): TableColumn<PayrollSettlementRecord>[] => [
  nameColumn('姓名', 105),
  figure('累计工时', 'accAttendanceDays', 95),
  figure('工资标准\n(元/工)', 'price'),
  figure(payable, 'accPayable'),
  figure(paid, 'accAgencyPayment'),
  { ...figure(owed, 'accOwned'), ...(showOwed && { render: showOwed }) },
  figure(inMonth, 'agencyPayment'),
];

/** Who was paid more than he has earned is owed nothing. */
const neverBelowNothing = (owed: unknown) => (Number(owed) >= 0 ? ((owed as number | string | null) ?? 0) : 0);

/**
 * An owed sum of -50 shows as 0 and 120 stays 120. Null shows as 0, and so does text that is no
 * number, since NaN fails the comparison.
 */
export const settlementColumns = () =>
  settlement(['累计应\n付工资', '累计已\n付工资', '累计欠\n付工资', '本月支\n付工资'], neverBelowNothing);
/**
 * Owed sums appear as sent here, -50 as -50.
 */
export const settlementSearchColumns = () =>
  settlement(['累计\n应付工资', '累计\n已付工资', '累计\n欠付工资', '本月\n支付工资']);

/** One worker, a row for each month. */
export const workerSettlementColumns: TableColumn[] = [
  { ...figure('月份', 'month', 70), fixed: true },
  figure('月工数', 'accAttendanceDays', 75),
  figure('应发工资', 'accPayable', 95),
  figure('实发工资', 'accAgencyPayment', 95),
  figure('欠发工资', 'accOwned', 95),
];
/**
 * All months share one set of columns, so a month of 31 days is used; in a row for April, column
 * 31 finds no entry and shows 0.
 */
export const workerAttendanceColumns: TableColumn<MonthAttendanceRow>[] = [
  { ...figure('月份', 'month', 70), fixed: true },
  { ...figure('合计', 'sumWorkload', 55), fixed: true },
  ...dayColumns(daysOfMonth('2024-01')),
];

const styles = StyleSheet.create({
  lines: { alignItems: 'center', paddingVertical: 4 },
  text: { fontSize: fontSizes.note, textAlign: 'center' },
  name: { color: primaryColor },
  below: { fontSize: fontSizes.small, color: grayTextColor, textAlign: 'center' },
});
