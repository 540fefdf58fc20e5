interface Level {
  title: string;
  color: string;
}

const colors = ['#09A857', '#FFAA1D', '#E80000'];
const unknown: Level = { title: '无法评估', color: '#000000' };

const levels = (...titles: string[]) => {
  const known = titles.map((title, i) => ({ title, color: colors[i] }));
  return (code: unknown) => known[Number(code) - 1] ?? unknown;
};

/** How a project keeps to its dates, and how its money does. */
export const scheduleLevel = levels('正常', '有延期风险', '延期');
export const fundsLevel = levels('优秀', '良好', '危险');

/** For a reading that the service has put into words. */
export const levelColor = (code: unknown) => colors[Number(code) - 1] ?? colors[2];
