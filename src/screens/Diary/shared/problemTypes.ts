/** What kind of problem was found on the site; the others come last. */
export const ProblemTypeEnum = {
  MATERIAL: 1,
  PROGRESS: 2,
  SAFETY: 3,
  QUALITY: 4,
  PEOPLE: 5,
  MACHINE: 6,
  OTHER: 0,
} as const;

export const typeTextMap: Readonly<Record<number, string>> = {
  1: '材料问题',
  2: '进度问题',
  3: '安全问题',
  4: '质量问题',
  5: '人员问题',
  6: '机械问题',
  0: '其他问题',
};

export const problemTypeOptions = Object.values(ProblemTypeEnum).map((value) => ({ value, label: typeTextMap[value] }));
