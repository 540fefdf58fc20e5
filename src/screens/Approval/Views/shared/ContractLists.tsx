import { Fragment, useState } from 'react';
import { SectionGap } from '~/components/layout/Dividers';
import type { TableColumn } from '~/components/table/tableProps';
import { contractCategories } from '~/services/Contract/contract';
import { sumOf } from '~/utils/amounts';
import { type AdditionalCost, AdditionalCostsDialog } from '../contracts/AdditionalCostsDialog';
import { TitledLines } from '../parts/blocks';
import { CellLink, column, figureColumn, fixedColumn } from '../parts/columns';
import { type Fields, hasRows, joined, type List, listOf, withUnit } from '../parts/values';
import { getFrameColumns, getMeterialColumns, markedColumn } from './ContractMaterialColumns';

export interface ContractListsRecord extends Fields<'category' | 'materialType'> {
  budgetLeaseList?: List<object>;
  budgetMaterialList?: List<object>;
  budgetWorkContentList?: List<object>;
  performanceBondList?: List<object>;
}

const { CONTRACT_LEASE, CONTRACT_SUB, CONTRACT_WORKER, CONTRACT_MATERIAL } = contractCategories;

const periodUnits: Record<string, string> = { 1: '小时', 2: '天', 3: '周', 4: '月', 5: '台班', 6: '次进出厂' };

/** The service adds `amount2`; what a form has just sent lacks it. */
const signedAmount = ({ amount2, amount, type }: AdditionalCost) => amount2 ?? (type === -1 ? -Number(amount) : amount);

type ShowCosts = (costs: readonly AdditionalCost[]) => void;

const LeaseItemColumns = (showCosts: ShowCosts): TableColumn[] => [
  markedColumn('机械名称', 'materialName'),
  column('规格型号', 'specification'),
  column('单位', 'unit', 70),
  figureColumn('数量', 'quantity', 80),
  figureColumn('租金单价', 'unitPriceTax'),
  figureColumn('租赁时长', 'periodBilling', 110, {
    render: (count, line) => withUnit(count, periodUnits[line.periodType] ?? '未知'),
  }),
  figureColumn('合计金额', 'totalPriceTax'),
  figureColumn('额外费用', 'additionalCostsList', 130, {
    render: (list) => {
      const costs = listOf<AdditionalCost>(list);
      return costs.length ? (
        <CellLink before={String(sumOf(costs, signedAmount))} text="查看" onPress={() => showCosts(costs)} />
      ) : null;
    },
  }),
  column('备注', 'remark', 140),
];

const workContentColumns = [
  markedColumn('事项名称', 'content'),
  column('单位', 'unit', 70),
  figureColumn('数量', 'workload', 90),
  figureColumn('单价', 'unitPriceTax', 90),
  figureColumn('合计', 'totalPriceTax'),
  column('备注', 'remark', 140),
];

const bondColumns = [
  fixedColumn('保证金类型', 'marginType', 110),
  column('支付节点', 'paymentNode', 150, {
    render: (node, line) => joined([withUnit(node, '起'), line.dateText, line.dateType]),
  }),
  figureColumn('保证金金额', 'marginAmount'),
  figureColumn('保证金比例', 'marginRatio', 110, { render: (ratio) => withUnit(ratio, '%') }),
];

/** The lists that a contract of its category has; a change has the first only. */
export function listsOf(contract: ContractListsRecord, isChange: boolean, showCosts: ShowCosts) {
  const { category, materialType, budgetMaterialList: materials } = contract;
  const materialColumns = category === CONTRACT_SUB || materialType === 1 ? getMeterialColumns : getFrameColumns;
  const hasWork = category === CONTRACT_SUB || category === CONTRACT_WORKER;
  return [
    category === CONTRACT_LEASE && {
      title: '租赁明细',
      rows: contract.budgetLeaseList,
      columns: LeaseItemColumns(showCosts),
    },
    category === CONTRACT_SUB && { title: '分包明细', rows: materials, columns: materialColumns({ isChange }) },
    category === CONTRACT_MATERIAL && { title: '材料明细', rows: materials, columns: materialColumns({ isChange }) },
    !isChange && hasWork && { title: '工程量清单', rows: contract.budgetWorkContentList, columns: workContentColumns },
    !isChange && { title: '保证金信息', rows: contract.performanceBondList, columns: bondColumns },
  ].flatMap((list) => (list && hasRows(list.rows) ? [list] : []));
}

export function ContractLists({ contract, isChange = false }: { contract: ContractListsRecord; isChange?: boolean }) {
  const [costs, setCosts] = useState<readonly AdditionalCost[]>();
  return (
    <>
      {listsOf(contract, isChange, setCosts).map((list) => (
        <Fragment key={list.title}>
          <TitledLines {...list} />
          {!isChange && <SectionGap />}
        </Fragment>
      ))}
      <AdditionalCostsDialog visible={!!costs} dataSource={costs} onClose={() => setCosts(undefined)} />
    </>
  );
}
