import type { PaymentPlan, PlanAddCheck } from '~/services/Payment/paymentPlan';
import { regExp } from '~/utils/amounts';
import type { PlanFlag } from './routes';
import { dateText } from './shared/figures';

export const isOn = (flag: PlanFlag | undefined) => String(flag) === '1';

/** What an input for an amount holds once this has been typed in it; nothing where it doesn't take the text. */
export function typedAmount(text: string) {
  const amount = text.replace(/^\./, '0.');
  return amount === '' || regExp.Reg_Number.test(amount) ? amount : undefined;
}

export const pageNameOf = ({ month }: PaymentPlan) => `${dateText(month, 'YYYY年MM月')}排款计划`;

export const creationRuleOf = ({ deadline }: PlanAddCheck) =>
  `每月${deadline === -1 ? '底' : deadline ? `${deadline}日` : ''}自动生成上月排款计划`;

const yearOf = (plan?: PaymentPlan) => dateText(plan?.month, 'YYYY年');

/** The year that a plan opens in the list, if it opens one. */
export const yearAbove = (plans: readonly PaymentPlan[], index: number) =>
  yearOf(plans[index]) === yearOf(plans[index - 1]) ? undefined : yearOf(plans[index]);
