import type { TableColumn } from '~/components/table/tableProps';
import { navigate } from '~/navigation/navigate';
import { noteColor } from '~/theme/colors';
import { formatNumber } from '~/utils/number';
import { Heading, InfoRow, Lines, TextBox } from '../parts/blocks';
import { amountColumn, CellText, column, countedTitle, figureColumn, fixedColumn } from '../parts/columns';
import { type Fields, joined, type List, listOf, type Scalar, textOf, withUnit } from '../parts/values';
import { OtherFees } from './ContractPanel';

export interface StatementContract
  extends Fields<
    | 'contractName'
    | 'isLitigation'
    | 'subjectName'
    | 'settlementAmount'
    | 'payableAmount'
    | 'remark'
    | 'outputValue'
    | 'wages'
    | 'temporaryWorker'
    | 'rewards'
    | 'behalfPayAmount'
  > {
  items?: List<object>;
  otherLease?: List<object>;
  laborWage?: List<object>;
  pointWorker?: List<object>;
  rewardFine?: List<object>;
  behalfPay?: List<object>;
}

const quantity = figureColumn('数量', 'quantity', 100, {
  render: (count, row) => (
    <CellText>
      {textOf(count)}
      <CellText color="#676B7C">{textOf(row.unit)}</CellText>
    </CellText>
  ),
});
const total = amountColumn('总价(元)', 'totalPrice', 112);

const materialColumns = (count: number) => [
  fixedColumn(countedTitle('材料名称', count), 'name', 130, {
    render: (name, row) => (
      <>
        <CellText bold>{textOf(name)}</CellText>
        <CellText color={noteColor}>{joined(['规格:', row.specification])}</CellText>
      </>
    ),
  }),
  column('收货日期', 'receiptDate', 100),
  quantity,
  amountColumn('单价', 'price', 100),
  total,
];

const machineryColumns = (count: number) => [
  fixedColumn(countedTitle('机械名称', count), 'name', 130, {
    render: (name) => <CellText bold>{textOf(name)}</CellText>,
  }),
  quantity,
  amountColumn('单价', 'price', 100),
  figureColumn('计费周期', 'billingCycle', 90, { render: (cycle, row) => withUnit(cycle, row.cycleUnit) }),
  total,
];

const workColumns = () => [
  fixedColumn('工作内容', 'name', 110),
  figureColumn('工程量', 'quantity', 66),
  amountColumn('单价(元)', 'price', 84),
  total,
];

interface StatementKind {
  heading: string;
  columns: (count: number) => TableColumn[];
  /** What the contract's subject is called. Kinds that have one show the period's figures. */
  subject?: string;
  hasWages?: boolean;
  hasOtherFees?: boolean;
}

const kinds: Record<string, StatementKind | undefined> = {
  1: { heading: '收货单明细', columns: materialColumns },
  2: { heading: '施工任务单', columns: workColumns, subject: '班组名称', hasWages: true },
  3: { heading: '租赁明细', columns: machineryColumns, hasOtherFees: true },
  4: { heading: '分包结算明细', columns: workColumns, subject: '分包工程' },
  5: { heading: '结算单明细', columns: workColumns },
};

export function StatementContractBody({ contract, type }: { contract: StatementContract; type: Scalar }) {
  const kind = kinds[textOf(type)];
  const rows = listOf(contract.items);
  return (
    <>
      <Heading title="基本信息" />
      {kind?.subject && <InfoRow label={kind.subject} value={contract.subjectName} />}
      <InfoRow label="结算额" value={formatNumber(contract.settlementAmount)} />
      <InfoRow label="结算应付额" value={formatNumber(contract.payableAmount)} />
      <TextBox caption="备注" text={contract.remark} />
      {kind && (
        <>
          <Heading title={kind.heading} />
          <Lines hasEmpty columns={kind.columns(rows.length)} rows={rows} />
        </>
      )}
      {kind?.subject && <Period contract={contract} hasWages={kind.hasWages} />}
      {kind?.hasOtherFees && <OtherFees rows={contract.otherLease} />}
    </>
  );
}

function Period({ contract, hasWages }: { contract: StatementContract; hasWages?: boolean }) {
  const link = (label: string, amount: Scalar, type: 'laborWage' | 'pointWorker' | 'rewardFine' | 'behalfPay') => (
    <InfoRow
      label={label}
      value={formatNumber(amount)}
      onPress={() => navigate('SettlementReceipts', { initData: listOf(contract[type]), type })}
    />
  );
  return (
    <>
      <Heading title="本期结算明细" />
      <InfoRow label="本期产值" value={formatNumber(contract.outputValue)} />
      {hasWages && link('本期结算工资', contract.wages, 'laborWage')}
      {link('本期点工金额', contract.temporaryWorker, 'pointWorker')}
      {link('本期奖罚金额', contract.rewards, 'rewardFine')}
      {link('代付款', contract.behalfPayAmount, 'behalfPay')}
      <InfoRow label="本期结算金额" value={formatNumber(contract.settlementAmount)} />
    </>
  );
}
