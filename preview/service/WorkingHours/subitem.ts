/*
 * Keeps the subitems of a project and the quantities declared against them in memory, and answers
 * the endpoints that read and change both. A declaration runs through declare, which prices the
 * amount, starts an approval and stores a row carrying the approval's status and process id. When
 * the approval is decided, its callback writes the new status to that row. The totals count
 * approved rows alone, so a declaration adds to them only once its state is 1. Sample declarations
 * are made while the module loads.
 */
import dayjs from 'dayjs';
import { decimal, sumOf } from '~/utils/amounts';
import { approvalStates, findLabel } from '~/utils/labels';
import { collection, containing } from '../collection';
import { employerOf } from '../data/payments';
import { people } from '../data/people';
import { type SampleSubitem, subitems } from '../data/subitems';
import { members, membersIn, teams } from '../data/workforce';
import type { Endpoints } from '../types';
import { asWorker } from '../Workforce/worker';
import { type NewApproval, startApproval } from '../workflow';

interface Declaration {
  id: string;
  subitemId: string;
  projectId: string;
  name: string;
  month: string;
  /**
   * Number or numeric text; money passes it through decimal before multiplying.
   */
  amount: number | string;
  remarks?: string;
  approvalState: number;
  processId: string;
}

const declarations = collection<Declaration>([], { name: '工量申报', prefix: 'declare' });

function declare(
  { subitemId, month, amount, remarks }: Pick<Declaration, 'subitemId' | 'month' | 'amount' | 'remarks'>,
  sample?: Partial<NewApproval>,
) {
  const { name, projectId, salaryRule, salaryUnit, baseIds } = subitems.find(subitemId);
  // The first worker on the subitem stands for the whole team in the form. There may be no such
  // member, hence the optional access to teamId below.
  const [worker] = members.filter({ baseId: baseIds[0] });
  const outputValue = money({ subitemId, amount });
  const approval = startApproval({
    title: '工量申报',
    projectId,
    inputData: {
      laborQuantity: {
        ...employerOf(projectId),
        subjectName: teams.get(worker?.teamId)?.name,
        periodStart: month,
        outputValue,
        remark: remarks,
        items: [{ content: name, unit: salaryUnit, completeCount: amount, settlementPrice: salaryRule, outputValue }],
      },
    },
    summary: { 施工分项: name, 申报月份: month, 申报数量: `${amount}${salaryUnit}` },
    // row is assigned further down, so this callback must not run before declarations.add has
    // returned.
    onDecided: (status) => void declarations.change(row.id, { approvalState: status }),
    ...sample,
  });
  const row = declarations.add({
    subitemId,
    projectId,
    name,
    month,
    amount,
    remarks,
    approvalState: approval.status,
    processId: approval.processId,
  });
}

/**
 * Amount times the subitem's salaryRule, rounded to two decimals: 36.5 at a rule of 20 gives 730.
 * As a const it has to be initialised before the first declare call below.
 */
const money = ({ subitemId, amount }: Pick<Declaration, 'subitemId' | 'amount'>) =>
  decimal(amount)
    .times(decimal(subitems.get(subitemId)?.salaryRule))
    .round(2)
    .toNumber();

const lastMonth = dayjs().subtract(1, 'month').format('YYYY-MM');
declare({ subitemId: 'sub-item1', month: lastMonth, amount: 36.5 }, { state: 'approved', daysAgo: 20 });
declare({ subitemId: 'sub-item2', month: lastMonth, amount: 12 }, { state: 'rejected', daysAgo: 18 });
declare({ subitemId: 'sub-item3', month: lastMonth, amount: 4.2 }, { state: 'approved', daysAgo: 15 });
// No state is passed here, so the row takes whatever status startApproval gives a new approval.
declare(
  { subitemId: 'sub-item1', month: dayjs().format('YYYY-MM'), amount: 18, remarks: '一层至三层' },
  { applicant: people[2], daysAgo: 1 },
);

/**
 * The state comes after the spread, so a caller can't widen the result to undecided or rejected
 * rows.
 */
const approved = (where: Partial<Declaration>) => declarations.filter({ ...where, approvalState: 1 });

/**
 * Swaps the list of worker ids for its length, so three ids leave as workerCount 3.
 */
const asSubitem = ({ baseIds, ...subitem }: SampleSubitem) => ({ ...subitem, workerCount: baseIds.length });

export const subitem: Endpoints = {
  'GET /wages/app/project/subitem/list/v1': ({ projectId }) => ({
    list: subitems.filter({ projectId }).map(asSubitem),
  }),
  'POST /wages/app/project/subitem/team/list/v1': ({ teamId, subitemId }) => {
    // An unknown subitem counts as having no workers, so nobody is held back for being on it
    // already.
    const present = subitems.get(subitemId)?.baseIds ?? [];
    return {
      list: membersIn(teamId)
        .filter(({ baseId, inGroupState }) => inGroupState === 1 && !present.includes(baseId))
        .map(({ baseId }) => asWorker({ baseId })),
    };
  },
  'POST /wages/app/project/subitem/add/v1': (record) => void subitems.add(record),
  'POST /wages/app/project/subitem/edit/v1': ({ id, ...record }) => void subitems.change(id, record),
  'GET /wages/app/project/subitem/detail/v1': ({ subitemId }) => {
    const record = subitems.find(subitemId);
    // The same rows are summed twice: declareTotal is money, declareTotalAmount is the quantity.
    const declared = approved({ subitemId });
    return {
      ...asSubitem(record),
      workerList: record.baseIds.map((baseId) => asWorker({ baseId })),
      declareTotal: sumOf(declared, money),
      declareTotalAmount: sumOf(declared, 'amount'),
    };
  },
  'POST /wages/app/project/subitem/declare/listByHistory/v1': ({ projectId, subitemId, status, name, ...query }) => {
    const answer = declarations.page(query, { projectId, subitemId, approvalState: status, name: containing(name) });
    return {
      ...answer,
      records: answer.records.map(({ id, approvalState, processId, ...one }) => ({
        id,
        processId,
        declareName: `${one.month} ${one.name}`,
        approvalState,
        approvalStateText: findLabel(approvalStates, approvalState)?.label,
      })),
    };
  },
  'POST /wages/app/project/subitem/declare/add/v1': (declaration) => declare(declaration),
  'POST /wages/app/project/subitem/declare/total/get/v1': ({ projectId }) => ({
    declareTotal: sumOf(approved({ projectId }), money),
  }),
  'POST /wages/app/subitem/worker/addSubitems/v1': ({ subitemIds, workerId }) => {
    const { baseId } = members.change(workerId, { subitemIds });
    // The link is held on both sides, in the member's subitemIds and each subitem's baseIds, so
    // both must change together. Every subitem is visited, because those missing from subitemIds
    // have to lose the worker.
    for (const { id, baseIds } of subitems.rows) {
      // Taking the worker out first keeps the id from appearing twice: with b2 chosen, [b1, b2]
      // becomes [b1] and then [b1, b2] again.
      const others = baseIds.filter((one) => one !== baseId);
      subitems.change(id, { baseIds: subitemIds.includes(id) ? [...others, baseId] : others });
    }
  },
  'POST /wages/app/project/subitem/remove/v1': ({ subitemId }) => subitems.remove(subitemId),
};
