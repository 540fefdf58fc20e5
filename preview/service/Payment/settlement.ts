import { decimal } from '~/utils/amounts';
import { between, containing } from '../collection';
import { earlierSettlements } from '../data/approvalRecords';
import { contracts } from '../data/contracts';
import { file } from '../data/files';
import { type SampleSettlement, settlements } from '../data/payments';
import type { Endpoints } from '../types';

const subjectNames: Record<number, string> = { 1: '材料费', 2: '人工费', 3: '机械费', 4: '专业分包', 5: '临时设施' };

function sheetOf(sheet: SampleSettlement) {
  const { name, type, settlementAmount, payableAmount, remark } = sheet;
  const contract = contracts.get(sheet.contractId);
  const freight = type === 3 ? 2000 : 0;
  const less = (amount: number) => decimal(amount).minus(freight).toNumber();
  const costs = [
    {
      subjectName: subjectNames[type],
      reconciliationAmount: less(settlementAmount),
      payableAmount: less(payableAmount),
    },
    ...(freight ? [{ subjectName: '进出场费', reconciliationAmount: freight, payableAmount: freight }] : []),
  ];
  const line = { settlementAmount, payableAmount, remark, costCategory: costs.length, costCategoryInfo: costs };
  return {
    ...sheet,
    hasContract: contract ? 1 : 0,
    multiContract: contract ? [{ ...line, contractName: contract.contractName }] : [],
    items: costs.map(({ subjectName, reconciliationAmount: price }, index) => ({
      name: index ? subjectName : name,
      quantity: 1,
      price,
      totalPrice: price,
    })),
    settlementFile: contract ? [file(`${name}结算单.pdf`), file('对账单.jpg')] : [],
  };
}

export const settlement: Endpoints = {
  'POST /contract/settlement/page/v1': ({
    projectId,
    keyword,
    type,
    settlementPerson,
    startDate,
    endDate,
    ...paging
  }) =>
    settlements.page(paging, {
      projectId,
      type,
      settlementPerson,
      supplierName: containing(keyword),
      settlementDay: between(startDate, endDate),
    }),
  'POST /contract/settlement/settlementPersonList/v1': ({ projectId }) =>
    [...new Set(settlements.filter({ projectId }).map((one) => one.settlementPerson))].map((settlementPerson) => ({
      settlementPerson,
    })),
  'POST /contract/settlement/get/v1': ({ id }) => sheetOf(settlements.find(id)),
  'POST /contract/settlementContract/list/v1': ({ settlementIds }) =>
    earlierSettlements.filter(({ id }) => settlementIds?.includes(id)),
};
