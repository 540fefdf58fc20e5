import type { PunchCondition } from '~/services/ClockIn/attendance';
import type { PunchPlace } from '~/stores/ClockIn/AttendanceStore';

/** A late or early punch is allowed too, once it is confirmed. */
export const mayPunch = ({ isValidRange, isAbnormal }: PunchCondition) =>
  isValidRange === 0 && (isAbnormal === 0 || isAbnormal === 1);

export const isArrival = (importSign: PunchCondition['importSign']) => (importSign ?? 0) === 0;

const words: Record<Exclude<PunchPlace['state'], 'found'>, string> = {
  unknown: '正在定位...',
  seeking: '正在定位...',
  lost: '没有获取到位置，请打开定位后重新定位',
  unjudged: '暂时无法判断能否打卡，请重新定位',
};

/** What stands beside the button: where the person is, and why it doesn't work. */
export function placeText(state: PunchPlace['state'], judgement: PunchCondition, address = '') {
  if (state !== 'found') return words[state];
  return mayPunch(judgement) ? address : `${address}（现在不能打卡）`;
}
