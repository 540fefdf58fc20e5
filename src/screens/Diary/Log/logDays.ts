import { brightBlueColor } from '~/theme/colors';
/** How a day's log stands. */
export const ConstructionLogDayStatusEnum = { WRITTEN: 0, MISSED: 1, LATE: 2, IGNORED: 3 } as const;

interface DayLook {
  color?: string;
  text?: string;
  mayWrite?: boolean;
}

const looks: { [status: number]: DayLook } = {
  [ConstructionLogDayStatusEnum.WRITTEN]: {},
  [ConstructionLogDayStatusEnum.MISSED]: { color: '#E90D0D', text: '当前施工日志未提交，不可补写～' },
  [ConstructionLogDayStatusEnum.LATE]: { color: '#FFA705', text: '当前施工日志可补交，马上去写～', mayWrite: true },
  [ConstructionLogDayStatusEnum.IGNORED]: { color: '#A0A0A0', text: '当前施工日志已忽略，无法查看～' },
};

/** What a day says, and whether its log may be written. Only today is invited to without a status. */
export const dayLook = (status: number | null | undefined, isToday: boolean): DayLook =>
  looks[status ?? -1] ??
  (isToday ? { color: brightBlueColor, text: '今日还未提交施工日志，马上去写～', mayWrite: true } : {});

/** The dots that a month explains. */
export const legend = [
  ['未提交', ConstructionLogDayStatusEnum.MISSED],
  ['已忽略', ConstructionLogDayStatusEnum.IGNORED],
  ['补交提醒', ConstructionLogDayStatusEnum.LATE],
] as const;
