import { confirm } from '~/utils/feedback';
import type { FieldValue } from '../types';

/** One choice; the form keeps its value, which may be a record. */
export interface FieldOption {
  label: string;
  value: FieldValue;
}

/** Records are the same when they say the same, as those of a draft do; 1 and "1" are not. */
export const isSame = (a: FieldValue, b: FieldValue) => JSON.stringify(a) === JSON.stringify(b);

export interface SwitchQuestion {
  /** Asks before a change whether what depends on the choice may be cleared. */
  isRule?: boolean;
  ruleText?: string;
}

/** Whether the person lets the choice change, after which the screen clears what depended on it. */
export async function maySwitch({ isRule, ruleText }: SwitchQuestion) {
  if (!isRule) return true;
  const question = ruleText ?? '您正在切换租赁类型，是否清空已添加的租赁物信息?';
  return confirm(question, '提示', { cancel: '清空', confirm: '不清空' }).then(
    () => false,
    () => true,
  );
}
