import dayjs from 'dayjs';

/** Sample records lie near today, whenever that is. A negative count lies ahead. */
export const daysAgo = (days: number) => dayjs().subtract(days, 'day').format('YYYY-MM-DD');

export const timeAgo = (days: number, time = '08:30:00') => `${daysAgo(days)} ${time}`;

export const now = () => dayjs().format('YYYY-MM-DD HH:mm:ss');

export const daysSince = (time: string) => dayjs().startOf('day').diff(time.slice(0, 10), 'day');
