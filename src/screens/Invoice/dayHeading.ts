import dayjs from 'dayjs';

/** The day on which invoices were registered: its large part, and the small one beside it. */
export function dayHeading(day: string, today = dayjs()): [string, string?] {
  const date = dayjs(day);
  const age = today.startOf('day').diff(date.startOf('day'), 'day');
  if (age === 0) return ['今天'];
  if (age === 1) return ['昨天'];
  return [date.format('DD'), date.format(age < 7 || date.isSame(today, 'year') ? '/MM月' : '/MM/YY年')];
}
