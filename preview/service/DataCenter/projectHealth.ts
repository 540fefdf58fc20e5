/*
 * Rates the health of projects and breaks down their money for the workbench. Two list endpoints
 * take a company's projects, one narrowing them to those the current user belongs to, and pass
 * them through `healthOf`. The detail endpoints start from `summaryOf` and add either payments by
 * kind or a further owed item, while exception counts are only renamed for the answer.
 */
import { sumOf } from '~/utils/amounts';
import { me, projectPeople } from '../data/people';
import { accountOf, expendituresOf, kindOf, summaryOf, wan } from '../data/projectFigures';
import { type projects, projectsOfCompany } from '../data/projects';
import { exceptionCounts } from '../Supervision/exception';
import type { Endpoints } from '../types';

/**
 * Turns the numeric levels of the account into texts. Levels start at 1 and the arrays at 0, hence
 * the minus one: schedule level 2 reads `有延期风险`.
 */
const healthOf = ({ id, name, managementType }: (typeof projects)[number]) => {
  const { scheduleLevel, fundsLevel } = accountOf(id);
  return {
    projectId: id,
    projectName: name,
    managementType,
    proType: kindOf(id),
    dateExplainInt: scheduleLevel,
    projectDateExplain: ['正常', '有延期风险', '延期'][scheduleLevel - 1],
    capitalStatusInt: fundsLevel,
    projectCapitalStatus: ['优秀', '良好', '危险'][fundsLevel - 1],
  };
};

/**
 * Cost subjects missing from this table are shown as `其他`.
 */
const subjects: Record<string, string> = { 人工费: '劳务', 机械费: '机械租赁', 材料费: '材料', 分包费: '专业分包' };

/** What was paid by kind of cost, in ten thousands. */
function distributionOf(projectId: string) {
  const spent = expendituresOf(projectId);
  // Names come from actual payments, so a kind without any is left out, and several unknown
  // subjects merge into one entry. The fallback must match the one in the filter below, or the
  // amounts would lose their name.
  const names = [...new Set(spent.map((one) => subjects[one.costSubject ?? ''] ?? '其他'))];
  return {
    totalPayment: wan(sumOf(spent, 'amount')),
    data: names.map((name) => ({
      name,
      value: wan(
        sumOf(
          spent.filter((one) => (subjects[one.costSubject ?? ''] ?? '其他') === name),
          'amount',
        ),
      ),
    })),
  };
}

/**
 * A project without an entry in `projectPeople` is left out of the user's list instead of failing.
 */
export const projectHealth: Endpoints = {
  'GET /contract/app/cost/workBench/listByCompany/v1': (_, { companyId }) => ({
    allProjectDCVOs: projectsOfCompany(companyId).map(healthOf),
  }),
  'GET /contract/app/cost/workBench/listByUser/v1': (_, { companyId }) => ({
    allProjectDCVOs: projectsOfCompany(companyId)
      .filter(({ id }) => projectPeople[id]?.includes(me.userId))
      .map(healthOf),
  }),
  'GET /contract/app/Workbench/direct/get/v1': ({ projectId }) => ({
    ...summaryOf(projectId),
    distribute: distributionOf(projectId),
  }),
  'GET /contract/app/Workbench/associate/get/v1': ({ projectId }) => {
    const { capital, funds, owned } = summaryOf(projectId);
    const otherOwnedList = [{ subjectName: '管理费', amount: 12.5 }];
    // The overall figure must equal the sum of the list; its single item is 12.5. The spread keeps
    // the other owed fields of the summary.
    return { capital, funds, owned: { ...owned, otherOwnedFunds: 12.5, otherOwnedList } };
  },
  'GET /organization/app/exception/count/listProjectNoType/v1': ({ projectId }) => ({
    listVO: exceptionCounts(projectId).map(({ type, name, count }) => ({ attribute: type, name, countInt: count })),
  }),
};
