import { formatDate } from '~/utils/date';

const RectifyStatusEnum: Readonly<Record<number, { statusText: string; background: string; text: string }>> = {
  0: { statusText: '未整改', background: '#FA5741FF', text: '#FA5741FF' },
  1: { statusText: '已整改', background: '#008230FF', text: '#008230FF' },
  2: { statusText: '已关闭', background: '#E5E5E5FF', text: '#666666FF' },
};

type Status = number | null | undefined;
const infoOf = (status: Status) => (typeof status === 'number' ? RectifyStatusEnum[status] : undefined);

export const getLabelInfo = (status: Status) => ({
  statusText: infoOf(status)?.statusText,
  statusBackgroundColor: infoOf(status)?.background,
});

export const getStatusTextColor = (status: Status) => infoOf(status)?.text;

export const statusOptions = Object.entries(RectifyStatusEnum).map(([code, { statusText }]) => ({
  code: Number(code),
  label: statusText,
}));

const DAY = 86_400_000;

/** The short time of a row, which stands under its month. */
export function getDate(time: string | null | undefined) {
  if (!time) return '-';
  const day = formatDate(time);
  const clock = formatDate(time, 'HH:mm');
  if (day === formatDate(Date.now())) return `今天 ${clock}`;
  if (day === formatDate(Date.now() - DAY)) return `昨天 ${clock}`;
  return String(formatDate(time, 'DD日 HH:mm'));
}
