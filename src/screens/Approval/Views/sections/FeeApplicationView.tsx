import formatAmountInWords from '~/utils/amounts';
import type { UploadedFile } from '~/utils/files';
import { formatNumber } from '~/utils/number';
import { type Fields, type List, type Scalar, textOf, withUnit } from '../parts/values';
import { DetailSection, ItemType, plainItem, type SectionItem, type SectionSpec } from './DetailSection';

interface FeeApplication
  extends Fields<
    | 'projectName'
    | 'margin'
    | 'payee'
    | 'account'
    | 'payeeBank'
    | 'deadline'
    | 'depositPayer'
    | 'leader'
    | 'leaderPhone'
    | 'idCard'
    | 'contractor'
    | 'contractorPhone'
    | 'balnkAccount'
    | 'agent'
    | 'agentPhone'
    | 'remark'
    | 'refundRemark'
    | 'applyMethod'
  > {
  depositFile?: List<UploadedFile>;
}

export type FeeKind = 'agentFeeApply' | 'earnestFeeApply' | 'enterFeeApply';
type FeeValues = { [Kind in FeeKind]?: FeeApplication | null };

const applyMethods: Record<string, string> = { 1: '现金', 2: '银行保函', 3: '电子保函（信誉担保）' };

const twoLines = (label: string, value1: unknown, value2: unknown): SectionItem => ({
  label,
  value: { value1, value2 },
  type: ItemType.MULTI_LINES_TYPE,
});

/** The three fees differ in what they say of the payee, and in what follows the people. */
const basics = (
  fee: FeeApplication,
  amountLabel: string,
  payee: SectionItem[],
  last: SectionItem[] = [],
): SectionSpec => ({
  title: '基本信息',
  items: [
    plainItem('项目名称', fee.projectName),
    twoLines(
      amountLabel,
      withUnit(formatNumber(fee.margin), '元'),
      textOf(fee.margin) && formatAmountInWords(Number(fee.margin)),
    ),
    ...payee,
    twoLines('项目负责人', fee.leader, fee.leaderPhone),
    plainItem('身份证号码', fee.idCard),
    twoLines('内部承包人', fee.contractor, fee.contractorPhone),
    plainItem('告之银行账户', fee.balnkAccount),
    twoLines('代理机构名称', fee.agent, fee.agentPhone),
    ...last,
    { label: '上传附件', value: fee.depositFile, type: ItemType.ATTACHMENT_TYPE },
  ],
});

const terms = (fee: FeeApplication) => [
  plainItem('付款截止时间', fee.deadline),
  plainItem('保证金支付方', fee.depositPayer),
  plainItem('开户银行', fee.payeeBank),
];

const freeText = (title: string, value: Scalar): SectionSpec[] =>
  value ? [{ title, items: [{ value, type: ItemType.INPUT_TYPE }] }] : [];

function buildAgentFeeSections({ agentFeeApply }: FeeValues) {
  const fee = agentFeeApply ?? {};
  const payee = [plainItem('收款方账户名称', fee.payee), plainItem('收款账户', fee.account), ...terms(fee)];
  return [basics(fee, '代理费金额', payee), ...freeText('备注', fee.remark)];
}

function buildEnterFeeSections({ enterFeeApply }: FeeValues) {
  const fee = enterFeeApply ?? {};
  const payee = [plainItem('收款账户', fee.account), plainItem('收款方账户名称', fee.payee), ...terms(fee)];
  return [basics(fee, '报名费金额', payee), ...freeText('备注', fee.remark)];
}

function buildEarnestFeeSections({ earnestFeeApply }: FeeValues) {
  const fee = earnestFeeApply ?? {};
  const payee = [
    plainItem('收款账户', fee.account),
    plainItem('收款方', fee.payee),
    plainItem('开户行', fee.payeeBank),
    plainItem('付款截止时间', fee.deadline),
  ];
  return [
    basics(fee, '投标保证金金额', payee, [plainItem('保证金申请方式', applyMethods[textOf(fee.applyMethod)])]),
    ...freeText('投标保证金退还约定', fee.refundRemark),
    ...freeText('备注', fee.remark),
  ];
}

const builders = {
  agentFeeApply: buildAgentFeeSections,
  earnestFeeApply: buildEarnestFeeSections,
  enterFeeApply: buildEnterFeeSections,
};

/** An application to pay one of a tender's fees. */
export default function FeeApplicationView({ kind, inputData }: { kind: FeeKind; inputData: FeeValues }) {
  return builders[kind](inputData).map((section) => <DetailSection key={section.title} {...section} />);
}
