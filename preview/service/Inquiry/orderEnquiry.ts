import type { QuoteMaterialRow } from '~/services/Inquiry/enquirySheet';
import type { MaterialRow } from '~/services/Material/material';
import { collection } from '../collection';
import { company } from '../data/company';
import { now, timeAgo } from '../data/dates';
import { me } from '../data/people';
import { projects } from '../data/projects';
import { purchasePlans } from '../data/purchaseOrders';
import { answer, keyOf, materialSuppliers, pricedRows, quotes, saveQuote, sideBySide, totalOf } from '../data/quotes';
import { type Endpoints, Refusal } from '../types';
import { approvals, type NewApproval, startApproval } from '../workflow';

// The purchase orders that are put out for quotes are the records that procurement calls plans.

/** The materials that one quote has won. */
interface SamplePricing {
  id: string;
  purchaseOrderId: string;
  quoteId: string;
  materials: string[];
  status: number;
  processId?: string;
}

export const pricingSheets = collection<SamplePricing>([], { name: '定价单', prefix: 'pricing' });

/** When each order was shared, the latest first. */
const shares: Record<string, string[]> = {
  plan2: [timeAgo(1, '15:20:00'), timeAgo(2, '09:05:00')],
  plan4: [timeAgo(8)],
  plan5: [timeAgo(29)],
};

const isFixed = (sheet?: SamplePricing) => sheet?.status === 1 || sheet?.status === 3;
const sheetsOf = (purchaseOrderId: string) => pricingSheets.filter({ purchaseOrderId }).reverse();
const sheetWith = (orderId: string, row: MaterialRow) =>
  sheetsOf(orderId).find(({ materials }) => materials.includes(keyOf(row)));

const materialsOf = (orderId: string): MaterialRow[] => {
  const { infoList, arrivalDate } = purchasePlans.find(orderId);
  return infoList.map((row) => ({
    needDate: arrivalDate,
    ...row,
    name: row.materialName,
    status: sheetWith(orderId, row)?.status,
  }));
};

/** What needs attention comes first; approved only once every material is. */
function auditStatusOf(orderId: string) {
  const statuses = materialsOf(orderId).map(({ status }) => status);
  if (statuses.every((status) => status === 3)) return 3;
  return [1, 2].find((status) => statuses.includes(status)) ?? (sheetsOf(orderId).length ? 4 : 0);
}

function pricingOf({ quoteId, materials, ...sheet }: SamplePricing) {
  const quote = quotes.find(quoteId);
  const { supplierName, contactName, contactPhone, remarks } = quote;
  const itemList = pricedRows(quote, materialsOf(sheet.purchaseOrderId)).filter((row) =>
    materials.includes(keyOf(row)),
  );
  const supplierItemIds = itemList.map(({ id }) => id).join();
  return { ...sheet, supplierName, contactName, contactPhone, remarks, itemList, supplierItemIds };
}

function askFor(sheet: SamplePricing, more: Partial<NewApproval>) {
  const { projectId, subjectName } = purchasePlans.find(sheet.purchaseOrderId);
  const fixedApply = pricingOf(sheet);
  sheet.processId = startApproval({
    businessType: 'QUOTE_FIXED',
    title: '材料定价单',
    projectId,
    inputData: { fixedApply },
    summary: { 单据名称: subjectName, 供应商: fixedApply.supplierName, 总价: totalOf(fixedApply.itemList) },
    onDecided: (decision) => Object.assign(sheet, { status: { 1: 3, 2: 2, 3: 4 }[decision] }),
    ...more,
  }).processId;
}

for (const id of Object.keys(shares)) {
  answer(id, purchasePlans.find(id).infoList, materialSuppliers.slice(0, 3), shares[id][0]);
}
for (const [purchaseOrderId, supplier, material, status, daysAgo] of [
  ['plan4', 1, 'sm1', 1, 6],
  ['plan4', 3, 'sm2', 2, 6],
  ['plan5', 1, 'sm5', 3, 28],
  ['plan5', 3, 'sm6', 3, 28],
] as const) {
  const id = `pricing-${material}`;
  const quoteId = `${purchaseOrderId}-quote${supplier}`;
  const sheet = pricingSheets.add({ id, purchaseOrderId, quoteId, materials: [material], status });
  askFor(sheet, { processId: `wf-${id}`, daysAgo, state: (['running', 'rejected', 'approved'] as const)[status - 1] });
}

// Two paths answer about plans as well; procurement's endpoints hand these questions on.

export const blankQuoteOf = (id: string) => ({ id, infoList: materialsOf(id) });

export const shareInfoOf = (id: string) => ({
  shareList: (shares[id] ?? []).map((shareTime) => ({ shareTime })),
  quoteAuditStatus: auditStatusOf(id),
});

export const orderEnquiry: Endpoints = {
  'POST /contract/material/machine/share/dateList/v1': ({ projectId }) =>
    purchasePlans.filter({ projectId, status: [1, 3, 7] }).map(({ id, subjectName, gmtCreate, infoList }) => ({
      id,
      subjectName,
      confirmDate: gmtCreate.slice(0, 10),
      isSporadic: id === 'plan5' ? 1 : 0,
      countSize: infoList.length,
      isShare: shares[id] ? 1 : 0,
      quoteAmount: quotes.filter({ purchaseOrderId: id }).length,
      quoteAuditStatus: auditStatusOf(id),
    })),
  'POST /contract/material/machine/procure/list/v1': ({ shareId }) => materialsOf(shareId),
  'GET /contract/material/machine/share/v1': ({ id }) => {
    if (!shares[id]) answer(id, materialsOf(id));
    shares[id] = [now(), ...(shares[id] ?? [])];
    return true;
  },

  'POST /contract/app/quote/itemList/v1': ({ purchaseOrderId: id }) => {
    const takenFrom = (row: MaterialRow) => sheetWith(id, row)?.quoteId;
    const { rows, supplierList } = sideBySide(id, materialsOf(id), takenFrom, { hasFees: false });
    return {
      itemList: rows,
      supplierList: supplierList.map(({ id, supplierName, source, totalPrice }) => ({
        id,
        supplierName,
        source,
        totalPrice,
      })),
    };
  },
  'GET /contract/app/quote/get/v1': ({ id }) => {
    const quote = quotes.find(id);
    const { supplierName, contactName, contactPhone, remarks } = quote;
    const itemList = pricedRows(quote, materialsOf(quote.purchaseOrderId));
    return { supplierName, contactName, contactPhone, remarks, itemList };
  },
  'POST /contract/app/quote/add/v1': (sent) => saveQuote(sent, sent.itemList),
  'POST /contract/app/quote/confirmAppoint/v1': ({ purchaseOrderId, itemList }) => {
    for (const row of itemList as QuoteMaterialRow[]) {
      const before = sheetWith(purchaseOrderId, row);
      const quoteId = row.quoteList?.find((line) => line?.isAppoint)?.id?.split(':')[0];
      if (isFixed(before) || before?.quoteId === quoteId) continue;
      if (before) before.materials = before.materials.filter((key) => key !== keyOf(row));
      if (before && !before.materials.length) pricingSheets.remove(before.id);
      if (!quoteId) continue;
      const sheet =
        sheetsOf(purchaseOrderId).find((one) => one.quoteId === quoteId && !isFixed(one)) ??
        pricingSheets.add({ purchaseOrderId, quoteId, materials: [], status: 0 });
      sheet.materials.push(keyOf(row));
    }
    return true;
  },

  'POST /contract/app/quote/fixed/get/v1': ({ purchaseOrderId }) => sheetsOf(purchaseOrderId).map(pricingOf),
  'POST /contract/app/quote/startApproval/v1': ({ id, approver }) => {
    const sheet = pricingSheets.find(id);
    if (isFixed(sheet)) throw new Refusal('该定价单已发起审批');
    askFor(Object.assign(sheet, { status: 1 }), { approver });
    return sheet.processId;
  },
  'POST /contract/app/quote/fixed/remove/v1': ({ ids }) => {
    const [sheet] = pricingSheets.filter((one) => pricingOf(one).supplierItemIds === ids.join());
    if (isFixed(sheet)) throw new Refusal('该定价单已发起审批，不能删除');
    pricingSheets.remove(sheet?.id);
    return true;
  },
  'POST /contract/app/quote/fixed/supplier/list/v1': ({ projectId }) =>
    pricingSheets.filter({ status: 3 }).flatMap((sheet) => {
      const { subjectName, ...order } = purchasePlans.find(sheet.purchaseOrderId);
      if (order.projectId !== projectId) return [];
      const { processId, supplierName } = pricingOf(sheet);
      const approvalTime = approvals.find(processId).time;
      return { processId, subjectName, supplierName, approvalTime, fixedName: `${subjectName}材料定价单` };
    }),
  'POST /contract/app/quote/fixed/process/get/v1': ({ processId }) => {
    const sheet = pricingSheets.find(pricingSheets.filter({ processId })[0]?.id);
    const project = projects.find(({ id }) => id === purchasePlans.find(sheet.purchaseOrderId).projectId);
    const purchaseInfo = {
      purchaseCompany: company.name,
      purchaseContactName: me.userName,
      purchaseContactPhone: me.phone,
      projectName: project?.name,
      deliveryAddress: project?.address,
    };
    return { ...pricingOf(sheet), purchaseInfo };
  },
};
