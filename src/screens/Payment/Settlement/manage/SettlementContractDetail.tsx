import { Fragment } from 'react';
import { ScrollView } from 'react-native';
import { AccentSectionHeader } from '~/components/layout/AccentSectionHeader';
import { SectionGap, Spacer } from '~/components/layout/Dividers';
import type { TableColumn } from '~/components/table/tableProps';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { BluePage, quietTable } from '~/screens/Payment/Plan/shared/BluePage';
import type { SettlementContractLine } from '~/services/Payment/settlement';
import { SheetTable } from '../fields/frames';
import { AmountRows, amountColumn, RemarkRow, SheetRow } from './sheetRows';

const costColumns: TableColumn[] = [
  { title: '成本分类', dataIndex: 'subjectName', width: 135, fixed: true },
  amountColumn('对账额', 'reconciliationAmount', 142),
  amountColumn('应付额', 'payableAmount', 142),
];

/** How a settlement sheet falls on its contracts. */
export default function SettlementContractDetail({ route }: ScreenProps<'SettlementContractDetail'>) {
  return (
    <BluePage>
      <ScrollView>
        {route.params.multiContract?.map((contract, index) => (
          <Fragment key={index}>
            <AccentSectionHeader label={`合同${index + 1}`} />
            <SheetRow label="合同名称" value={contract.contractName} />
            <AmountRows of={contract} />
            <CostRows {...contract} />
            <RemarkRow remark={contract.remark} />
            <SectionGap />
          </Fragment>
        ))}
        <Spacer height={15} />
      </ScrollView>
    </BluePage>
  );
}

function CostRows({ costCategory, costCategoryInfo: lines }: SettlementContractLine) {
  if (costCategory !== 1 && costCategory !== 2) return null;
  return (
    <>
      <SheetRow label="成本分类" value={costCategory === 1 ? '单分类' : '多分类'} />
      {costCategory === 1 ? (
        <SheetRow label="分类明细" value={lines?.map(({ subjectName }) => subjectName).join(',') || undefined} />
      ) : (
        <SheetTable {...quietTable} hasEmpty columns={costColumns} dataSource={lines} />
      )}
    </>
  );
}
