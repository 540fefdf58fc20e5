/*
 * Serves the statistics of the business flows, from the totals of a flow down to the bills and
 * people of one node. The flow's type and the node's type together pick a node through `nodeOf`,
 * and an unknown pair gets an empty answer instead of an error.
 */
import { between, containing } from '../collection';
import { flows, nodeOf, nodesOf, responsible } from '../data/businessFlows';
import { type Endpoints, page } from '../types';

const total = (nodes: ReturnType<typeof nodesOf>, field: 'billCount' | 'exceptionCount') =>
  nodes.reduce((sum, one) => sum + one[field], 0);

/** How the documents of a project run from node to node. */
export const businessFlow: Endpoints = {
  'GET /office/supervise3/statistic/collect': ({ projectId }) =>
    Object.entries(flows).map(([type, { label }]) => {
      // In the answer `personnelCount` is the number of nodes whose own count is zero, not a
      // number of people.
      const nodes = nodesOf(type, projectId);
      return {
        type,
        label,
        nodeCount: nodes.length,
        personnelCount: nodes.filter((one) => !one.personnelCount).length,
        billCount: total(nodes, 'billCount'),
        exceptionCount: total(nodes, 'exceptionCount'),
      };
    }),
  'GET /office/supervise3/statistic/flow': ({ type, projectId }) => nodesOf(type, projectId),
  'POST /office/supervise3/statistic/flow/exception': ({ projectId, type, nodeType, date, userName, ...paging }) => {
    const found = nodeOf(type, nodeType);
    if (!found) return page([], paging);
    const users = responsible(found, projectId).map((one) => ({ username: one.userName }));
    // The name is matched against those responsible for the node, who are the same for each bill,
    // so it keeps or drops the node's bills together.
    const isWanted = between(date?.start, date?.end);
    const isNamed = containing(userName);
    return page(
      found
        .bills(projectId)
        .filter(
          (bill) => bill.reason && isWanted(bill.date) && (!userName || users.some((one) => isNamed(one.username))),
        )
        .map(({ id, date: day, ...rest }) => ({ ...rest, orderId: id, date: day, users, source: found.billName })),
      paging,
    );
  },
  'GET /office/supervise3/statistic/flow/personnel': ({ projectId, type, nodeType }) => {
    const found = nodeOf(type, nodeType);
    if (!found) return [];
    const holders = responsible(found, projectId);
    // Bills are shared out evenly and rounded: 10 among 3 holders shows 3 each. Without holders
    // nothing is divided.
    return holders.map(({ userId, userName, post }) => ({
      userId,
      orgName: userName,
      positionName: post,
      count: Math.round(found.bills(projectId).length / holders.length),
      label: found.billName,
    }));
  },
};
