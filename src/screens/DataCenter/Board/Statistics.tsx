import { StyleSheet, View } from 'react-native';
import type { Loaded } from '~/components/hooks/useLoaded';
import { SectionGap } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { DataTable } from '~/components/table/DataTable';
import { Text } from '~/components/text/Text';
import { LoadedPart } from '~/screens/DataCenter/shared/LoadedPart';
import type { OperatingStatistics } from '~/services/DataCenter/companyBoard';
import { whiteColor } from '~/theme/colors';
import { columnsCostSummary, columnsIncomeSummary } from './boardColumns';

interface StatisticsProps {
  load: Loaded<OperatingStatistics>;
  /** The profit stands below the tables, not only in the header. */
  hasProfit: boolean;
}

/** What came in and went out, by subject. */
export const Statistics = ({ load, hasProfit }: StatisticsProps) => (
  <LoadedPart load={load}>
    <DataTable
      hasEmpty
      emptyCode="table"
      rowKey={rowKey}
      columns={columnsIncomeSummary}
      dataSource={load.data?.incomeSummaryList}
    />
    <SectionGap />
    <DataTable
      hasEmpty
      emptyCode="table"
      rowKey={rowKey}
      columns={columnsCostSummary}
      dataSource={load.data?.expendSummaryList}
    />
    {hasProfit && (
      <Row style={styles.profit}>
        <Text style={styles.text}>项目利润(万元)</Text>
        <View style={styles.fill} />
        <Text style={styles.text}>{load.data?.projectProfit ?? '-'}</Text>
      </Row>
    )}
  </LoadedPart>
);

const rowKey = (_: unknown, index: number) => index;

const styles = StyleSheet.create({
  profit: { minHeight: 44, alignItems: 'center', paddingHorizontal: 12, backgroundColor: '#FF9F2E' },
  text: { fontSize: 16, fontWeight: 'bold', color: whiteColor },
  fill: { flex: 1 },
});
