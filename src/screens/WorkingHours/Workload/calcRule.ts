import type { WorkloadCalcRule } from '~/services/WorkingHours/workload';

/** The rule as the person sees and changes it. */
export interface RuleForm {
  isOpenLimit: boolean;
  isOpenOvertime: boolean;
  minHours: number;
  workConvert: number;
  overCalcRule: number;
  /** 18:30 */
  overStartTime?: string;
  overEndTime?: string;
}

const isTime = (text: unknown): text is string => typeof text === 'string' && /^\d{1,2}:\d{2}/.test(text);
const timeOf = (text: unknown) => (isTime(text) ? text.slice(0, 5).padStart(5, '0') : undefined);

/** What a rule that never had times is saved with, while overtime is off. */
const hasNoTimes = ({ isOpenOvertime, overStartTime, overEndTime }: WorkloadCalcRule) =>
  isOpenOvertime !== 1 && timeOf(overStartTime) === '00:00' && timeOf(overEndTime) === '00:00';

export const toForm = (rule: WorkloadCalcRule): RuleForm => ({
  isOpenLimit: rule.isOpenLimit === 1,
  isOpenOvertime: rule.isOpenOvertime === 1,
  minHours: Number(rule.minHours) || 8,
  workConvert: Number(rule.workConvert) || 8,
  overCalcRule: Number(rule.overCalcRule) || 2,
  overStartTime: hasNoTimes(rule) ? undefined : timeOf(rule.overStartTime),
  overEndTime: hasNoTimes(rule) ? undefined : timeOf(rule.overEndTime),
});

export const toRule = (id: string | undefined, form: RuleForm): WorkloadCalcRule => ({
  id,
  isOpenLimit: form.isOpenLimit ? 1 : 0,
  isOpenOvertime: form.isOpenOvertime ? 1 : 0,
  overCalcRule: form.overCalcRule,
  minHours: form.minHours,
  workConvert: form.workConvert,
  overStartTime: form.overStartTime ?? '00:00',
  overEndTime: form.overEndTime ?? '00:00',
});

const [SAME_DAY, NEXT_DAY] = ['当天', '第二天'];
export const endDays = [SAME_DAY, NEXT_DAY];

/** An end that isn't later than the start lies on the next day. */
export const endDayOf = (start = '00:00', end = '00:00') => (start < end ? SAME_DAY : NEXT_DAY);

/** 当天下午18:30 */
export const sayTime = (day: string, time: string) => `${day}${time >= '12' ? '下午' : '上午'}${time}`;

/** Why an end can't be taken on the day that was picked for it. */
export function faultOfEnd(start = '00:00', end: string, day: string) {
  if (day === endDayOf(start, end)) return;
  return day === SAME_DAY ? '结束时间不能小于开始时间' : '加班设置时间间隔不能超过24小时';
}

export function faultOfHours(
  { minHours, workConvert }: Pick<RuleForm, 'minHours' | 'workConvert'>,
  changed: 'minHours' | 'workConvert',
) {
  if (minHours <= workConvert) return;
  return changed === 'minHours' ? '最小工时不能大于标准工时' : '标准工时不能小于最小工时';
}
