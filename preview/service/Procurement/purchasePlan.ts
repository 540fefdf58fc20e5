/*
 * Serves the endpoints of purchase plans, from draft through approval to the finished state. Only
 * the basic status is stored; planOf refines an approved plan by looking at its inquiries and at
 * the orders made from it. Lists and counts go through planOf first, so they filter on the refined
 * status. Submitting starts an approval that writes its outcome back to the plan, and plans
 * already submitted get theirs on load.
 */
import { me } from '../data/people';
import {
  asItStands,
  type DocumentQuery,
  found,
  fresh,
  ordersOf,
  purchasePlans,
  type SamplePlan,
  statusAfter,
  submit,
  waitingIn,
  withFigures,
} from '../data/purchaseOrders';
import { blankQuoteOf, shareInfoOf } from '../Inquiry/orderEnquiry';
import { type Endpoints, page } from '../types';
import { type NewApproval, startApproval } from '../workflow';

function planOf(plan: SamplePlan) {
  const waiting = waitingIn(plan);
  const purchaseAmount = ordersOf(plan.id).length;
  const isInquired = plan.infoList.some((line) => line.inquiryId);
  // Only a stored 3 is refined: any order makes it 5, otherwise any inquired line makes it 4. A
  // plan with both shows 5, since orders are tested first.
  const status = plan.status !== 3 ? plan.status : purchaseAmount ? 5 : isInquired ? 4 : 3;
  // Status 4 and 5 fall under totalStatus 2, 6 and up under 3, the rest under 1. Each line gets 3
  // if it still waits and 7 if not; the test compares object identity, so it uses the stored line
  // and not the copy. The finish button follows the stored status and thus also shows at 4 and 5.
  return {
    ...plan,
    status,
    totalStatus: status >= 6 ? 3 : status >= 4 ? 2 : 1,
    infoList: plan.infoList.map((line) => ({ ...withFigures(line), status: waiting.includes(line) ? 3 : 7 })),
    countSize: plan.infoList.length,
    purchaseAmount,
    showFinishBtn: String(plan.status === 3),
  };
}

const plansFor = (query: DocumentQuery) =>
  found(purchasePlans.filter({ projectId: query.projectId }).map(planOf), query);

/**
 * Writes processId onto the plan itself, which is why the start endpoint can read it straight
 * afterwards.
 */
function askForPlan(plan: SamplePlan, more: Partial<NewApproval>) {
  plan.processId = startApproval({
    businessType: 'MATERIAL_SHARE_PROCURE_APPLY',
    title: '采购计划单',
    projectId: plan.projectId,
    inputData: { shareProcureApply: planOf(plan) },
    summary: { 单据名称: plan.subjectName, 到场日期: plan.arrivalDate },
    onDecided: (decision) => Object.assign(plan, { status: statusAfter(decision) }),
    ...more,
  }).processId;
}

for (const plan of purchasePlans.filter({ status: [1, 2, 3] })) askForPlan(plan, asItStands(plan));

/**
 * The await page keeps plans of status 3 or higher that have at least one waiting line. With a
 * projectId, `get` answers with a blank quote in place of the plan. Finishing stores 7, which
 * planOf counts under totalStatus 3.
 */
export const purchasePlan: Endpoints = {
  'POST /contract/material/machine/share/page/v2': (query) => page(plansFor(query), query),
  'POST /contract/material/machine/share/app/awaitPage': (query) =>
    page(
      plansFor(query).filter(({ status, infoList }) => status >= 3 && infoList.some((line) => line.status === 3)),
      query,
    ),
  'POST /contract/material/machine/share/count/v2': (query) => {
    // These three counts match the groups that planOf forms with totalStatus.
    const count = (totalStatus: number) => plansFor({ ...query, totalStatus }).length;
    return { purchaseCount: count(1), unHandleCount: count(2), handledCount: count(3) };
  },
  'POST /contract/material/machine/share/get/v1': ({ id, projectId }) =>
    projectId ? blankQuoteOf(id) : planOf(purchasePlans.find(id)),
  'POST /contract/material/machine/share/getInfo/v1': ({ id }) => (id ? shareInfoOf(id) : { creatorPhone: me.phone }),
  'POST /contract/material/machine/share/addOrEdit/v1': ({ id, status: _, ...plan }) =>
    (id ? purchasePlans.change(id, plan) : purchasePlans.add({ ...plan, ...fresh() })).id,
  'POST /contract/material/machine/share/start/process/v1': ({ id, approver }) => {
    const plan = submit(purchasePlans.find(id));
    askForPlan(plan, { approver });
    return plan.processId;
  },
  'GET /contract/material/machine/share/finish': ({ id }) => purchasePlans.change(id, { status: 7 }).id,
};
