import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { submitLabels, useSaving } from '~/components/hooks/useSaving';
import { Row } from '~/components/layout/Row';
import { LoadState } from '~/components/states/LoadState';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { grayTextColor, warningColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { type DateValue, formatDate } from '~/utils/date';
import { type ReportRow, reportTable } from './report';

const eightDigits = (day = '') => day.replaceAll('-', '');

/** Every worker's hours on every day of a report: the last look before they can't be changed any more. */
export default function WorkloadReportTable({ route: { key, params } }: ScreenProps<'WorkloadReportTable'>) {
  const { workload } = useStores();
  const { id, teamId, startTime, endTime, remark = '', pageKey } = params;
  const range = { teamId, startDate: eightDigits(startTime), endDate: eightDigits(endTime) };
  const { data, isLoaded, loading, reload } = useLoaded(
    () => workload.getWorkloadDetailData(id ? { id } : range),
    [id, teamId, startTime, endTime],
  );
  const { names, rows } = useMemo(() => reportTable(data ?? {}), [data]);
  const columns = useMemo(() => columnsFor(names), [names]);
  const save = useSaving();
  const isWhole = Boolean(teamId && startTime && endTime);
  useHeaderButton(!id && isWhole && isLoaded && rows.length > 0 && '提交', () =>
    save({
      question: '提交后这些工时不可再修改，是否确认提交？',
      labels: submitLabels,
      isDanger: true,
      send: () => workload.commitWorkloadDetailData({ ...range, remark }),
      done: '提交成功',
      next: () => closeScreen(key, pageKey),
    }),
  );
  if (!isLoaded || !data) return <LoadState loading={loading} onRefresh={reload} />;

  return (
    <View style={styles.page}>
      <Row style={styles.range}>
        <Day label="开始时间：" day={data.startDate} />
        <Day label="结束时间：" day={data.endDate} />
      </Row>
      <DataTable
        hasEmpty
        scrollY
        columns={columns}
        dataSource={rows}
        rowKey="date"
        rowHeight={53}
        headerStyle={styles.header}
        emptyTitle="该时间段没有工时"
      />
    </View>
  );
}

const Day = ({ label, day }: { label: string; day: DateValue }) => (
  <Text>
    {label}
    <Text bold>{String(formatDate(day) ?? '-')}</Text>
  </Text>
);

const columnsFor = (names: readonly string[]): TableColumn<ReportRow>[] => [
  { title: '日期', dataIndex: 'day', width: 75, align: 'center', fixed: true },
  ...names.map(
    (name, index): TableColumn<ReportRow> => ({
      title: name,
      key: String(index),
      width: 75,
      align: 'center',
      render: (_: unknown, { cells }: ReportRow) => <Cell value={cells[index]} />,
    }),
  ),
];

const Cell = ({ value }: { value: string | number | undefined }) => (
  <Text style={value === '缺勤' ? styles.absent : styles.hours}>{value ?? ''}</Text>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  range: { flexWrap: 'wrap', justifyContent: 'space-between', padding: spaces.m },
  header: { backgroundColor: '#F6F6F6' },
  hours: { color: grayTextColor },
  absent: { color: warningColor },
});
