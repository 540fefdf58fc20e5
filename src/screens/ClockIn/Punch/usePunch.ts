import { useHere } from '~/components/hooks/useHere';
import type { PunchResult } from '~/services/ClockIn/attendance';
import { useStores } from '~/stores/useStores';
import { confirm, Toast } from '~/utils/feedback';
import { quietly } from '~/utils/quietly';
import { isArrival, mayPunch } from './placeText';

export function messageOf({ importSign, isUpdate }: PunchResult) {
  if (isUpdate === 1) return '更新打卡成功';
  return importSign === 0 ? '上班打卡成功' : '下班打卡成功';
}

/** Clocks in or out, asks first where that would be late or early, and says whether it counted. */
export function usePunch() {
  const { attendanceStore } = useStores();
  const here = useHere();

  return async () => {
    const place = await here(attendanceStore.placeOfNow());
    const { isAbnormal, importSign } = place.judgement;
    if (!mayPunch(place.judgement)) return;
    if (isAbnormal === 1) await confirm(isArrival(importSign) ? '确定要迟到打卡吗？' : '确定要早退打卡吗？');
    try {
      Toast.show(messageOf(await attendanceStore.punch(place)), { position: Toast.positions.CENTER });
      attendanceStore.judgePlace({ isSilent: true });
    } finally {
      // Also after a failure: the punch may have counted although its answer was lost.
      quietly(attendanceStore.fetchRecentAttendance());
    }
  };
}
