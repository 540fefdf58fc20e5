/*
 * Serves the endpoints that follow approved application lines from waiting to bought or cancelled.
 * Nothing is stored about a line's state as such: it is worked out from the takings and aborts
 * held on the line. The lists, totals and cancellations start from the same approved lines,
 * narrowed by project and material, except that cancelPurchase picks lines by id. Cancelling adds
 * an abort for the quantity still waiting, so later queries see the line as dealt with.
 */
import { sumOf } from '~/utils/amounts';
import { between, containing } from '../collection';
import {
  type AppliedLine,
  abortedOf,
  applications,
  appliedLines,
  approvedLines,
  boughtOf,
  waitingOf,
} from '../data/applications';
import { daysSince, now } from '../data/dates';
import { findMaterial } from '../data/materials';
import { me } from '../data/people';
import { type Endpoints, page, Refusal } from '../types';

interface Query {
  projectId?: string;
  supplierMaterial?: string;
  materialName?: string;
  purchaseStatus?: number;
  purchaseMethod?: number;
  startDate?: string;
  endDate?: string;
  current?: number;
}

/**
 * Indexed by purchaseMethod: 0 waits, 1 was bought piecemeal, 2 was called, 3 was cancelled.
 */
const methodTexts = ['待采购', '已零星采购', '已叫料', '已取消采购'];

/**
 * Flattens a line for the lists. applyCount no longer means the quantity applied for: it is
 * replaced by what still waits.
 */
function rowOf(line: AppliedLine) {
  const { takings, aborts, ...facts } = line;
  const { processId, applyUserName, gmtCreate } = applications.find(line.applicationId);
  // The latest taking decides method, buyer and order. Aborts count only when there is no taking,
  // so a line partly bought and then cancelled still shows its purchase.
  const last = takings.at(-1);
  const purchaseMethod = last?.method ?? (aborts.length ? 3 : 0);
  // Positive once the arrival date has passed. Two days ahead gives -2, which is above -3 and
  // reads as due soon; three days ahead gives -3 and no text.
  const overdue = daysSince(line.arrivalDate as string);
  return {
    ...facts,
    processId,
    applyUserName,
    gmtCreate: gmtCreate.slice(0, 10),
    applyCount: waitingOf(line),
    purchaseCount: boughtOf(line),
    purchaseMethod,
    purchaseMethodText: last?.methodText ?? methodTexts[purchaseMethod],
    purchaser: last?.purchaser ?? aborts.at(-1)?.userName,
    purchaseOrderId: last?.orderId,
    bizProcessId: last?.processId,
    arrivalStartDate: line.arrivalDate,
    arrivalEndDate: line.arrivalDate,
    overdueText: overdue > 0 ? '已超期' : overdue > -3 ? '即将到期' : '',
  };
}

const linesFor = ({ projectId, supplierMaterial }: Query) => approvedLines(projectId, supplierMaterial);

/** The lines that wait (0), those that were dealt with (1), or all. */
function linePage(query: Query) {
  // Status 1 tests for a purchase method above 0 and status 0 for a quantity still waiting. A line
  // with 40 bought and 60 waiting therefore appears in both lists. The date range applies to the
  // arrival date, but to the application date when no status is given.
  const { purchaseStatus, purchaseMethod, materialName, startDate, endDate } = query;
  const rows = linesFor(query)
    .map(rowOf)
    .filter((row) => purchaseStatus === undefined || (purchaseStatus ? row.purchaseMethod : row.applyCount) > 0)
    .filter((row) => purchaseMethod === undefined || row.purchaseMethod === purchaseMethod)
    .filter((row) => containing(materialName)(row.materialName))
    .filter((row) => between(startDate, endDate)(purchaseStatus === undefined ? row.gmtCreate : row.arrivalDate));
  return page(rows, query);
}

/**
 * One row per taking, with the order id added to the line id to tell the rows of one line apart.
 * The type swaps the two methods: 3 - 1 gives 2 and 3 - 2 gives 1.
 */
const purchasesOf = (query: Query) =>
  linesFor(query).flatMap(({ id, unitName, takings }) =>
    takings.map(({ method, ...taking }) => ({ ...taking, id: `${id}-${taking.orderId}`, unitName, type: 3 - method })),
  );

const abortsOf = (query: Query) =>
  linesFor(query).flatMap(({ id, materialName, unitName, aborts }) =>
    aborts.map((abort, i) => ({ ...abort, id: `${id}-${i}`, materialName, unitName })),
  );

/**
 * The first approved line describes the material, with the catalogue as fallback. A catalogue
 * entry may carry `unit` in place of unitName, and if neither source knows the material just
 * supplierMaterial is filled.
 */
function headOf(query: Query) {
  const { supplierMaterial } = query;
  const { materialName, specification, unitName, unit } =
    linesFor(query)[0] ?? findMaterial({ supplierMaterial }) ?? {};
  return { supplierMaterial, materialName, specification, unitName: unitName ?? unit };
}

function abort(lines: readonly AppliedLine[], remark?: string) {
  // Lines with nothing left are skipped, and the call is refused before anything is written if
  // none remains.
  const waiting = lines.filter(waitingOf);
  if (!waiting.length) throw new Refusal('该材料已没有待采购的数量');
  for (const line of waiting) {
    // Cancels the whole remainder: of 100 applied for with 40 bought, 60 are recorded.
    line.aborts.push({ quantity: waitingOf(line), userName: me.userName, remark, gmtCreate: now() });
  }
  return true;
}

/**
 * Counts up for as long as the module stays loaded. It is raised before use, so the first id is
 * share2.
 */
let shares = 1;

/**
 * Where an endpoint fixes purchaseStatus, it is set after the spread and overrides whatever the
 * query sent.
 */
export const procurementWait: Endpoints = {
  'POST /contract/apply/material/item/pages/v1': (query) =>
    query.supplierMaterial ? page(purchasesOf(query), query) : linePage(query),
  'POST /contract/apply/material/item/pages/v2': (query) => linePage({ ...query, purchaseStatus: 1 }),
  'POST /contract/apply/material/applyMaterialsPage/v1': (query) => linePage({ ...query, purchaseStatus: 0 }),
  'POST /contract/purchase/piecemeal/waitPurchase/v2': (query) => linePage({ ...query, purchaseStatus: 0 }),

  'POST /contract/app/apply/material/applyMaterialDetail/v1': (query) => ({
    ...headOf(query),
    appliedCount: sumOf(linesFor(query), 'applyCount'),
    purchaseCount: sumOf(linesFor(query), boughtOf),
    waitPurchaseCount: sumOf(linesFor(query), waitingOf),
  }),
  'POST /contract/app/apply/material/applyRecordPage/v1': (query) => linePage({ ...query, purchaseStatus: 0 }),
  'POST /contract/purchase/piecemeal/piecemealUnionContractDetail/v1': (query) => ({
    ...headOf(query),
    count: sumOf(linesFor(query), boughtOf),
  }),

  'POST /contract/applyMaterialAbort/page/v1': (query) => page(abortsOf(query), query),
  'POST /contract/applyMaterialAbort/detail/v1': (query) => ({
    ...headOf(query),
    quantity: sumOf(linesFor(query), abortedOf),
    list: abortsOf(query),
  }),
  'POST /contract/applyMaterialAbort/add/v1': (query) => abort(linesFor(query), query.remark),
  'POST /contract/apply/material/cancelPurchase/v1': ({ ids }) => abort(ids.map(appliedLines.find)),

  'POST /contract/apply/material/share/v1': ({ ids }) => {
    const shareId = `share${++shares}`;
    for (const id of ids) appliedLines.change(id, { shareId });
    return shareId;
  },
};
