import type { PunchPlaceState } from '~/stores/AttendanceStore';
import type { LocationInfo } from '~/stores/LocationStore';

const words: Record<Exclude<PunchPlaceState, 'found'>, string> = {
  unknown: '正在定位...',
  seeking: '正在定位...',
  lost: '没有获取到位置，请打开定位后重新定位',
  unjudged: '暂时无法判断能否打卡，请重新定位',
};

/** What stands beside the button: where the person is, or why it doesn't work. */
export function placeText(state: PunchPlaceState, isInRange: unknown, location: LocationInfo) {
  if (state !== 'found') return words[state];
  const described = location.location as { address?: string } | undefined;
  return isInRange === 1 ? '已进入考勤区域，请点击打卡' : described?.address || location.address || '';
}
