/*
 * Answers the stock endpoints from one collection that holds both stock-in and stock-out
 * documents. Writes go through `saving`, which checks a stock-out against the warehouse, books the
 * document and, where the project needs approval, holds it until the decision. Reads start from
 * `counted`, which takes the rows of documents that aren't held; stock, debts and remainders are
 * summed from those rows on each request. A later stock-in is tied to what it was chosen from by
 * its row id alone, so those ids must stay stable. The seeds run at load and call `book` directly.
 */
import type { StockDocument, StockItem, WarehouseRecord } from '~/services/Stock/stock';
import { calcTotal, sumOf } from '~/utils/amounts';
import { between, collection, containing } from '../collection';
import { daysAgo } from '../data/dates';
import { materials } from '../data/materials';
import { me, people } from '../data/people';
import { projects } from '../data/projects';
import { receivedLines } from '../data/receipts';
import { type Endpoints, page, Refusal } from '../types';
import { type NewApproval, startApproval } from '../workflow';

// The stock is never stored: it is the sum of the documents that count.

interface Booked extends StockDocument {
  id: string;
  projectId: string;
  /**
   * Kept beside `operator`, which holds the name: `records` and the operator list match people by
   * this id.
   */
  operatorId: string;
  /**
   * The booked form of `itemList`, with `count`, warehouse and unit name filled in. Sums read
   * `count` and leave `inCount` and `outCount` alone.
   */
  rows: StockItem[];
  /** Its approval hasn't passed. */
  isHeld?: boolean;
}
/**
 * What a save request carries. The approver goes to the workflow and isn't stored with the
 * document.
 */
type Body = StockDocument & Pick<NewApproval, 'approver'> & { projectId: string };
type Query = Record<string, string>;

/**
 * The direction of a document, which is also the index into `labels`; the empty first entry there
 * fills index 0. Types count from 1, so OUT with type 2 reads `labels[2][1]`, 调拨出库.
 */
const [IN, OUT] = [1, 2];
const labels = [
  [],
  ['收料单入库', '退还入库', '直接入库', '调拨入库'],
  ['领用出库', '调拨出库', '损耗出库', '退货出库'],
];
const needsApproval = (projectId: string) => projectId === 'p2';

/**
 * `book` copies the name from here into each row, so a warehouse renamed later keeps its former
 * name in documents already booked.
 */
const warehouses = collection<WarehouseRecord>(
  [
    { id: 'w1', projectId: 'p1', name: '一号仓库', contractPerson: '吴思远', contractPhone: '13805710006' },
    { id: 'w2', projectId: 'p1', name: '东门钢筋及周转材料场' },
    { id: 'w3', projectId: 'p2', name: '现场仓库', contractPerson: '林晓燕' },
  ],
  { name: '仓库', prefix: 'w' },
);
/**
 * Both directions share this collection and are told apart by `opType`, since `type` alone is
 * ambiguous: 2 is a return among stock-ins and a transfer among stock-outs.
 */
const documents = collection<Booked>([], { name: '单据', prefix: 'stock' });

/**
 * Turns a request into a stored document, adding it or changing the one with the same id. It
 * checks neither shortage nor approval; `saving` does that around it.
 */
function book(opType: number, type: number, { itemList, approver: _, ...body }: Body, operator = me) {
  const rows = (itemList ?? []).map((row) => {
    // A stock-in names one warehouse for the whole document, while the rows of a stock-out each
    // name their own.
    const stockId = opType === IN ? body.stockId : row.stockId;
    const count = Number(opType === IN ? row.inCount : row.outCount);
    return { ...row, count, stockId, stockName: warehouses.find(stockId).name, unitName: row.unitName || row.unit };
  });
  // The derived fields follow `...body`, so a client can't override them. `itemInfoList` is
  // blanked because a body may send back the list that `detail` gave out, which would then be kept
  // beside `rows`.
  const fields = {
    ...body,
    opType,
    type,
    rows,
    typeText: labels[opType][type - 1],
    stockName: [...new Set(rows.map((row) => row.stockName))].join('、'),
    operator: operator.userName,
    operatorId: operator.userId,
    materialDesc: rows.map((row) => `${row.materialName}${row.count}${row.unitName}`).join('、'),
    amount: sumOf(rows, 'amount'),
    isApproval: 0,
    itemInfoList: undefined,
  };
  // `photos: undefined` stands before the fields: photos in the body win, and a body without them
  // passes on undefined for the photos.
  return documents.get(body.id) ? documents.change(body.id, { photos: undefined, ...fields }) : documents.add(fields);
}

/** No more leaves a warehouse than is in it. An edited document may take again what it took. */
function refuseShortage({ id, itemList }: Body) {
  // A missing item list asks for nothing and passes.
  for (const row of itemList ?? []) {
    const isIt = (one: StockItem) => stockKey(one) === stockKey(row);
    // The document being edited is left out of the sum. If it took 120 of 300, 180 are left for
    // others, but its own edit may ask for up to 300.
    const inStock = countOf(counted({}).filter((line) => line.document.id !== id && isIt(line.row)));
    // Rows for the same material and warehouse are added up first: two rows of 100 against a stock
    // of 180 are refused, though each alone would fit.
    const wanted = sumOf(itemList?.filter(isIt), 'outCount');
    // Rows without a material key aren't checked.
    if (row.supplierMaterial && wanted > inStock)
      throw new Refusal(`${row.materialName}库存不足，仅剩${inStock}${row.unitName || row.unit || ''}`);
  }
}

/**
 * Makes the handler for one direction and kind of document.
 */
const saving = (opType: number, type: number) => (body: Body) => {
  if (body.id) documents.find(body.id);
  // Has to come before `book`: a refusal then leaves the documents as they were.
  if (opType === OUT) refuseShortage(body);
  const saved = book(opType, type, body);
  if (needsApproval(body.projectId)) {
    // The rows travel to the approval under a name of their own, so they are taken out of the
    // document first.
    const { rows, ...document } = saved;
    const { processId } = startApproval({
      businessType: 'STOCK',
      title: `${saved.typeText}单`,
      projectId: body.projectId,
      approver: body.approver,
      inputData: {
        stock: { ...document, [opType === IN ? 'stockInType' : 'stockOutType']: type, itemInfoVOList: rows },
      },
      summary: { 仓库: saved.stockName, 材料: saved.materialDesc },
      // Only status 1 lifts the hold. After another decision the document stays stored but still
      // doesn't count.
      onDecided: (status) => documents.change(saved.id, { isHeld: status !== 1 }),
    });
    // While held, a stock-in adds nothing to the stock and a stock-out takes nothing from it.
    documents.change(saved.id, { processId, isApproval: 1, isHeld: true });
  }
  return { id: saved.id };
};

/**
 * Builds a row from the material at that place, counting from 1. Both `inCount` and `outCount` are
 * set so that the row fits either direction, and `more` comes last so that it can replace the id.
 */
function line(number: number, count: number, more?: StockItem): StockItem {
  const { supplierMaterial, materialName, specification, unit, actualPrice: price } = materials[number - 1];
  const amount = calcTotal({ count, price }, ['count', 'price']);
  return {
    id: `line${number}`,
    supplierMaterial,
    materialName,
    specification,
    unit,
    price,
    amount,
    count,
    inCount: count,
    outCount: count,
    ...more,
  };
}

/** What has been settled was stocked or used long ago. */
const received = (projectId: string) =>
  receivedLines({ projectId })
    .filter(({ one }) => !one.isSettled)
    .map(({ one, row }): StockItem => {
      const { supplierMaterial, materialName, specification, unit } = row;
      // A receipt row without a price is valued at 0.
      const figures = { count: Number(row.receiptCount), price: Number(row.price ?? 0) };
      // `left` compares this id with the rows of receipt stock-ins, so it joins receipt, row and
      // receipt type to tell the lines apart.
      return {
        ...figures,
        id: `${one.id}-${row.id}-${row.receiptType}`,
        supplierMaterial,
        materialName,
        specification,
        unit,
        amount: calcTotal(figures, ['count', 'price']),
        date: one.signTime,
        receiptId: one.id,
        receiptName: `${one.name ?? materialName}收料单`,
        version: one.kind === 'form' ? 'V2' : 'V1',
      };
    });

/**
 * Skips the checks of `saving`, so seeds of p2 count at once although that project needs approval.
 * `saving` couldn't book a stock-out here anyway: its shortage check needs `counted`, a constant
 * that is initialised further down.
 */
const seed = (id: string, opType: number, type: number, days: number, body: Partial<Body>) =>
  book(opType, type, { id, projectId: 'p1', date: daysAgo(days), ...body }, people[5]);
/**
 * A stock-out row; `isReturn` of 1 means that the material is owed back.
 */
const from = (stockId: string, number: number, count: number, isReturn = 0) =>
  line(number, count, { id: `${stockId}-sm${number}`, stockId, isReturn });
seed('in2', IN, 3, 45, { stockId: 'w1', itemList: [line(4, 300), line(7, 40), line(1, 6)], remarks: '开工前盘存转入' });
seed('in3', IN, 3, 36, { stockId: 'w3', projectId: 'p2', itemList: [line(8, 200), line(5, 20)] });
seed('out2', OUT, 2, 9, {
  projectId: 'p2',
  receiveProject: 'p1',
  receiveProjectName: projects[0].name,
  itemList: [from('w3', 8, 60)],
});
const steel = received('p1').find(({ receiptId }) => receiptId === 'ro3');
// `inCount` replaces the receipt's own count when booked. The row keeps the receipt's row id, so
// 20 fewer remain to be distributed from it.
seed('in1', IN, 1, 2, { stockId: 'w2', itemList: [{ ...steel, inCount: 20, amount: 75900 }] });
seed('out1', OUT, 1, 1, {
  recipient: '赵大勇',
  recipientName: '架子班',
  usedPart: '二号楼外架',
  itemList: [from('w1', 4, 120, 1), from('w1', 7, 12, 1)],
});

/**
 * Each row keeps its document at hand, because the sign, the project and the date are found only
 * there.
 */
const linesOf = (chosen: Booked[]) => chosen.flatMap((document) => document.rows.map((row) => ({ document, row })));
/**
 * The one place where held documents drop out; a sum of stock should start here and not from
 * `documents`. `stockItem` asks without a project, relying on `filter` to skip undefined fields.
 */
const counted = (where: Partial<Booked>) => linesOf(documents.filter(where).filter(({ isHeld }) => !isHeld));
/** What these lines have brought in, less what they have taken out. */
const countOf = (lines: ReturnType<typeof counted>) =>
  sumOf(lines, ({ document, row }) => (document.opType === IN ? 1 : -1) * Number(row.count));
/**
 * One material in two warehouses makes two stock items. The key is also the item id that clients
 * send back to `stockItem`.
 */
const stockKey = (row: StockItem) => `${row.stockId}-${row.supplierMaterial}`;
/**
 * Drops counts, amounts and the row id, which callers set anew, but keeps the two fields that
 * `stockKey` needs.
 */
const bare = ({
  supplierMaterial,
  materialName,
  specification,
  unit,
  unitName,
  price,
  stockId,
  stockName,
}: StockItem) => ({
  supplierMaterial,
  materialName,
  specification,
  unit: unit || unitName,
  unitName,
  price,
  stockId,
  stockName,
});
/** What stock-ins of a kind have left of a row that they choose from. */
const left = (type: number, id: unknown, count: unknown) =>
  sumOf([count, ...counted({ opType: IN, type }).flatMap(({ row }) => (row.id === id ? -Number(row.count) : []))]);

/**
 * Rows handed out for use that must come back. Of 12 taken, a return of 5 leaves 7 owed; once 12
 * are back the row disappears.
 */
const owed = (projectId?: string) =>
  counted({ projectId, opType: OUT, type: 1 }).flatMap(({ document, row }) => {
    // A return stock-in has to send this id as its row id, or `left` won't subtract it.
    const id = `${document.id}:${row.id}`;
    const toReturnCount = Number(row.isReturn) ? left(2, id, row.count) : 0;
    return toReturnCount > 0 ? { ...bare(row), id, toReturnCount, recipient: document.recipient } : [];
  });

function stockOf(projectId?: string) {
  const lines = counted({ projectId });
  const debts = owed(projectId);
  // The map keeps one row for each key, the last one booked, for names and price. With the seeds,
  // material 4 in w1 has 300 in and 120 out, so 180 in stock and 120 to return. Items that have
  // run down to 0 stay listed.
  return [...new Map(lines.map(({ row }) => [stockKey(row), row]))].map(([id, one]) => ({
    ...bare(one),
    id,
    count: countOf(lines.filter(({ row }) => stockKey(row) === id)),
    toReturnCount: sumOf(
      debts.filter((row) => stockKey(row) === id),
      'toReturnCount',
    ),
  }));
}

function stockItem(id: string) {
  const item = stockOf().find((one) => one.id === id);
  if (!item) throw new Refusal('库存材料不存在或已被删除');
  return item;
}

const named = (rows: StockItem[], { materialName, stockId }: Query) =>
  rows.filter((row) => containing(materialName)(row.materialName) && (!stockId || row.stockId === stockId));
const pageOf = (rows: StockItem[], query: Query) => page(named(rows, query), query);
const records = (opType: number) => (query: Query) => {
  // The query's `operator` is a user id and its `recipientTeamId` is compared with the team's
  // name, hence the renaming.
  const { projectId, type, operator: operatorId, recipient, recipientTeamId: recipientName } = query;
  const found = documents.filter({
    opType,
    projectId,
    type,
    operatorId,
    recipient,
    recipientName,
    // A document is found when at least one of its rows passes; it is then listed whole.
    rows: (rows: StockItem[]) => named(rows, query).length,
  });
  return page(
    found.sort((a, b) => String(b.date).localeCompare(String(a.date))),
    query,
  );
};
/**
 * Stock-in and stock-out clients expect the rows under different names, so the key is a parameter.
 */
const detail =
  (rowsKey: string) =>
  ({ id }: Query) => {
    const { rows, ...document } = documents.find(id);
    return { ...document, [rowsKey]: rows };
  };
const remove = ({ id }: Query) => documents.remove(id);
/**
 * Suggestions from earlier documents, held ones included; empty values fall out in `flatMap`.
 */
const distinct = (projectId: string, field: 'recipient' | 'recipientName' | 'usedPart' | 'operatorId') => [
  ...new Set(documents.filter({ projectId }).flatMap((one) => one[field] || [])),
];

export const stock: Endpoints = {
  'POST /category/app/stock/list/v1': ({ projectId }) => ({ list: warehouses.filter({ projectId }) }),
  'POST /category/app/stock/add/v1': (body) => warehouses.add(body),
  'POST /category/app/stock/edit/v1': (body) => warehouses.change(body.id, body),
  'GET /category/app/stock/project/list/v1': () => ({
    list: projects.map(({ id, name }) => ({ projectId: id, projectName: name })),
  }),
  'POST /category/stock/isApproval/v1': ({ projectId }) => (needsApproval(projectId) ? '1' : '0'),

  'POST /category/app/stock/item/page/v1': (query) => pageOf(stockOf(query.projectId), query),
  'POST /category/app/stock/item/detail/v1': ({ id, type, recipient, operator, beginDate, endDate }) => ({
    ...stockItem(id),
    inOutList: counted({ opType: type, recipient, operatorId: operator })
      .filter(({ document, row }) => stockKey(row) === id && between(beginDate, endDate)(document.date))
      .map(({ document: { id, typeText, recipient, operator, date }, row }) => ({
        id: `${id}:${row.id}`,
        type: typeText,
        recipient,
        operator,
        date,
        count: row.count,
        unitName: row.unitName,
      })),
  }),
  'POST /category/app/stock/item/toReturn/page/v1': (query) =>
    pageOf(
      stockOf(query.projectId).filter((one) => one.toReturnCount),
      query,
    ),
  'POST /category/app/stock/item/toReturn/detail/v1': ({ id }) => ({
    ...stockItem(id),
    inOutList: owed().flatMap((row) => (stockKey(row) === id ? { ...row, count: row.toReturnCount } : [])),
  }),

  'POST /category/app/stockIn/page/v1': records(IN),
  'GET /category/app/stockIn/get/v1': detail('itemInfoVOList'),
  'POST /category/app/stockIn/remove/v1': remove,
  'GET /category/app/stockIn/operator/list/v1': ({ projectId }) => ({
    list: people.filter(({ userId }) => distinct(projectId, 'operatorId').includes(userId)),
  }),
  'POST /category/app/stockIn/item/toDistribute/list/v2': (query) =>
    pageOf(
      received(query.projectId)
        .map((row) => ({ ...row, count: left(1, row.id, row.count) }))
        .filter(({ count }) => count > 0),
      query,
    ),
  'POST /category/app/stockOut/item/toReturn/page/v1': (query) => pageOf(owed(query.projectId), query),
  'POST /category/app/stockOut/allot/item/page/v1': (query) => {
    // Transfers sent to the asking project by others. The seeded 60 from w3 show up for p1 until
    // transfer stock-ins with the same row id have used them up.
    const rows = counted({ opType: OUT, type: 2, receiveProject: query.projectId }).flatMap(({ document, row }) => {
      const id = `${document.id}:${row.id}`;
      const remainCount = left(4, id, row.count);
      return remainCount > 0 ? { ...bare(row), id, remainCount, projectId: document.projectId } : [];
    });
    // Counted by sending project over the whole of `rows`, before `pageOf` narrows them by name
    // and page.
    const project = projects.map(({ id, name }) => ({
      projectId: id,
      projectName: name,
      count: rows.filter((row) => row.projectId === id).length,
    }));
    return { ...pageOf(rows, query), project };
  },
  'POST /category/app/stockIn/receipt/add/v2': saving(IN, 1),
  'POST /category/app/stockIn/return/add/v2': saving(IN, 2),
  'POST /category/app/stockIn/direct/add/v1': saving(IN, 3),
  'POST /category/app/stockIn/allot/add/v1': saving(IN, 4),

  'POST /category/app/stockOut/page/v1': records(OUT),
  'GET /category/app/stockOut/get/v1': detail('itemInfoList'),
  'POST /category/app/stockOut/remove/v1': remove,
  'POST /category/app/stockOut/recipient/team/list/v1': ({ projectId }) => ({
    list: distinct(projectId, 'recipientName'),
  }),
  'POST /category/app/stockOut/recipient/list/v1': ({ projectId }) => ({ list: distinct(projectId, 'recipient') }),
  'POST /category/app/stockOut/recipient/add/v1': saving(OUT, 1),
  'POST /category/app/stockOut/allot/add/v1': saving(OUT, 2),
  'POST /category/app/stockOut/wastage/add/v1': saving(OUT, 3),
  'POST /category/app/stockOut/return/add/v1': saving(OUT, 4),

  'GET /category/stock/out/history/v1': ({ projectId }) => ({ usePlaceList: distinct(projectId, 'usedPart') }),
};
