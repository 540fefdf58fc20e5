import type { PunchRecord } from '~/services/ClockIn/attendance';

type Given = PunchRecord | null | undefined;

/** Hours and minutes of a punch, or that there was none. */
export const punchTime = (record: Given) => record?.attendanceTimeText?.slice(0, 5) || '－:－';

/** In the list of a month every punch that isn't normal stands out. */
export const isException = (record: Given) => Boolean(record?.status) && record?.status !== 1;

/** In a day's details those don't that have been made up, excused or are being decided. */
export const isAbnormal = (record: Given) =>
  Boolean(record?.status) && ![1, 5, 6, 21, 22].includes(Number(record?.status));

/** Whether the person may still ask for a missed punch to be made up. */
export const isRepairable = (record: Given) => record?.status === 7 && record.isRepair === true;
