import type { FormValues } from '~/components/form/types';
import type { ApproverQuery, TemplateField } from '~/services/Approval/approval';
import { collection } from '../collection';
import { me, people } from '../data/people';
import { reimburse } from '../data/pettyCash';
import { asApprover, businessFlow, flowNode } from '../workflow';

export interface SampleTemplate {
  id: string;
  name: string;
  /** The kind by which it can be asked for. */
  suiteType?: string;
  form: readonly TemplateField[];
  flow?: (values: FormValues) => ApproverQuery;
  summary?: (values: FormValues) => Record<string, string | undefined>;
  /** What an approval from it brings about. */
  onApproved?: (values: FormValues) => void;
}

const [, , , accountant, , , clerk, , , estimator, office, boss] = people;

const project: TemplateField = { id: 'project', type: 'selectProject', label: '所属项目', required: true };
const reason = (label: string): TemplateField => ({
  id: 'reason',
  type: 'textarea',
  label,
  required: true,
  comConfig: { placeholder: `请输入${label}` },
});
const copyTo = () => flowNode('copy', [clerk], { taskType: 'NOTIFIER', edit: true, multi: true });

function feeFlow({ amount }: FormValues): ApproverQuery {
  if (amount > 1_000_000) return { canSubmit: false, detail: '金额超过100万元，请通过付款申请办理' };
  const large = [
    flowNode('cost', [estimator, me], { agreeAll: true }),
    flowNode('boss', [boss], { edit: true, range: { approvals: [boss, office].map(asApprover) } }),
  ];
  return { approverList: [flowNode('finance', [accountant]), ...(amount > 5000 ? large : []), copyTo()] };
}

const expense = (suiteType: string, id: string, name: string): SampleTemplate => ({
  id,
  name,
  suiteType,
  form: [{ id: 'expense', dataKey: 'expense', type: suiteType, comType: 'suite', children: [] }],
  summary: ({ expense }) => ({ 申请标题: expense?.title, 报销金额: expense?.amount }),
  onApproved: ({ expense }) => reimburse(expense),
});

/** What a company has set up. An area that needs a template of its own adds it. */
export const approvalTemplates = collection<SampleTemplate>(
  [
    {
      id: 'flow-fee',
      name: '费用申请',
      form: [
        project,
        {
          id: 'amount',
          type: 'moneyInput',
          label: '申请金额',
          required: true,
          canUseCondition: true,
          comConfig: { placeholder: '请输入申请金额' },
        },
        reason('申请事由'),
      ],
      flow: feeFlow,
      summary: ({ amount, reason }) => ({ 申请金额: amount, 申请事由: reason }),
    },
    {
      id: 'flow-seal',
      name: '用章申请',
      form: [
        {
          id: 'file',
          type: 'singleInput',
          label: '文件名称',
          required: true,
          comConfig: { placeholder: '请输入文件名称' },
        },
        reason('用章事由'),
      ],
      flow: () => ({
        approverList: [
          flowNode('leaders', [], { type: 'serial_manager', edit: true, multi: true, sequential: true }),
          flowNode('office', [office]),
        ],
      }),
      summary: ({ file, reason }) => ({ 文件名称: file, 用章事由: reason }),
    },
    {
      id: 'flow-CONTACT_APPLY',
      name: '工程联系单',
      suiteType: 'CONTACT_APPLY',
      form: [{ id: 'contactApply', dataKey: 'contactApply', type: 'contactApply' }],
      summary: ({ contactApply }) => ({ 联系单编号: contactApply?.contactNo, 发起人: contactApply?.promoter }),
    },
    expense('EXPENSE', 'flow-expense', '费用报销'),
    expense('SPORADIC_EXPENSE', 'flow-sporadic', '零星费用报销'),
  ],
  { name: '审批模板' },
);

export function approversFor(query: { flowId?: string; suitType?: string; inputData?: FormValues }): ApproverQuery {
  const { flowId, suitType, inputData = {} } = query;
  const template = approvalTemplates.rows.find((one) => (flowId ? one.id === flowId : one.suiteType === suitType));
  return {
    flowId: template?.id ?? flowId ?? `flow-${suitType}`,
    canSubmit: true,
    ...(template?.flow?.(inputData) ?? { approverList: businessFlow(), copySendMan: [copyTo()] }),
  };
}
