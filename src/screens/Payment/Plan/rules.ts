import type { PaymentPlan, PlanAddCheck } from '~/services/paymentPlan';
import { regExp } from '~/utils/amounts';
import type { PlanFlag } from './routes';
import { dateText } from './shared/figures';

export const isOn = (flag: PlanFlag | undefined) => String(flag) === '1';

/** Whether an input for an amount takes this text. */
export const isAmountText = (text: string) => text === '' || regExp.Reg_Number.test(text);

export const pageNameOf = ({ month }: PaymentPlan) => `${dateText(month, 'YYYY年MM月')}排款计划`;

export const creationRuleOf = ({ deadline }: PlanAddCheck) =>
  `每月${deadline === -1 ? '底' : deadline ? `${deadline}日` : ''}自动生成上月排款计划`;

const yearOf = (plan?: PaymentPlan) => dateText(plan?.month, 'YYYY年');

/** The year that a plan opens in the list, if it opens one. */
export const yearAbove = (plans: readonly PaymentPlan[], index: number) =>
  yearOf(plans[index]) === yearOf(plans[index - 1]) ? undefined : yearOf(plans[index]);
