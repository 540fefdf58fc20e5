/*
 * Shows how far a project's documents have come along each business flow and which of them have
 * something wrong. flows describes each flow as a row of nodes, and a node knows how to fetch its
 * own bills and which post answers for it. The endpoints count those bills, list the faulty ones
 * and name the people responsible. Nothing is stored here: bills are fetched from the data
 * collections on each request.
 */
import { uriPrefix } from '~/utils/links';
import { between, containing } from './collection';
import { applications } from './data/applications';
import { signedContracts } from './data/contracts';
import { dailyLeaseSheets, machineSheets } from './data/daySheets';
import { payments, settlements } from './data/payments';
import { people, projectPeople } from './data/people';
import { purchaseOrders } from './data/purchaseOrders';
import { CONFIRMED, receipts } from './data/receipts';
import { scaffolds } from './data/scaffolds';
import { type Endpoints, page } from './types';

/**
 * What the different documents are reduced to, so that all nodes can be counted and filtered
 * alike. A reason that is false or missing means the bill is in order.
 */
interface Bill {
  id: string;
  date?: string | number | null;
  /** What is wrong with it. */
  reason?: string | false;
  scheme?: string;
  businessType?: string;
}

interface Node {
  nodeType: string;
  label: string;
  billName: string;
  unit: string;
  /** Who holds it is responsible. */
  post: string;
  /**
   * A function and not a list, so each call sees the data as it stands then.
   */
  bills: (projectId: string) => Bill[];
}

const node = (nodeType: string, label: string, billName: string, post: string, bills: Node['bills']): Node => ({
  nodeType,
  label,
  billName,
  unit: '张',
  post,
  bills,
});

/**
 * Only signed contracts of the category are counted, and being in litigation is what makes one an
 * exception.
 */
const contractNode = (category: number) =>
  node('contract', '签订合同', '合同', '预算员', (projectId) =>
    signedContracts(projectId)
      .filter((one) => one.category === category)
      .map(({ id, signDate, isLitigation }) => ({
        id,
        date: signDate,
        reason: isLitigation === 1 && '合同涉诉',
        scheme: `${uriPrefix}ContractDetail?id=${id}`,
      })),
  );

/**
 * Settlement types and payment categories are numbered differently: the material flow uses 1 here
 * and 4 for payments, the machine flow 3 and 1. Don't carry a number from one to the other.
 */
const settlementNode = (type: number) =>
  node('settlement', '对账结算', '结算单', '预算员', (projectId) =>
    settlements.filter({ projectId, type }).map(({ id, settlementDay, contractId }) => ({
      id,
      date: settlementDay,
      reason: !contractId && '结算没有关联合同',
      businessType: 'settlement',
    })),
  );

/**
 * A payment without an application number is an exception.
 */
const paymentNode = (category: number) =>
  node('payment', '付款', '付款记录', '会计', (projectId) =>
    payments.filter({ projectId, category }).map(({ id, payDate, applyOrderNo }) => ({
      id,
      date: payDate,
      reason: !applyOrderNo && '付款没有申请单',
    })),
  );

/**
 * The keys are the type that requests send and the start of each node's id. A nodeType must be
 * unique within its flow, because nodeOf takes the first match. The order of the nodes is the
 * order in which they are returned.
 */
const flows: Record<string, { label: string; nodes: Node[] }> = {
  material: {
    label: '材料业务流',
    nodes: [
      node('apply', '采购申请', '采购申请', '施工员', (projectId) =>
        applications.filter({ projectId, status: 1 }).map(({ id, gmtCreate }) => ({ id, date: gmtCreate })),
      ),
      node('order', '采购', '采购单', '采购员', (projectId) =>
        purchaseOrders.filter({ projectId }).map(({ id, gmtCreate }) => ({ id, date: gmtCreate })),
      ),
      node('receipt', '收料', '收料单', '仓库管理员', (projectId) =>
        receipts.filter({ projectId, status: CONFIRMED }).map(({ id, signTime, source }) => ({
          id,
          date: signTime,
          reason: source === 1 && '收料单为事后补录',
        })),
      ),
      settlementNode(1),
      paymentNode(4),
    ],
  },
  labor: { label: '劳务业务流', nodes: [contractNode(3), settlementNode(2), paymentNode(3)] },
  machine: {
    label: '机械业务流',
    nodes: [
      node('register', '台班登记', '登记单', '施工员', (projectId) =>
        machineSheets.filter({ projectId }).map(({ id, jobDate, isAbnormal }) => ({
          id,
          date: jobDate,
          reason: isAbnormal === 1 && '开机照片异常',
        })),
      ),
      settlementNode(3),
      paymentNode(1),
    ],
  },
  lease: {
    label: '租赁业务流',
    nodes: [
      node('scaffold', '钢管盘扣登记', '登记单', '仓库管理员', (projectId) =>
        scaffolds.filter({ projectId }).map(({ id, date }) => ({ id, date })),
      ),
      node('daily', '租赁费用登记', '登记单', '施工员', (projectId) =>
        dailyLeaseSheets.filter({ projectId }).map(({ id, recordDate }) => ({ id, date: recordDate })),
      ),
    ],
  },
  professional: { label: '专业分包业务流', nodes: [contractNode(2), settlementNode(4), paymentNode(2)] },
};

/**
 * A person has to hold the node's post and belong to the project as well. A project without an
 * entry in projectPeople has nobody responsible.
 */
const responsible = ({ post }: Node, projectId: string) =>
  people.filter((one) => one.post === post && projectPeople[projectId]?.includes(one.userId));

/**
 * An unknown type gives an empty list. Ids join flow and node, as in labor-payment, since the same
 * nodeType occurs in several flows.
 */
function nodesOf(type: string, projectId: string) {
  return (flows[type]?.nodes ?? []).map((one) => {
    // Fetched once, so that both counts come from the same bills.
    const bills = one.bills(projectId);
    const { nodeType, label, billName, unit } = one;
    return {
      id: `${type}-${nodeType}`,
      label,
      nodeType,
      billName,
      unit,
      hasOrder: true,
      personnelCount: responsible(one, projectId).length,
      billCount: bills.length,
      exceptionCount: bills.filter(({ reason }) => reason).length,
    };
  });
}

const total = (nodes: ReturnType<typeof nodesOf>, field: 'billCount' | 'exceptionCount') =>
  nodes.reduce((sum, one) => sum + one[field], 0);

const nodeOf = (type: string, nodeType: string) => flows[type]?.nodes.find((one) => one.nodeType === nodeType);

/** How the documents of a project run from node to node. */
export const businessFlow: Endpoints = {
  'GET /office/supervise3/statistic/collect': ({ projectId }) =>
    Object.entries(flows).map(([type, { label }]) => {
      // personnelCount changes meaning between the levels: on a node it is the number of people
      // responsible, but for the whole flow it is the number of nodes that have nobody.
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
    // The users belong to the node and not to a single bill, so a userName filter keeps either all
    // the node's exceptions or none.
    const users = responsible(found, projectId).map((one) => ({ username: one.userName }));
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
    // Bills are shared out evenly and not counted per person: 7 bills between 2 holders give 4
    // each, so the counts need not add up to the total. Without holders nothing is mapped, so
    // there is no division by zero.
    return holders.map(({ userId, userName, post }) => ({
      userId,
      orgName: userName,
      positionName: post,
      count: Math.round(found.bills(projectId).length / holders.length),
      label: found.billName,
    }));
  },
};
