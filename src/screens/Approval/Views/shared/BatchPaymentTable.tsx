import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { LabelValueModal } from '~/components/dialogs/LabelValueModal';
import type { LabelValueItem } from '~/components/layout/LabelValueList';
import { isOverReconciled, OverReconciliationModal } from '~/screens/Payment/shared/OverReconciliationModal';
import type { BatchPaymentLine } from '~/services/Payment/payment';
import { amountColor, dangerColor } from '~/theme/colors';
import { decimal } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';
import { Lines } from '../parts/blocks';
import { CellLink, CellText, column, countedTitle, figureColumn, fixedColumn, moneyColumn } from '../parts/columns';
import { Litigation } from '../parts/Litigation';
import { type List, listOf, type Scalar, textOf, withUnit } from '../parts/values';

const invoiceKinds: Record<string, string> = { 0: '无发票', 1: '增值税专票', 2: '增值税普票' };

const yuan = (amount: Scalar) => withUnit(formatNumber(amount), '元') || '/';

const fundsOf = (row: BatchPaymentLine) =>
  [
    ['合同额', yuan(row.contractAmount)],
    ['累计对账额', yuan(row.accumulateSettlementAmount)],
    ['累计已付款', yuan(row.contractPaidAmount)],
    ['支付比例', `${formatNumber(decimal(row.paymentRatio).times(100).toNumber())}%`],
    ['累计欠付金额', yuan(row.contractBalanceAmount)],
    ['累计发票额', yuan(row.contractInvoiceAmount)],
  ].map(([label, value]) => ({ label, value, type: 1 }));

const approvalTerms = [
  column('结算方式', 'isAdvanceText', 90),
  column('有无发票', 'hasInvoice', 100, { render: (code) => invoiceKinds[textOf(code)] ?? '未知' }),
];
const recordTerms = [column('结算类型', 'isAdvanceText', 90), column('有无发票', 'hasInvoiceText', 100)];
const payments = [moneyColumn('付款确认金额', 'confirmAmount'), moneyColumn('已付款金额', 'actualPaidAmount')];

interface BatchPaymentTableProps {
  rows: List<BatchPaymentLine>;
  /** The batch as it is stored, which names its terms itself; an approval carries their codes. */
  isRecord?: boolean;
  /** Adds what has been confirmed and paid. */
  hasPayments?: boolean;
}

/** The payees of a batch of payment requests, each with the figures of its contract. */
export function BatchPaymentTable({ rows: lines, isRecord, hasPayments }: BatchPaymentTableProps) {
  const [funds, setFunds] = useState<LabelValueItem[]>();
  const [isExplained, setExplained] = useState(false);
  const rows = listOf(lines);
  const columns = [
    fixedColumn(countedTitle('收款方名称', rows.length), 'supplierName', 116),
    figureColumn('本期申请支付', 'applyAmount', 128, {
      render: (amount, row) => (
        <View style={styles.amount}>
          {isOverReconciled(row) && (
            <TouchableOpacity
              hitSlop={14}
              onPress={() => setExplained(true)}
              accessibilityRole="button"
              accessibilityLabel="超对账金额"
            >
              <TriangleAlert size={16} color={dangerColor} />
            </TouchableOpacity>
          )}
          <CellText color={amountColor}>{formatNumber(amount)}</CellText>
        </View>
      ),
    }),
    moneyColumn('累计对账额', 'accumulateSettlementAmount', 112),
    moneyColumn('累计已付款', 'contractPaidAmount'),
    ...(hasPayments ? payments : []),
    column('用款内容', 'paymentContent', 140),
    column('合同名称', 'contractName', 170, {
      render: (name, row) => (
        <CellText>
          {textOf(name)}
          <Litigation contract={row} />
        </CellText>
      ),
    }),
    ...(isRecord ? recordTerms : approvalTerms),
    column('操作', 'id', 110, {
      render: (_, row) => <CellLink text="查看资金详情" onPress={() => setFunds(fundsOf(row))} />,
    }),
  ];
  return (
    <>
      <Lines hasEmpty columns={columns} rows={rows} />
      <LabelValueModal visible={!!funds} title="资金详情" data={funds} onClose={() => setFunds(undefined)} />
      <OverReconciliationModal visible={isExplained} onClose={() => setExplained(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  amount: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
