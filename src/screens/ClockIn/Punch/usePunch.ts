import type { PunchCondition, PunchResult } from '~/services/attendance';
import { useStores } from '~/stores/useStores';
import { Toast } from '~/utils/feedback';
import { quietly } from '~/utils/quietly';

export function messageOf({ importSign, isUpdate }: PunchResult) {
  if (isUpdate === 1) return '更新打卡成功';
  return importSign === 0 ? '上班打卡成功' : '下班打卡成功';
}

/** Clocks in or out, and says whether it counted. */
export function usePunch() {
  const { attendanceStore } = useStores();

  return async (judgement: PunchCondition) => {
    try {
      Toast.show(messageOf(await attendanceStore.punch(judgement)), { position: Toast.positions.CENTER });
      attendanceStore.judgePlace({ isSilent: true });
    } finally {
      // Also after a failure: the punch may have counted although its answer was lost.
      quietly(attendanceStore.fetchRecentAttendance());
    }
  };
}
