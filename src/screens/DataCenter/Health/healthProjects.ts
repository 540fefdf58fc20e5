import type { HealthProjectRecord } from '~/services/DataCenter/projectHealth';

export interface MenuOption {
  /** A text stands for no filter. */
  id: number | string;
  title: string;
}

interface HealthMenu {
  label: string;
  field: 'capitalStatusInt' | 'dateExplainInt';
  options: readonly MenuOption[];
}

export const menus: readonly HealthMenu[] = [
  {
    label: '资金健康度',
    field: 'capitalStatusInt',
    options: [
      { id: 'capital', title: '全部' },
      { id: 1, title: '优秀' },
      { id: 2, title: '良好' },
      { id: 3, title: '危险' },
    ],
  },
  {
    label: '工期风险',
    field: 'dateExplainInt',
    options: [
      { id: 'date', title: '全部' },
      { id: 1, title: '正常' },
      { id: 2, title: '有风险' },
      { id: 3, title: '延期' },
    ],
  },
];

const kinds: Record<number, string> = { 1: '在建直营项目', 2: '在建联营项目', 3: '竣工项目' };

interface HealthFilter {
  /** An option of each menu. */
  choices: readonly MenuOption[];
  hasCompleted: boolean;
}

export interface ShownProject extends HealthProjectRecord {
  /** The heading that it stands under, with the number of projects there. */
  section: string;
}

/** The projects that pass, by kind. */
export function shownProjects(
  projects: readonly HealthProjectRecord[] | null | undefined,
  { choices, hasCompleted }: HealthFilter,
): ShownProject[] {
  const passing = (projects ?? []).filter(
    (one) =>
      (hasCompleted || one.proType !== 3) &&
      menus.every(({ field }, i) => typeof choices[i].id === 'string' || one[field] === choices[i].id),
  );
  return Object.entries(kinds).flatMap(([kind, title]) => {
    const members = passing.filter(({ proType }) => proType === Number(kind));
    return members.map((one) => ({ ...one, section: `${title}(${members.length})` }));
  });
}
