import type { MaterialRow } from '~/services/Material/material';
import { collection, containing } from '../collection';
import { factsOf } from '../data/applications';
import { daysAgo, now, timeAgo } from '../data/dates';
import { addMaterial, catalogue } from '../data/materials';
import { purchaseOrders, purchasePlans } from '../data/purchaseOrders';
import { answer, keyOf, materialSuppliers, pricedRows, quotes, saveQuote, sideBySide, totalOf } from '../data/quotes';
import { suppliers } from '../data/suppliers';
import { addSupplier } from '../Procurement/supplier';
import { type Endpoints, page, Refusal } from '../types';

interface SampleSheet {
  id: string;
  projectId: string;
  name: string;
  status: number;
  arrivalDate: string;
  gmtCreate: string;
  infoList: MaterialRow[];
  needRemarks?: string;
  purchasePlanId?: string;
}

const needed = (material: number, consumption: number, more?: MaterialRow) => ({
  ...factsOf(material),
  consumption,
  needDate: daysAgo(-7),
  ...more,
});

const sheet = (id: string, name: string, status: number, days: number, infoList: MaterialRow[]): SampleSheet => ({
  id,
  projectId: 'p1',
  name,
  status,
  arrivalDate: daysAgo(days - 9),
  gmtCreate: timeAgo(days),
  infoList,
});

const pipework = catalogue.slice(8, 108).map(({ supplierMaterial, materialName, specification, unit }, at) => ({
  ...{ supplierMaterial, materialName, specification, unit },
  consumption: 5 + (at % 12) * 5,
}));

export const enquirySheets = collection<SampleSheet>(
  [
    { ...sheet('enquiry2', '排水管材', 0, 0, [needed(8, 240), needed(7, 60)]), needRemarks: '报价含运费，货到付款' },
    sheet('enquiry1', '三号楼砌体', 1, 2, [
      needed(3, 4000),
      needed(5, 20, { needRemarks: '袋装' }),
      needed(6, 60),
      needed(4, 300),
    ]),
    sheet('enquiry3', '地下室底板钢筋', 1, 3, [needed(1, 18)]),
    sheet('enquiry5', '二标段年度辅材集中采购', 1, 5, pipework),
    sheet('enquiry4', '主体混凝土', 2, 18, [needed(2, 2600)]),
  ],
  { name: '询价单', prefix: 'enquiry' },
);

const dealers = ['萧山宏达', '临平金桥', '富阳永盛', '绍兴华联', '嘉兴中冠', '湖州南浔'].map((name, at) => ({
  supplierName: `${name}建材有限公司`,
  contacts: '王经理',
  phone: `1390571010${at}`,
}));
answer('enquiry1', enquirySheets.find('enquiry1').infoList, materialSuppliers, timeAgo(1));
answer('enquiry5', pipework, [...materialSuppliers, ...dealers], timeAgo(2));
for (const [at, quote] of answer('enquiry4', [needed(2, 2600)], undefined, timeAgo(16)).entries()) {
  quote.lines.sm2 = { quotePrice: [470, 458.5, 462][at] };
}
const concreteOrder = purchaseOrders.change('order5', { inquiryId: 'enquiry4' });
concreteOrder.infoList[0].quoteId = 'enquiry4-quote2';

const ordersOf = (inquiryId: string) => purchaseOrders.filter({ inquiryId });

/** The order that has taken a material of the sheet, with its line. */
const boughtIn = (id: string, material: MaterialRow) =>
  ordersOf(id).flatMap((order) =>
    order.infoList.filter((line) => keyOf(line) === keyOf(material)).map((line) => ({ order, line })),
  )[0];

/** A sheet completes itself once all its materials are in approved orders. */
const statusOf = ({ id, status, infoList }: SampleSheet) =>
  status === 1 && infoList.every((row) => boughtIn(id, row)?.order.status >= 3) ? 2 : status;

function sheetOf(stored: SampleSheet) {
  const { id, infoList, purchasePlanId } = stored;
  const status = statusOf(stored);
  const { supplierId, supplierName, contactName, contactPhone } = (status === 2 && ordersOf(id)[0]) || {};
  return {
    ...stored,
    ...{ status, supplierId, supplierName, contactName, contactPhone },
    infoList: infoList.map((row) => {
      const { price, totalPrice } = (status === 2 && boughtIn(id, row)?.line) || {};
      return { ...row, name: row.materialName, price, totalPrice, isAppoint: boughtIn(id, row) ? 1 : 0 };
    }),
    purchasePlanName: purchasePlans.get(purchasePlanId)?.subjectName,
    materialCount: infoList.length,
    quoteAmount: quotes.filter({ purchaseOrderId: id }).length,
    purchaseCount: ordersOf(id).length,
  };
}

const found = ({ projectId, name, status }: { projectId?: string; name?: string; status?: number }) =>
  enquirySheets
    .filter({ projectId })
    .filter((row) => status === undefined || statusOf(row) === status)
    .filter((row) => [row.name, ...row.infoList.map(({ materialName }) => materialName)].some(containing(name)));

function openSheet(id: string) {
  const stored = enquirySheets.find(id);
  if (statusOf(stored) === 2) throw new Refusal('该询价单已完成');
  return stored;
}

/** While a sheet asks for the materials of a plan, they wait there no longer. */
function holdInPlan({ id, purchasePlanId }: SampleSheet, held: readonly MaterialRow[]) {
  for (const line of purchasePlans.rows.flatMap((plan) => plan.infoList)) {
    if (line.inquiryId === id) line.inquiryId = undefined;
  }
  for (const line of purchasePlans.get(purchasePlanId)?.infoList ?? []) {
    if (held.some((row) => keyOf(row) === keyOf(line))) line.inquiryId = id;
  }
}

const appointments = collection([{ id: 'appoint1', quoteId: 'enquiry1-quote1', itemIds: ['sm3', 'sm5'] }], {
  name: '指定的报价',
  prefix: 'appoint',
});

function appointedOrder(appointId: string) {
  const { quoteId, itemIds } = appointments.find(appointId);
  const quote = quotes.find(quoteId);
  const { id: inquiryId, infoList, ...from } = sheetOf(enquirySheets.find(quote.purchaseOrderId));
  const { supplierName, contactName, contactPhone, invoiceType, invoiceTaxRate, otherFees } = quote;
  const { name, projectId, arrivalDate, purchasePlanId, purchasePlanName } = from;
  // An order names no enquiry; its lines do.
  const lines = pricedRows(quote, infoList)
    .filter((row) => itemIds.includes(keyOf(row)))
    .map((row) => ({ ...row, price: row.quotePrice as number, remarks: row.needRemarks, inquiryId, quoteId }));
  const supplierId =
    suppliers.find((one) => one.supplierName === supplierName)?.supplierId ??
    addSupplier({ name: supplierName, contactUser: contactName, contactPhone, projectId });
  return {
    ...{ name, projectId, arrivalDate, purchasePlanId, purchasePlanName },
    ...{ supplierId, supplierName, contactName, contactPhone, invoiceType, invoiceTaxRate, otherFees },
    infoList: lines,
    totalPrice: totalOf(lines, otherFees),
  };
}

export const enquirySheet: Endpoints = {
  'POST /contract/app/inquirySheet/v1/page': (query) =>
    page(
      found(query)
        .sort((a, b) =>
          query.ascs ? a.arrivalDate.localeCompare(b.arrivalDate) : b.gmtCreate.localeCompare(a.gmtCreate),
        )
        .map((row) => ({ ...sheetOf(row), infoList: undefined })),
      query,
    ),
  'POST /contract/inquirySheet/v1/count': (query) => {
    const [toCount, inCount, completeCount] = [0, 1, 2].map((status) => found({ ...query, status }).length);
    return { toCount, inCount, completeCount };
  },
  'GET /contract/app/inquirySheet/v1/get': ({ id }) => sheetOf(enquirySheets.find(id)),
  'GET /contract/app/inquirySheet/v1/getDefault': () => ({ arrivalDate: daysAgo(-7) }),
  'POST /contract/app/inquirySheet/v1/add': ({ id, projectId, name, arrivalDate, needRemarks, ...sent }) => {
    const infoList = sent.infoList.map((row: MaterialRow) => ({
      ...row,
      supplierMaterial: row.supplierMaterial ?? addMaterial(row).supplierMaterial,
    }));
    const fields = { projectId, name, arrivalDate, needRemarks, infoList, purchasePlanId: sent.purchasePlanId };
    const saved = id
      ? enquirySheets.change(openSheet(id).id, fields)
      : enquirySheets.add({ ...fields, status: 0, gmtCreate: now() });
    holdInPlan(saved, infoList);
    return sheetOf(saved);
  },
  'POST /contract/app/inquirySheet/v1/share': ({ id }) => {
    const stored = openSheet(id);
    stored.status = 1;
    if (!quotes.filter({ purchaseOrderId: id }).length) answer(id, stored.infoList);
    return `share-${id}`;
  },
  'POST /contract/app/inquirySheet/v1/remove': ({ id }) => {
    holdInPlan(openSheet(id), []);
    enquirySheets.remove(id);
    return true;
  },
  'POST /contract/app/inquirySheet/v1/complete': ({ id }) => enquirySheets.change(id, { status: 2 }).id,

  'POST /contract/app/supplierQuote/v4/compare': ({ id, isAppointDisplay }) => {
    const { name, status, infoList } = sheetOf(enquirySheets.find(id));
    const { rows, supplierList } = sideBySide(id, infoList, (row) => boughtIn(id, row)?.line.quoteId as string);
    const shown = rows.filter(({ isAppoint }) => isAppointDisplay !== 0 || !isAppoint);
    return { name, status, supplierList, infoList: shown.map((row) => ({ ...row, status: row.isAppoint })) };
  },
  'GET /contract/app/supplierQuote/v4/get': ({ id }) => {
    const { lines: _, ...quote } = quotes.find(id);
    const { infoList, arrivalDate, needRemarks } = sheetOf(enquirySheets.find(quote.purchaseOrderId));
    const rows = pricedRows(quotes.find(id), infoList);
    return { ...quote, arrivalDate, needRemarks, infoList: rows, totalPrice: totalOf(rows, quote.otherFees) };
  },
  'POST /contract/app/supplierQuote/v4/add': (sent) => {
    openSheet(sent.purchaseOrderId);
    return saveQuote(sent, sent.infoList);
  },
  'GET /contract/app/supplierQuote/v4/purchase/list': ({ id }) =>
    ordersOf(id).map(({ infoList, ...order }) => ({ ...order, countSize: infoList.length })),
  'POST /contract/app/supplierQuote/v4/appoint': ({ id, itemIds }) => {
    openSheet(quotes.find(id).purchaseOrderId);
    return appointments.add({ quoteId: id, itemIds }).id;
  },
  'GET /contract/app/supplierQuote/v4/appoint/get': ({ id }) => appointedOrder(id),
};
