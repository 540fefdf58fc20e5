import { useState } from 'react';
import { DashLine } from '~/components/layout/Dividers';
import { amountColor } from '~/theme/colors';
import type { UploadedFile } from '~/utils/files';
import { formatNumber } from '~/utils/number';
import { CardDialog, Heading, InfoRow, Inset, Lines, TextBox } from '../parts/blocks';
import { amountColumn, CellLink, CellText, column, figureColumn, fixedColumn } from '../parts/columns';
import { FileLinks } from '../parts/FileLinks';
import { InfoRows } from '../parts/Items';
import { type Fields, type List, listOf, textOf, withUnit } from '../parts/values';
import type { SectionSpec } from '../sections/DetailSection';
import { ContractPanel, OtherFees } from './ContractPanel';

export const ItemType = { FOLD_TYPE: 1 } as const;

interface ConfirmSettlementContract
  extends Fields<
    | 'contractName'
    | 'isLitigation'
    | 'receiptCount'
    | 'type'
    | 'totalPrice'
    | 'payableAmountPercent'
    | 'payableAmount'
    | 'costCategory'
    | 'remark'
  > {
  /** The reconciled lines, each with the files of its document. */
  items?: List<object>;
  increaseCostItems?: List<object>;
  otherLease?: List<object>;
  costCategoryInfo?: List<Fields<'subjectName'>>;
}

interface ConfirmSettlementValues {
  confirmSettlement?: { contracts?: List<ConfirmSettlementContract> } | null;
}

const buildConfirmSettlementSections = ({ confirmSettlement }: ConfirmSettlementValues): SectionSpec[] => [
  { items: [{ type: ItemType.FOLD_TYPE, value: confirmSettlement?.contracts }] },
];

/** The reconciliation of contracts with their supplier. */
export default function SettlementConfirmView({ inputData }: { inputData: ConfirmSettlementValues }) {
  return buildConfirmSettlementSections(inputData).map((section, index) => (
    <SettlementConfirmSection key={index} {...section} />
  ));
}

const LEASE = 3;

function SettlementConfirmSection({ title, items = [] }: SectionSpec) {
  const [files, setFiles] = useState<readonly UploadedFile[]>();
  const contracts = items.flatMap(({ type, value }) =>
    type === ItemType.FOLD_TYPE ? listOf<ConfirmSettlementContract>(value) : [],
  );
  return (
    <>
      {title ? <Heading title={title} /> : null}
      {contracts.map((contract, index) => (
        <ContractPanel
          key={index}
          contract={contract}
          note={`共计单据的${contract.receiptCount ?? 0}份`}
          startsOpen={index === 0}
        >
          <DashLine />
          <Heading title="合同明细" />
          <Lines hasEmpty columns={detailColumns(setFiles)} rows={contract.items} />
          {contract.increaseCostItems && (
            <>
              <Heading title="额外费用" />
              <Lines hasEmpty columns={extraFeeColumns} rows={contract.increaseCostItems} />
            </>
          )}
          {contract.type === LEASE && <OtherFees rows={contract.otherLease} />}
          <Heading title="对账合计" />
          <Totals contract={contract} />
        </ContractPanel>
      ))}
      <AttachmentListModal visible={!!files} title="查看附件" data={files} onClose={() => setFiles(undefined)} />
    </>
  );
}

const detailColumns = (showFiles: (files: readonly UploadedFile[]) => void) => [
  fixedColumn('名称', 'materialName'),
  column('日期', 'receiptDate', 100),
  figureColumn('数量', 'receiptCount', 90, { render: (count, row) => withUnit(count, row.unit) }),
  amountColumn('单价', 'price', 100),
  amountColumn('小计(元)', 'totalPrice'),
  column('附件', 'files', 90, {
    render: (files) => (listOf(files).length ? <CellLink text="查看附件" onPress={() => showFiles(files)} /> : '/'),
  }),
];

const extraFeeColumns = [
  fixedColumn('日期', 'date', 100),
  column('类型', 'typeText', 60, {
    render: (type) => <CellText color={type === '增加' ? '#14BC83' : '#FFAA1D'}>{textOf(type)}</CellText>,
  }),
  column('费用说明', 'remark', 120),
  figureColumn('小计(元)', 'amount2', 90, {
    render: (amount) => <CellText color={amountColor}>{textOf(amount).replace(/^-/, '')}</CellText>,
  }),
];

const categoryColumns = [
  fixedColumn('成本分类', 'subjectName'),
  amountColumn('对账额', 'reconciliationAmount', 110),
  amountColumn('应付额', 'payableAmount', 110),
];

function Totals({ contract }: { contract: ConfirmSettlementContract }) {
  const { costCategory, costCategoryInfo, remark } = contract;
  return (
    <>
      <InfoRow label="对账金额" value={formatNumber(contract.totalPrice)} color={amountColor} />
      <InfoRow label="支付比例" value={withUnit(contract.payableAmountPercent, '%')} />
      <InfoRow label="应付金额" value={formatNumber(contract.payableAmount)} color={amountColor} />
      <InfoRows
        items={[
          ['成本分类', costCategory === 1 ? '单分类' : '多分类', costCategory === 1 || costCategory === 2],
          ['分类明细', listOf(costCategoryInfo).map((line) => line.subjectName), costCategory === 1],
        ]}
      />
      {costCategory === 2 && <Lines hasEmpty columns={categoryColumns} rows={costCategoryInfo} />}
      {remark ? <TextBox caption="备注" text={remark} /> : null}
    </>
  );
}

const AttachmentListModal = ({
  data,
  ...dialog
}: {
  visible: boolean;
  data: List<UploadedFile>;
  title: string;
  onClose: () => void;
}) => (
  <CardDialog {...dialog}>
    <Inset>
      <FileLinks files={data} beforeOpen={dialog.onClose} />
    </Inset>
  </CardDialog>
);
