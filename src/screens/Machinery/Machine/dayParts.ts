export const dayParts = [
  { name: '上午', start: 'morningStart', end: 'morningEnd', from: 0, to: 11 },
  { name: '下午', start: 'afternoonStart', end: 'afternoonEnd', from: 12, to: 17 },
  { name: '晚上', start: 'eveningStart', end: 'eveningEnd', from: 18, to: 23 },
] as const;

export type WorkTimes = Partial<Record<(typeof dayParts)[number]['start' | 'end'], string>>;

export function faultOfPeriods(times: WorkTimes) {
  const half = dayParts.find(({ start, end }) => !times[start] !== !times[end]);
  if (half) return `请选择${half.name}${times[half.start] ? '结束' : '开始'}时间`;
  if (dayParts.some(({ start, end }) => times[start] && (times[end] ?? '') <= times[start]))
    return '结束时间需大于开始时间';
}

export const periodsText = (times: WorkTimes = {}) =>
  dayParts.flatMap(({ start, end }) => (times[start] ? `${times[start]}-${times[end]}` : [])).join('\n');
