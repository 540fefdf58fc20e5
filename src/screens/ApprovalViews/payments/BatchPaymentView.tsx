import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { LabelValueModal } from '../../../components/dialogs/LabelValueModal';
import { Divider } from '../../../components/layout/Dividers';
import type { LabelValueItem } from '../../../components/layout/LabelValueList';
import { ImageUploader } from '../../../components/media/ImageUploader';
import { dangerColor } from '../../../theme/colors';
import { decimal } from '../../../utils/amounts';
import type { UploadedFile } from '../../../utils/files';
import { formatNumber } from '../../../utils/number';
import { isOverReconciled, OverReconciliationModal } from '../../Payment/shared/OverReconciliationModal';
import { Inset, Lines } from '../parts/blocks';
import { amountColor } from '../parts/colors';
import { CellLink, CellText, column, countedTitle, figureColumn, fixedColumn, moneyColumn } from '../parts/columns';
import { Litigation } from '../parts/Litigation';
import { type Fields, type List, listOf, type Scalar, textOf, withUnit } from '../parts/values';
import { DetailSection, plainItem, type SectionSpec } from '../sections/DetailSection';

type BatchPaymentRow = Fields<
  | 'supplierName'
  | 'applyAmount'
  | 'accumulateSettlementAmount'
  | 'contractPaidAmount'
  | 'contractName'
  | 'isLitigation'
  | 'contractAmount'
  | 'paymentRatio'
  | 'contractBalanceAmount'
  | 'contractInvoiceAmount'
>;

export interface BatchPaymentValues {
  batchAmount?:
    | (Fields<'prevPeriodAmount' | 'currPeriodAmount' | 'currApplyAmount' | 'projectSurplusAmount'> & {
        paymentFile?: List<UploadedFile>;
      })
    | null;
  list?: List<BatchPaymentRow>;
}

export const buildBatchPaymentSections = ({ batchAmount: funds }: BatchPaymentValues): SectionSpec[] => [
  {
    title: '基本信息',
    items: [
      plainItem('上期结余资金', formatNumber(funds?.prevPeriodAmount)),
      plainItem('本期新增资金', formatNumber(funds?.currPeriodAmount)),
      plainItem('本期申请支付金额', formatNumber(funds?.currApplyAmount)),
      plainItem('项目结余资金', formatNumber(funds?.projectSurplusAmount)),
    ],
  },
];

/** One request to pay several payees. */
export default function BatchPaymentView({ inputData }: { inputData: BatchPaymentValues }) {
  return (
    <>
      {buildBatchPaymentSections(inputData).map(({ title, items }) => (
        <DetailSection key={title} title="付款申请详情" items={items} />
      ))}
      <Divider />
      <BatchPaymentFundsView inputData={inputData} />
    </>
  );
}

const invoiceKinds: Record<string, string> = { 0: '无发票', 1: '增值税专票', 2: '增值税普票' };

const yuan = (amount: Scalar) => withUnit(formatNumber(amount), '元') || '/';

const fundsOf = (row: BatchPaymentRow) =>
  [
    ['合同额', yuan(row.contractAmount)],
    ['累计对账额', yuan(row.accumulateSettlementAmount)],
    ['累计已付款', yuan(row.contractPaidAmount)],
    ['支付比例', `${formatNumber(decimal(row.paymentRatio).times(100).toNumber())}%`],
    ['累计欠付金额', yuan(row.contractBalanceAmount)],
    ['累计发票额', yuan(row.contractInvoiceAmount)],
  ].map(([label, value]) => ({ label, value, type: 1 }));

export function BatchPaymentFundsView({ inputData }: { inputData: BatchPaymentValues }) {
  const [funds, setFunds] = useState<LabelValueItem[]>();
  const [isExplained, setExplained] = useState(false);
  const rows = listOf(inputData.list);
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
    column('用款内容', 'paymentContent', 140),
    column('合同名称', 'contractName', 170, {
      render: (name, row) => (
        <CellText>
          {textOf(name)}
          <Litigation contract={row} />
        </CellText>
      ),
    }),
    column('结算方式', 'isAdvanceText', 90),
    column('有无发票', 'hasInvoice', 100, { render: (code) => invoiceKinds[textOf(code)] ?? '未知' }),
    column('操作', 'id', 110, {
      render: (_, row) => <CellLink text="查看资金详情" onPress={() => setFunds(fundsOf(row))} />,
    }),
  ];
  return (
    <>
      <Lines hasEmpty columns={columns} rows={rows} />
      <Inset>
        <ImageUploader preview isDetail label="附件" value={listOf(inputData.batchAmount?.paymentFile)} />
      </Inset>
      <LabelValueModal visible={!!funds} title="资金详情" data={funds} onClose={() => setFunds(undefined)} />
      <OverReconciliationModal visible={isExplained} onClose={() => setExplained(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  amount: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
