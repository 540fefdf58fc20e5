import dayjs from 'dayjs';

/** Sample records lie near today, whenever that is. A negative count lies ahead. */
export const daysAgo = (days: number) => dayjs().subtract(days, 'day').format('YYYY-MM-DD');

export const now = () => dayjs().format('YYYY-MM-DD HH:mm:ss');

/** What has happened today did so before now. Early in the day, all that lies ahead is put into the last minutes, in its order. */
export function soFar(time: string) {
  const present = dayjs();
  if (present.isAfter(time)) return time;
  const minutesLeft = dayjs(time).endOf('day').diff(time, 'minute');
  const moment = present.subtract(1 + minutesLeft / 100, 'minute');
  return (moment.isSame(present, 'day') ? moment : present).format('YYYY-MM-DD HH:mm:ss').slice(0, time.length);
}

export const timeAgo = (days: number, time = '08:30:00') =>
  days ? `${daysAgo(days)} ${time}` : soFar(`${daysAgo(0)} ${time}`);

export const daysSince = (time: string) => dayjs().startOf('day').diff(time.slice(0, 10), 'day');
