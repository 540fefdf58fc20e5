import dayjs from 'dayjs';
import type { FieldOption } from '~/components/form/fields/options';
import type { NotepadEntry } from '~/services/SiteCircle/notepad';

/** How often a note reminds; the numbers are the service's. */
export const ReminderCycleEnum = { once: 0, daily: 1, weekly: 7, monthly: 30 } as const;

export const cycleOptions: readonly FieldOption[] = [
  { value: ReminderCycleEnum.once, label: '仅在指定时间提醒一次' },
  { value: ReminderCycleEnum.daily, label: '每日一次' },
  { value: ReminderCycleEnum.weekly, label: '每周一次' },
  { value: ReminderCycleEnum.monthly, label: '每月一次' },
];

const weekdays = [...'一二三四五六日'].map((day, i) => ({ value: i + 1, label: `周${day}` }));
const monthDays = Array.from({ length: 31 }, (_, i) => ({ value: i + 1, label: `每月${i + 1}日` }));

/** The days among which a weekly or monthly reminder has one. */
export const dayOptions = (cycle: unknown): readonly FieldOption[] =>
  Number(cycle) === ReminderCycleEnum.monthly ? monthDays : weekdays;

/** The service may send numbers as texts. */
export const labelOf = (options: readonly FieldOption[], value: unknown) =>
  options.find((option) => String(option.value) === String(value))?.label;

type Reminder = Partial<Pick<NotepadEntry, 'cycle' | 'remindDate' | 'remindTime'>>;

/** When a note reminds that does so once, 2024-05-10 08:00. */
export const onceAt = ({ cycle, remindDate, remindTime }: Reminder) =>
  Number(cycle) === ReminderCycleEnum.once && remindDate ? `${remindDate} ${remindTime}` : undefined;

/** Nobody would ever hear of such a reminder. */
export const hasPassed = (reminder: Reminder) => (onceAt(reminder) ?? '~') < dayjs().format('YYYY-MM-DD HH:mm');
