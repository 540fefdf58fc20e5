import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import type {
  BoardProjectRow,
  CostSummaryRow,
  DynamicRow,
  IncomeSummaryRow,
  WaitWorkRow,
} from '~/services/DataCenter/companyBoard';
import { excessColor, grayTextColor } from '~/theme/colors';
import { CompareNum, exceeds } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';

type Align = Pick<ViewStyle, 'alignItems'>;

const centred: Align = { alignItems: 'center' };
const left: Align = { alignItems: 'flex-start' };
const right: Align = { alignItems: 'flex-end' };

function columnOf<Row>(
  title: string,
  dataIndex: keyof Row & string,
  style: Align,
  width: number | undefined,
  render: TableColumn<Row>['render'],
): TableColumn<Row> {
  return {
    title: () => <Text style={styles.bold}>{title}</Text>,
    dataIndex,
    width,
    flex: width ? 0 : 1,
    align: style.alignItems as TableColumn['align'],
    titleStyle: style,
    render,
  };
}

const isSummary = ({ levelType }: { levelType?: number | null }) => Boolean(levelType);

export const createColumn = <Row extends { levelType?: number | null }>(
  title: string,
  dataIndex: keyof Row & string,
  style = centred,
  width?: number,
) =>
  columnOf<Row>(title, dataIndex, style, width, (value, row) => (
    <Text style={isSummary(row) && styles.bold}>{value ?? '-'}</Text>
  ));

/** A figure with its unit at the lower right. */
const createUnitColumn = <Row extends { levelType?: number | null; unit?: string | null }>(
  title: string,
  dataIndex: keyof Row & string,
  style = centred,
  width?: number,
) =>
  columnOf<Row>(title, dataIndex, style, width, (value, row) =>
    row.unit ? (
      <View style={styles.withUnit}>
        <Text>{value ?? '-'}</Text>
        <Text style={styles.unit}>{row.unit}</Text>
      </View>
    ) : (
      <Text numberOfLines={1} style={isSummary(row) && [styles.bold, styles.red]}>
        {value ?? '-'}
      </Text>
    ),
  );

type Rules<Row> = Record<string, (row: Row) => boolean>;

const above = (one: unknown, ...limits: unknown[]) => limits.some((limit) => exceeds(one, limit));
const below = (one: unknown) => Number(CompareNum(one, 0)) < 0;

/** What is red in a summary row, by the title of its column. */
export const incomeRules: Rules<IncomeSummaryRow> = {
  已收款: (row) => above(row.receiveAmount, row.contractAmount, row.outputAmount),
  产值: (row) => above(row.outputAmount, row.contractAmount),
  产值未收款: (row) => below(row.outputUnReceivedAmount),
  产值完成比例: (row) => above(row.outputCompleteRatio, 0) || above(row.outputReceivedRatio, 0),
  产值收款比例: (row) => above(row.outputCompleteRatio, 0) || above(row.outputReceivedRatio, 0),
};

export const costRules: Rules<CostSummaryRow> = {
  已付款: (row) => above(row.paymentAmount, row.contractAmount, row.reconciliationAmount, row.settlementAmount),
  对账金额: (row) => above(row.reconciliationAmount, row.contractAmount),
  应付金额: (row) => above(row.settlementAmount, row.reconciliationAmount, row.contractAmount),
  对账未付款: (row) => below(row.reconciliationUnPaymentAmount) || below(row.settlementUnPaymentAmount),
  应付未付款: (row) => below(row.reconciliationUnPaymentAmount) || below(row.settlementUnPaymentAmount),
  对账合同比例: (row) => above(row.settlementContractRatio, 0) || above(row.settlementPaymentRatio, 0),
  付款对账比例: (row) => above(row.settlementContractRatio, 0) || above(row.settlementPaymentRatio, 0),
};

const percent = (value: unknown) => (Number(value) ? formatNumber(value, '0,0.00%') : '--');

function createSummary<Row extends { levelType?: number | null }>(
  rules: Rules<Row>,
  isOrdinary: (row: Row) => boolean,
) {
  return (title: string, dataIndex: keyof Row & string, style = centred, width?: number): TableColumn<Row> => ({
    ...columnOf<Row>(title, dataIndex, style, width, (value, row) => (
      <Text style={!isOrdinary(row) && [styles.bold, rules[title]?.(row) && styles.red]}>
        {dataIndex.endsWith('Ratio') ? percent(value) : (value ?? '-')}
      </Text>
    )),
    fixed: dataIndex === 'subjectName',
  });
}

export const createIncomeSummaryColumn = createSummary(incomeRules, (row) => !isSummary(row));
/** Costs without a level are summaries. */
export const createCostSummary = createSummary(costRules, ({ levelType }) => levelType === 0);

export const columnsConstructionProject: TableColumn<BoardProjectRow>[] = [
  createColumn('项目', 'projectName', left),
  createColumn('待处理工作', 'workerAmount', centred, 110),
  createColumn('项目动态', 'dynamicAmount', centred, 99),
];

export const columnsIncomeSummary: TableColumn<IncomeSummaryRow>[] = [
  createIncomeSummaryColumn('收入', 'subjectName', left, 115),
  createIncomeSummaryColumn('已收款', 'incomeAmount', right, 125),
  createIncomeSummaryColumn('合同额', 'contractAmount', right, 125),
  createIncomeSummaryColumn('产值', 'outputAmount', right, 125),
  createIncomeSummaryColumn('按合同应收款', 'contractReceivableAmount', right, 130),
  createIncomeSummaryColumn('产值未收款', 'outputUnReceivedAmount', right, 130),
  createIncomeSummaryColumn('按合同未收款', 'contractUnReceivedAmount', right, 130),
  createIncomeSummaryColumn('产值完成比例', 'outputCompleteRatio', right, 130),
  createIncomeSummaryColumn('产值收款比例', 'outputReceivedRatio', right, 130),
];

export const columnsCostSummary: TableColumn<CostSummaryRow>[] = [
  createCostSummary('成本', 'subjectName', left, 115),
  createCostSummary('已付款', 'accumulatedPaid', right, 125),
  createCostSummary('合同额', 'contractAmount', right, 125),
  createCostSummary('对账金额', 'reconciliationAmount', right, 125),
  createCostSummary('应付金额', 'payableAmount', right, 130),
  createCostSummary('对账未付款', 'reconciliationUnPaymentAmount', right, 130),
  createCostSummary('应付未付款', 'settlementUnPaymentAmount', right, 130),
  createCostSummary('对账合同比例', 'settlementContractRatio', right, 130),
  createCostSummary('付款对账比例', 'settlementPaymentRatio', right, 130),
];

export const columnsDynamic: TableColumn<DynamicRow>[] = [
  createColumn('类别', 'label', left),
  createUnitColumn('数量', 'count', centred, 115),
  createColumn('经办人', 'person', centred, 113),
];

/** The first title can tell how many there are. */
export const columnsWaitWork = (title = '工作'): TableColumn<WaitWorkRow>[] => [
  createColumn(title, 'label', left),
  createUnitColumn('等待时间', 'count'),
  createColumn('待办人', 'person'),
];

const styles = StyleSheet.create({
  bold: { fontWeight: 'bold' },
  red: { color: excessColor },
  withUnit: { flexDirection: 'row', alignItems: 'flex-end', gap: 2 },
  unit: { fontSize: 11, color: grayTextColor },
});
