/**
 * Numbers the types of log entries and gives each one the colors of its label. The table of looks
 * stays private, and lookOfType falls back to `unknown` for null or an unlisted number.
 */
export enum ScheduleLogTypeEnum {
  unknown = 0,
  create = 1,
  add = 2,
  delete = 3,
  change = 4,
  clockIn = 5,
  changeClockIn = 6,
  changePeriod = 7,
}

/**
 * Each look pairs a text color with the same color at 20% opacity behind it.
 */
const blue = { color: 'rgba(58, 121, 239, 1)', backgroundColor: 'rgba(58, 121, 239, 0.2)' };
const orange = { color: 'rgba(255, 127, 60, 1)', backgroundColor: 'rgba(255, 127, 60, 0.2)' };
const red = { color: 'rgba(255, 21, 21, 1)', backgroundColor: 'rgba(255, 21, 21, 0.2)' };

/**
 * The Record type makes a new enum member fail to compile until it has a look.
 */
const scheduleLogTypes: Record<ScheduleLogTypeEnum, typeof blue> = {
  [ScheduleLogTypeEnum.unknown]: blue,
  [ScheduleLogTypeEnum.create]: orange,
  [ScheduleLogTypeEnum.add]: orange,
  [ScheduleLogTypeEnum.delete]: orange,
  [ScheduleLogTypeEnum.change]: red,
  [ScheduleLogTypeEnum.clockIn]: blue,
  [ScheduleLogTypeEnum.changeClockIn]: red,
  [ScheduleLogTypeEnum.changePeriod]: red,
};

/** What a type's label looks like; one that is new to us looks like an unknown one. */
export const lookOfType = (type: number | null | undefined) =>
  scheduleLogTypes[type as ScheduleLogTypeEnum] ?? scheduleLogTypes[ScheduleLogTypeEnum.unknown];
