/** How the work of a day went. */
export const DiaryEvaluationEnum = { GOOD: 1, AVERAGE: 2, POOR: 3 } as const;

export const evaluations = [
  { id: DiaryEvaluationEnum.GOOD, title: '很好' },
  { id: DiaryEvaluationEnum.AVERAGE, title: '一般' },
  { id: DiaryEvaluationEnum.POOR, title: '很差' },
];

const asOptions = (labels: readonly string[]) => labels.map((label) => ({ value: label, label }));

export const weatherOptions = asOptions(
  '晴 多云 阴 雾 雷阵雨 小雨 中雨 大雨 暴雨 雨夹雪 小雪 中雪 大雪 暴雪 沙尘暴'.split(' '),
);

export const windPowerOptions = asOptions([...Array.from({ length: 16 }, (_, i) => `${i + 1}级`), '17级+']);
