import { uriPrefix } from '~/utils/links';
import { applications } from './applications';
import { signedContracts } from './contracts';
import { dailyLeaseSheets, machineSheets } from './daySheets';
import { payments, settlements } from './payments';
import { people, projectPeople } from './people';
import { purchaseOrders } from './purchaseOrders';
import { CONFIRMED, receipts } from './receipts';
import { scaffolds } from './scaffolds';

interface Bill {
  id: string;
  date?: string | number | null;
  /** What is wrong with it. */
  reason?: string | false;
  scheme?: string;
  businessType?: string;
}

export interface FlowNode {
  nodeType: string;
  label: string;
  billName: string;
  unit: string;
  /** Who holds it is responsible. */
  post: string;
  bills: (projectId: string) => Bill[];
}

const node = (nodeType: string, label: string, billName: string, post: string, bills: FlowNode['bills']): FlowNode => ({
  nodeType,
  label,
  billName,
  unit: '张',
  post,
  bills,
});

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

const settlementNode = (type: number) =>
  node('settlement', '对账结算', '结算单', '预算员', (projectId) =>
    settlements.filter({ projectId, type }).map(({ id, settlementDay, contractId }) => ({
      id,
      date: settlementDay,
      reason: !contractId && '结算没有关联合同',
      businessType: 'settlement',
    })),
  );

const paymentNode = (category: number) =>
  node('payment', '付款', '付款记录', '会计', (projectId) =>
    payments.filter({ projectId, category }).map(({ id, payDate, applyOrderNo }) => ({
      id,
      date: payDate,
      reason: !applyOrderNo && '付款没有申请单',
    })),
  );

/** How the documents of a project run from node to node. */
export const flows: Record<string, { label: string; nodes: FlowNode[] }> = {
  material: {
    label: '材料业务流',
    nodes: [
      node('apply', '采购申请', '采购申请', '施工员', (projectId) =>
        applications.filter({ projectId, status: 1 }).map(({ id, gmtCreate }) => ({ id, date: gmtCreate })),
      ),
      node('order', '采购', '采购单', '采购员', (projectId) =>
        purchaseOrders.filter({ projectId }).map(({ id, gmtCreate, invoiceType }) => ({
          id,
          date: gmtCreate,
          reason: invoiceType === 0 && '采购单约定不开发票',
        })),
      ),
      node('receipt', '收料', '收料单', '仓库管理员', (projectId) =>
        receipts.filter({ projectId, status: CONFIRMED }).map(({ id, signTime, source }) => ({
          id,
          date: signTime,
          reason: source === 1 && '收料单为事后补录',
          scheme: `${uriPrefix}ReceivingOrderDetail?id=${id}`,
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

export const responsible = ({ post }: FlowNode, projectId: string) =>
  people.filter((one) => one.post === post && projectPeople[projectId]?.includes(one.userId));

export function nodesOf(type: string, projectId: string) {
  return (flows[type]?.nodes ?? []).map((one) => {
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

export const nodeOf = (type: string, nodeType: string) => flows[type]?.nodes.find((one) => one.nodeType === nodeType);

/** Everything that has gone wrong in a project, with the flow and the node where it did. */
export const exceptionsIn = (projectId: string) =>
  Object.entries(flows).flatMap(([flowId, flow]) =>
    flow.nodes.flatMap((node) =>
      node
        .bills(projectId)
        .filter(({ reason }) => reason)
        .map((bill) => ({ flowId, flow, node, bill, users: responsible(node, projectId) })),
    ),
  );
