/*
 * Answers the requests for receipts of delivered material, in three kinds: order, sheet and form.
 * All kinds go through the same steps: save stores a receipt and withdraw voids or deletes it, and
 * both keep the order it came from, the month's settlement and the received quantities in step.
 * Reading goes through listed for rows and shown for details, which works out afresh what is left
 * to receive. Receipts, orders and contracts are shared sample data changed in memory, so the
 * order of reading and writing inside save and withdraw matters.
 */
import type { MaterialRow } from '~/services/Material/material';
import { ApprovalStatus, type ReceiptPhoto } from '~/services/Receiving/receiving';
import { decimal, sumOf } from '~/utils/amounts';
import { between, collection, containing } from '../collection';
import { calledOrders } from '../data/calledOrders';
import { daysAgo } from '../data/dates';
import { addMaterial, categories, findMaterial, materialContracts } from '../data/materials';
import { asSecondVersion, findOrder, ordersDue, RECEIVED, WAITING } from '../data/ordersDue';
import { settleByMonth } from '../data/payments';
import { me, people } from '../data/people';
import { purchaseOrders } from '../data/purchaseOrders';
import {
  CONFIRMED,
  categoryOf,
  nextCode,
  type ReceivedLine,
  receipts,
  receivable,
  receivedLines,
  recount,
  SAVED,
  type SampleReceipt,
  VOIDED,
} from '../data/receipts';
import { type Endpoints, page, Refusal } from '../types';

type Query = Record<string, string>;
/**
 * What a form sends: any receipt field may be absent, and the lines are still plain rows until
 * storedLine has completed them.
 */
type Sent = Partial<Omit<SampleReceipt, 'itemInfoList'>> & { itemInfoList?: readonly MaterialRow[] };

/**
 * The photo type under which the order detail groups a line's plain addresses when the line has no
 * typed photos.
 */
const FREE_PHOTOS = 5;

/**
 * Undefined for a receipt entered by hand, which has no calledOrderId; callers must allow for
 * that.
 */
const orderOf = ({ calledOrderId: id }: Sent) => (id ? findOrder(id) : undefined);

/** The order editor sends photos with their types, the other forms plain addresses. */
function storedLine(row: MaterialRow): ReceivedLine {
  // A material that is not known yet is added first, so every stored line has a supplierMaterial
  // by which quantities can be matched later.
  const { supplierMaterial, materialId } = findMaterial(row) ?? addMaterial(row);
  // Both shapes end up as plain addresses in imageList, while photos keeps just the typed ones.
  // For example, 'a' and a photo with imageUrls 'b' and 'c' give the imageList a, b, c and one
  // entry in photos. The row is spread first, so the fields worked out here win over those sent.
  // An approval that has just begun is stored as already granted.
  const sent = (row.imageList ?? []) as (string | ReceiptPhoto)[];
  const photos = sent.filter((photo) => typeof photo !== 'string');
  return {
    ...row,
    id: row.id ?? materialId,
    supplierMaterial,
    materialCode: supplierMaterial,
    category: categoryOf(row),
    approvalStatus: row.approvalStatus === ApprovalStatus.BEGIN ? ApprovalStatus.SUCCEED : row.approvalStatus,
    count: row.residueCount ?? row.calledCount,
    photos: photos.length ? photos : undefined,
    imageList: sent.flatMap((photo) => (typeof photo === 'string' ? photo : (photo.imageUrls ?? photo.imageUrl ?? []))),
  };
}

/**
 * The gate before a receipt is edited or withdrawn. It throws before the caller has written
 * anything, so a refusal leaves settlement and quantities as they were.
 */
function changeable(id: unknown) {
  const one = receipts.find(id);
  if (one.isSettled) throw new Refusal('该收料单已结算，不能修改或删除');
  if (one.status === VOIDED) throw new Refusal('该收料单已作废');
  return one;
}

/** What a confirmed receipt adds to the month's settlement. What was bought piecemeal is paid by its order. */
function dueByMonth(one: SampleReceipt) {
  // Drafts and voided receipts add nothing, and neither do receipts whose order has no source or
  // has source 1.
  const order = orderOf(one);
  if (one.status !== CONFIRMED || (order && (!('source' in order) || order.source === 1))) return 0;
  // Lines that point to a purchase order of type 1 are left out; a line without such an order
  // stays in.
  const rows = one.itemInfoList.filter(({ orderId }) => purchaseOrders.get(orderId)?.type !== 1);
  // Quantity times price for each line, in decimals: 10 at 3.5 and 4 at 20 make 115.
  return sumOf(rows, ({ receiptCount, price }) => decimal(receiptCount).times(decimal(price)));
}

/**
 * The amount is a change, not a total, and may be negative. Without a project or a supplier there
 * is no month to book it on, so nothing happens.
 */
const settle = ({ projectId, supplierId }: SampleReceipt, amount: number) =>
  projectId && supplierId && settleByMonth(projectId, supplierId, amount);

/**
 * Creates a receipt when no id is sent, otherwise changes the existing one; returns the id. The
 * kind counts just on creation, so an edit leaves it as it was.
 */
function save(kind: SampleReceipt['kind'], status: number, sent: Sent) {
  if (!sent.projectId) throw new Refusal('请先选择项目');
  const earlier = sent.id ? changeable(sent.id) : undefined;
  // The old lines and the old due are read before the change is written, since both are needed
  // afterwards to work out the difference.
  const before = earlier?.itemInfoList ?? [];
  const counted = earlier ? dueByMonth(earlier) : 0;
  const order = orderOf(sent);
  // Stops a second receipt for the same order. An edit skips this test, because its own order has
  // been marked as received since the first save.
  if (!sent.id && order && Number(order.status) !== WAITING) throw new Refusal('该订单已经收料');
  const fields = { ...sent, status, itemInfoList: (sent.itemInfoList ?? []).map(storedLine) };
  const signed = { signTime: daysAgo(0), signer: me.userName, signerId: me.userId };
  // On creation the sent fields come after the signing defaults and can replace them, while kind,
  // source and receiptCode come last and cannot be set by the sender.
  const saved = sent.id
    ? receipts.change(sent.id, fields)
    : receipts.add({ ...signed, ...fields, kind, source: undefined, receiptCode: nextCode(daysAgo(0)) });
  // Tied to the receipt by id, so this has to wait until the receipt is stored. withdraw undoes
  // it.
  if (order) Object.assign(order, { status: RECEIVED, receiptOrderId: saved.id });
  // Books just the difference. A receipt that counted for 300 and is now worth 500 adds 200; a
  // draft being confirmed had counted 0 and adds its whole amount.
  settle(saved, sumOf([dueByMonth(saved), -counted]));
  // Old and new lines are both passed, so a material dropped in the edit is recounted as well as
  // one that was added.
  recount([...before, ...saved.itemInfoList]);
  return saved.id;
}

/** Its order waits again, and its materials no longer count. */
function withdraw(id: string, how: 'void' | 'delete') {
  // The receipt is held here because its lines and its order are still needed after it has been
  // removed from the collection.
  const one = changeable(id);
  // Must come before the status changes: dueByMonth gives 0 for a voided receipt, and the amount
  // would then stay in the settlement.
  settle(one, -dueByMonth(one));
  if (how === 'void') one.status = VOIDED;
  else receipts.remove(id);
  // The empty object takes the assignment when the receipt has no order.
  Object.assign(orderOf(one) ?? {}, { status: WAITING, receiptOrderId: undefined });
  recount(one.itemInfoList);
}

/**
 * Takes the lines out of the row and puts counts and joined names in their place. Several fields
 * repeat one value under another name, such as id as receiptOrderId and receiptCode as code.
 */
function listed({ itemInfoList: lines, ...one }: SampleReceipt) {
  const names = lines.map(({ materialName }) => materialName).join('、');
  // No order means received by hand, an order with source 2 is a call for material, and any other
  // order counts as a small purchase.
  const order = orderOf(one);
  return {
    ...one,
    receiptOrderId: one.id,
    code: one.receiptCode,
    receiptStatus: one.status,
    typeSource: !order ? '手动收料' : 'source' in order && order.source === 2 ? '叫料单' : '零星采购',
    itemTypeNumber: lines.length,
    itemNumber: sumOf(lines, 'receiptCount'),
    imageNumber: sumOf([one, ...lines], ({ imageList }) => imageList?.length),
    itemAbstract: names,
    materialNameJoin: names,
  };
}

/**
 * Compares the times as text, which is right as long as they are written year first. The given
 * array itself is reordered.
 */
const newestFirst = (rows: SampleReceipt[]) =>
  rows.sort((a, b) => String(b.signTime).localeCompare(String(a.signTime)));

/**
 * Called with a kind while the route table is built, and returns the handler for that kind.
 * Callers name the status filter either status or receiptStatus; the first one wins when both are
 * sent.
 */
const records = (kind: SampleReceipt['kind']) => (query: Query) => {
  const { projectId, supplierId, signerId, signTimeStart, signTimeEnd } = query;
  const status = query.status ?? query.receiptStatus;
  const signTime = between(signTimeStart, signTimeEnd);
  const found = receipts.filter({ kind, projectId, status, supplierId, signerId, signTime });
  return page(newestFirst(found).map(listed), query);
};

/**
 * The remaining quantity is put on each line before lineAs runs, so lineAs can still replace it.
 * The order detail does so: it prefers the count stored on saving over the present remainder.
 */
function shown(id: string, lineAs: (row: ReceivedLine) => MaterialRow = (row) => row) {
  const one = receipts.find(id);
  const lines = one.itemInfoList
    .map((row) => ({ ...row, receiptOrderId: id, residueCount: leftToReceive(one, row) }))
    .map(lineAs);
  return { ...listed(one), receiptItemInfoList: lines };
}

/**
 * An unknown material, or one without a contract quantity, gives 0, and an overdrawn contract
 * gives 0 instead of a negative number.
 */
const leftOnContract = (row: MaterialRow) => Math.max(Number(findMaterial(row)?.remainingContractCount) || 0, 0);

/** What is left of a contract or of the small purchases is told as it stands now. */
function leftToReceive({ projectId, supplierId, calledOrderId }: SampleReceipt, row: ReceivedLine) {
  // Contract lines, of type 2, are looked up on the contract.
  if (row.receiptType === 2) return leftOnContract(row);
  // Only type 3 lines without a called order go on to the lookup below, which needs both project
  // and supplier. The others keep the remainder stored with them.
  if (row.receiptType !== 3 || calledOrderId || !projectId || !supplierId) return row.residueCount;
  // The type has to match as well as the material, because owedBy can list one material twice,
  // once by contract and once by purchase.
  const isIt = (due: MaterialRow) => due.receiptType === 3 && due.supplierMaterial === row.supplierMaterial;
  return owedBy({ projectId, supplierId }).find(isIt)?.residueCount ?? 0;
}

/**
 * For a repeated key the last row wins but stands where the first one stood: rows 1, 2, 3 with
 * keys a, b, a give 3, 2.
 */
const distinct = <Row>(rows: Row[], key: (row: Row) => unknown) => [
  ...new Map(rows.map((row) => [key(row), row])).values(),
];

/** What a supplier still owes by its contracts and by open piecemeal purchases. */
function owedBy({ projectId, supplierId }: Query) {
  // Contracts are matched by supplier alone, whereas purchases and receipts are matched by project
  // too.
  const agreed = materialContracts.flatMap((one) => (one.supplierId === supplierId ? one.items : []));
  const bought = calledOrders.filter({ projectId, supplierId, status: WAITING }).flatMap((one) => one.itemsList ?? []);
  // Only lines received against small purchases are set against them; contract lines are reckoned
  // through leftOnContract.
  const taken = receivedLines({ projectId, supplierId }).flatMap(({ row }) => (row.receiptType === 3 ? [row] : []));
  // Adds up one field over the rows that share the material of the given row.
  const total = (rows: MaterialRow[], like: MaterialRow, field: string) =>
    sumOf(rows, (row) => (row.supplierMaterial === like.supplierMaterial ? row[field] : 0));
  // Uses the known material's details where there are any, but the price of the row itself. More
  // received than ordered shows as 0.
  const line = (row: MaterialRow, receiptType: number, residueCount: number) => ({
    ...receivable(findMaterial(row) ?? row),
    price: row.price,
    receiptType,
    residueCount: Math.max(residueCount, 0),
  });
  // Each contract item gets its own line, while purchases are merged by material. Calls for 30 and
  // 20 of one material with 15 received leave one line of 35.
  return [
    ...agreed.map((row) => line(row, 2, leftOnContract(row))),
    ...distinct(bought, (row) => row.supplierMaterial).map((row) =>
      line(row, 3, sumOf([total(bought, row, 'calledCount'), -total(taken, row, 'receiptCount')])),
    ),
  ];
}

function waitingOrders({ projectId, supplierId, source, name, ...paging }: Query) {
  // Built anew on each request, so an order received a moment ago is judged by its present state.
  const rows = collection(ordersDue().map(asSecondVersion)).filter({
    projectId,
    supplierId,
    source,
    callOrderName: containing(name),
  });
  // Counted over all matching rows before paging, so a date's count includes the orders on other
  // pages.
  const groupDate = distinct(rows, (row) => row.date).map(({ date }) => ({
    date,
    count: rows.filter((row) => row.date === date).length,
  }));
  return { ...page(rows, paging), groupDate };
}

/**
 * Goes through changeable, so lines of settled or voided receipts cannot be touched. The row is
 * undefined when the receipt has no such line; callers must expect that.
 */
function lineIn({ receiptId, materialId }: Query) {
  const one = changeable(receiptId);
  return { one, row: one.itemInfoList.find(({ id }) => id === materialId) };
}

/**
 * The numbers are positions counted from 1, so 5 picks categories[4]. The summary tree spreads the
 * children of its last group, which puts 4 and 8 at the top level beside the named groups.
 */
const group = (id: string, title: string, numbers: number[]) => ({
  id,
  title,
  child: numbers.map((number) => ({ id: categories[number - 1].id, title: categories[number - 1].name })),
});

/** The school asks for more: overview photos, photos of each material, and approval of what exceeds its due by a tenth. */
const settingOf = (projectId: string) => ({
  needTotalImage: projectId === 'p2',
  needReceiptImage: true,
  needApprove: true,
  receiptImageSettingList: projectId === 'p2' ? [1, 4] : [],
  approveSettingList: [
    { startScope: 0, endScope: 10 },
    { startScope: 10, endScope: 50, approveId: 'flow-over-receipt' },
  ],
});

/**
 * The routes differ mainly in the kind and status they hand to save. Creating a form discards any
 * id sent, so it cannot overwrite a receipt; updating one takes receiptOrderId as the id, since
 * that is the name under which the form knows its receipt.
 */
export const receiving: Endpoints = {
  'GET /category/procurement/setting/detail': ({ projectId }) => settingOf(projectId),
  'GET /category/procurement/approval/setting/isExist': ({ projectId }) => projectId === 'p1',
  'POST /contract/material/summary/tree/v1': () => [
    group('civil', '土建材料', [1, 2, 3, 5]),
    group('services', '安装材料', [6, 7]),
    ...group('', '', [4, 8]).child,
  ],
  'POST /category/procurement/waiting/receipt/items': owedBy,
  'POST /category/procurement/receipt/history/supplier/item/list': ({ projectId, supplierId }) =>
    distinct(receivedLines({ projectId, supplierId }), ({ row }) => row.supplierMaterial).map(({ row }) => ({
      ...receivable(findMaterial(row) ?? row),
      receiptType: 1,
    })),

  // Receiving orders and their drafts.
  'POST /category/procurement/receipt/list': records('order'),
  'GET /category/procurement/receipt/detail': ({ id }) =>
    shown(id, (row) => ({
      ...row,
      residueCount: row.count ?? row.residueCount,
      imageList: row.photos ?? [{ receiptImageType: FREE_PHOTOS, imageUrls: row.imageList }],
    })),
  'POST /category/procurement/receipt/save': (sent) => save('order', SAVED, sent),
  'POST /category/procurement/receipt/supplement/update': (sent) => save('order', SAVED, sent),
  'POST /category/procurement/receipt/v2/create': (sent) => save('order', SAVED, sent),
  'POST /category/procurement/receipt/commit': (sent) => save('order', CONFIRMED, sent),
  'POST /category/procurement/receipt/delete/item': (sent) => {
    const { one, row } = lineIn(sent);
    one.itemInfoList = one.itemInfoList.filter((other) => other !== row);
  },
  // The approver agrees at once; the order shows it when it is opened again.
  'POST /category/procurement/receipt/approval/item': (sent) => {
    const { row } = lineIn(sent);
    if (!row) throw new Refusal('该材料不在收料单中');
    // Changes the stored line itself, so the next detail request shows it.
    row.approvalStatus = ApprovalStatus.SUCCEED;
  },
  'GET /category/procurement/receipt/v2/delete/order': ({ id }) => withdraw(id, 'delete'),
  'GET /category/procurement/waiting/receipt/exist/receipt/relation': ({ receiptId }) => {
    const { isSettled, status } = receipts.find(receiptId);
    // The answer is true as long as the receipt is neither settled nor voided, the same two
    // conditions that changeable checks.
    return !isSettled && status !== VOIDED;
  },

  // Sheets.
  'POST /category/procurement/receipt/v4/list': records('sheet'),
  'GET /category/procurement/receipt/v4/detail': ({ id }) => shown(id),
  'POST /category/procurement/receipt/v4/confirm': (sent) => save('sheet', Number(sent.status), sent),
  'POST /category/procurement/receipt/v4/register': (sent) => save('sheet', SAVED, sent),
  'POST /category/procurement/receipt/v4/invalid': ({ id }) => withdraw(id, 'void'),
  'GET /contract/reconciliation/isSettlement/v1': ({ receiptOrderId }) =>
    Boolean(receipts.find(receiptOrderId).isSettled),

  // The newest form.
  'POST /category/procurement/calledV2/waitReceiptPage': waitingOrders,
  'POST /category/procurement/receipt/v5/page': records('form'),
  'POST /category/procurement/receipt/v5/create': (sent) => save('form', CONFIRMED, { ...sent, id: undefined }),
  'POST /category/procurement/receipt/v5/update': (sent) =>
    save('form', CONFIRMED, { ...sent, id: receipts.find(sent.receiptOrderId).id }),
  'GET /category/procurement/receipt/v5/delete': ({ receiptOrderId }) => withdraw(receiptOrderId, 'delete'),
  'GET /category/procurement/receipt/v5/detail': ({ receiptOrderId }) => {
    // This form expects the lines as itemInfoList, a name that is free because listed has taken
    // the stored lines out.
    const { receiptItemInfoList: itemInfoList, ...one } = shown(receiptOrderId);
    const shareUrl = `https://h5.vorrim.example/receipt.html?id=${one.id}`;
    return { ...one, itemInfoList, shareUrl, canEdit: !one.isSettled, canDelete: !one.isSettled };
  },

  // What has been received.
  'GET /category/procurement/receipt/v2/signer/list': ({ projectId }) =>
    distinct(receipts.filter({ projectId }), (one) => one.signerId).map(({ signerId, signer }) => ({
      signerId,
      signer,
    })),
  'GET /category/procurement/receipt/received/supplier': ({ projectId }) =>
    distinct(receipts.filter({ projectId, status: CONFIRMED }), (one) => one.supplierId).map(
      ({ supplierId, supplierName }) => ({ supplierId, supplierName }),
    ),
  /** `id` is that of a row of the material board: the material's, with the delivery after a dash. */
  'POST /category/procurement/receipt/v2/material/statistical/detail': (query: Query) => {
    const { id, projectId, supplierName, signerId, signTimeStart, signTimeEnd } = query;
    // An id such as 'm3-2' stands for material 'm3'; one without a dash is used whole.
    const [material] = String(id).split('-');
    return receivedLines({ projectId, supplierName, signerId })
      .filter(({ one, row }) => row.supplierMaterial === material && between(signTimeStart, signTimeEnd)(one.signTime))
      .map(({ one: { id, supplierName, signTime }, row: { receiptCount, unit } }) => ({
        id,
        supplierName,
        signTime,
        receiptCount,
        unit,
      }))
      .sort((a, b) => String(b.signTime).localeCompare(String(a.signTime)));
  },
  'GET /category/procurement/receipt/v2/item/approval/list': ({ id, receiptOrderId }) => {
    // Lines yield a record just when the receipt as a whole has an approval status. The record is
    // put together from the receipt: its signing time serves as the approval date and the received
    // quantity as the approved one.
    const one = receipts.find(receiptOrderId);
    return one.itemInfoList
      .filter((row) => one.approvalStatus && row.id === id)
      .map((row) => ({
        id: `${one.id}-${row.id}`,
        approvalDate: one.signTime,
        approvalUserName: people[1].userName,
        approvalCount: row.receiptCount,
        remark: '数量与送货单一致',
      }));
  },
};
