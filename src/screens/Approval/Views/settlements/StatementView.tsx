import { Fragment } from 'react';
import type { UploadedFile } from '~/utils/files';
import { formatNumber } from '~/utils/number';
import { Inset } from '../parts/blocks';
import { FileLinks } from '../parts/FileLinks';
import { InfoRows } from '../parts/Items';
import { type Fields, type List, listOf } from '../parts/values';
import type { SectionSpec } from '../sections/DetailSection';
import { ApprovalSectionHeader } from '../shared/ApprovalSectionHeader';
import { ContractPanel } from './ContractPanel';
import { type StatementContract, StatementContractBody } from './StatementContractBody';

const StatementItemType = { NORMAL_TYPE: -1, FILES_TYPE: -2, CONTRACT_TYPE: -6 } as const;

interface SettlementStatement
  extends Fields<'type' | 'settlementDay' | 'supplierName' | 'settlementAmount' | 'payableAmount' | 'isFinal'> {
  multiContract?: List<StatementContract>;
  receiptFile?: List<UploadedFile>;
  settlementFile?: List<UploadedFile>;
}

interface StatementValues {
  settlement?: SettlementStatement | null;
}

function buildStatementSections({ settlement }: StatementValues): SectionSpec[] {
  const files = [...listOf(settlement?.receiptFile), ...listOf(settlement?.settlementFile)];
  return [
    { title: '基本信息', items: [{ type: StatementItemType.NORMAL_TYPE, value: settlement ?? {} }] },
    { title: '合同信息', items: [{ type: StatementItemType.CONTRACT_TYPE, value: settlement ?? {} }] },
    { title: '结算单附件', items: [{ type: StatementItemType.FILES_TYPE, value: files }] },
  ];
}

/** A settlement with a supplier, in its first version. */
export default function StatementView({ inputData }: { inputData: StatementValues }) {
  return buildStatementSections(inputData).map((section) => <StatementSection key={section.title} {...section} />);
}

const StatementSection = ({ title, items = [] }: SectionSpec) =>
  items.map(({ type, value }, index) => (
    <Fragment key={index}>
      {type === StatementItemType.NORMAL_TYPE && <Figures statement={value} />}
      {type === StatementItemType.CONTRACT_TYPE && <Contracts title={title} statement={value} />}
      {type === StatementItemType.FILES_TYPE && (
        <>
          <ApprovalSectionHeader title="结算单附件" />
          <Inset>
            <FileLinks files={value} />
          </Inset>
        </>
      )}
    </Fragment>
  ));

const Figures = ({ statement }: { statement: SettlementStatement }) => (
  <InfoRows
    items={[
      ['结算日期', statement.settlementDay],
      ['供应商', statement.supplierName],
      ['本期结算额', formatNumber(statement.settlementAmount)],
      ['本期结算应付额', formatNumber(statement.payableAmount)],
    ]}
  />
);

const Contracts = ({ title, statement }: { title?: string; statement: SettlementStatement }) =>
  statement.isFinal === 1 ? null : (
    <>
      <ApprovalSectionHeader title={title} />
      {listOf(statement.multiContract).map((contract, index) => (
        <ContractPanel key={index} contract={contract} startsOpen={index === 0}>
          <StatementContractBody contract={contract} type={statement.type} />
        </ContractPanel>
      ))}
    </>
  );
