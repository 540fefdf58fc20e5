/*
 * Serves the endpoints of material purchase applications: lists, drafts, details, budget figures,
 * saving and deleting. Applications and their lines live in two collections tied by applicationId,
 * so saving and deleting have to touch both. Status 0 marks a draft and 1 a submitted application.
 * Submitting starts an approval, whose decision later writes auditStatus back to the application.
 * On load, applications that are already submitted get their approvals too.
 */
import type { MaterialRow } from '~/services/Material/material';
import { between, containing } from '../collection';
import { applications, appliedLines, linesOf, type SampleApplication } from '../data/applications';
import { daysSince, now } from '../data/dates';
import { findMaterial } from '../data/materials';
import { me, people } from '../data/people';
import { type Endpoints, page, Refusal } from '../types';
import { type NewApproval, startApproval } from '../workflow';

/**
 * Indexed by auditStatus: 1 is under audit, 2 refused, 3 approved. A draft has no auditStatus and
 * falls back to index 0.
 */
const auditTexts = ['', '审核中', '已拒绝', '已通过'];

const itemsOf = (id: string): MaterialRow[] =>
  linesOf(id).map(({ takings: _, aborts: _aborts, ...line }) => ({ ...line, itemId: line.id }));

const namesOf = (id: string) => linesOf(id).map(({ materialName }) => materialName);

const rowOf = (application: SampleApplication) => ({
  ...application,
  applyTime: application.gmtCreate.slice(0, 10),
  auditStatusText: auditTexts[application.auditStatus ?? 0],
  materialNames: namesOf(application.id).join('、'),
  materialCount: namesOf(application.id).length,
});

/** A quantity is abnormal where the budget has less left. */
export function countOf(query: MaterialRow): MaterialRow {
  // When no material is found, the missing numbers become NaN and comparisons with NaN are false,
  // so the row is neither red nor shown with stock, and inventory is 0. Otherwise inventory is a
  // tenth of procurementCount rounded down: 57 gives 5.
  const material = findMaterial(query);
  return {
    supplierMaterial: query.supplierMaterial,
    ...material,
    isRed: Number(query.applyCount) > Number(material?.remainingBudgetCount),
    showInventory: Number(material?.procurementCount) > 0,
    inventory: Math.floor(Number(material?.procurementCount ?? 0) / 10),
  };
}

/**
 * The line is spread last, so its own fields win over fields of the same name from countOf.
 */
const figuresOf = (id: string) => itemsOf(id).map((line) => ({ ...countOf(line), ...line }));

/**
 * Reads the application's lines for the summary and the figures, so they must be stored before
 * this runs. Values in `more` replace the defaults above them.
 */
function askApproval(application: SampleApplication, more: Partial<NewApproval>) {
  const { id, projectId, subjectName } = application;
  application.processId = startApproval({
    businessType: 'MATERIAL_BUY_APPLY',
    title: '采购申请',
    projectId,
    inputData: { materialApprove: { ...application, itemList: figuresOf(id) } },
    summary: { 使用班组: subjectName, 申请材料: namesOf(id).join('、') },
    onDecided: (decision) => applications.change(id, { auditStatus: decision === 1 ? 3 : 2 }),
    ...more,
  }).processId;
}

for (const application of applications.filter({ status: 1 })) {
  // The minus one maps auditStatus 1, 2 and 3 to waiting, rejected and approved.
  askApproval(application, {
    processId: `wf-${application.id}`,
    applicant: people.find(({ userName }) => userName === application.applyUserName),
    state: (['waiting', 'rejected', 'approved'] as const)[Number(application.auditStatus) - 1],
    daysAgo: daysSince(application.gmtCreate),
  });
}

const valuesOf = (projectId: string, field: 'applyUserName' | 'subjectName') =>
  [...new Set(applications.filter({ projectId, status: 1 }).map((one) => one[field]))]
    .filter(Boolean)
    .map((value) => ({ [field]: value }));

function removeLines(applicationId: string) {
  for (const { id } of linesOf(applicationId)) appliedLines.remove(id);
}

export const materialApply: Endpoints = {
  'POST /contract/apply/material/page/v1': (query) => {
    const { projectId, auditStatus, applyUserName, subjectName, materialName, startDate, endDate } = query;
    const rows = applications
      .filter({ projectId, auditStatus, applyUserName, subjectName, status: 1, gmtCreate: between(startDate, endDate) })
      .map(rowOf)
      .filter(({ materialNames }) => containing(materialName)(materialNames))
      .sort((a, b) => b.gmtCreate.localeCompare(a.gmtCreate));
    // Counted over all matching rows before paging, so monthCount covers the whole result and not
    // just the page sent. The rows are already sorted newest first, and the Set below keeps that
    // order for the months.
    const months = rows.map(({ applyTime }) => applyTime.slice(0, 7));
    const month = [...new Set(months)].map((subMonth) => ({
      subMonth,
      monthCount: months.filter((one) => one === subMonth).length,
    }));
    return { ...page(rows, query), month };
  },
  'POST /contract/apply/material/draft/page/v1': (query) =>
    page(applications.filter({ projectId: query.projectId, status: 0 }).map(rowOf), query),
  'POST /contract/apply/material/detail/v1': ({ id }) => ({ ...applications.find(id), itemList: itemsOf(id) }),
  'GET /contract/apply/material/dynamic/v1': ({ processId }) => ({
    itemList: applications.filter((one) => one.processId === processId).flatMap(({ id }) => figuresOf(id)),
  }),
  'GET /contract/apply/material/applyUsers/v1': ({ projectId }) => valuesOf(projectId, 'applyUserName'),
  'POST /contract/apply/material/applyTeams/v1': ({ projectId }) => valuesOf(projectId, 'subjectName'),
  'POST /contract/apply/material/count/v1': countOf,
  'POST /contract/apply/material/countList/v1': ({ itemList }) => itemList.map(countOf),

  'POST /contract/apply/material/add/v1': ({ id, itemList, approver, copySendMan, ...sent }) => {
    // A draft has status 0 and may be saved again; once submitted, an application is closed to
    // edits.
    if (id && applications.find(id).status) throw new Refusal('该申请已提交，不能再修改');
    const fields = { ...sent, applyUserName: me.userName, gmtCreate: now(), auditStatus: sent.status ? 1 : undefined };
    const application = id ? applications.change(id, fields) : applications.add(fields);
    // An edit replaces the lines as a whole: the old ones go, then the sent ones are added anew.
    removeLines(application.id);
    for (const item of [...itemList].reverse()) {
      // The sent id is blanked after the spread so that it is not carried over, and purchases and
      // cancellations start empty.
      appliedLines.add({ ...item, id: undefined, applicationId: application.id, takings: [], aborts: [] });
    }
    // Comes after the lines are added, because askApproval reads them back by application id. It
    // also sets the processId returned below.
    if (sent.status) askApproval(application, { approver, copySendMan });
    return { id: application.id, processId: application.processId };
  },
  'POST /contract/apply/material/delete/v1': ({ id }) => {
    applications.remove(id);
    removeLines(id);
    return true;
  },
  'POST /contract/apply/material/item/delete/v1': ({ id }) => appliedLines.remove(id),
};
