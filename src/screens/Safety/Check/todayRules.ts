import type { SafetyCheckTask } from '~/services/Safety/safety';

interface Today {
  todoList?: readonly SafetyCheckTask[] | null;
  otherList?: readonly SafetyCheckTask[] | null;
}

interface TodayRow {
  /** The section that it stands under. */
  key: string;
  task: SafetyCheckTask;
}

/** What is due comes first, then what people have reported. */
export function todayRows({ todoList, otherList }: Today): TodayRow[] {
  const pending = (todoList ?? []).map((task) => ({ key: `待处理 ${todoList?.length} 项`, task }));
  return [...pending, ...(otherList ?? []).map((task) => ({ key: '其他问题', task }))];
}

export const titleOf = ({ type, name, remark }: Pick<SafetyCheckTask, 'type' | 'name' | 'remark'>) =>
  (type === 0 ? name : remark) || '-';

const fail = { title: '不合格', route: 'SafetyCheckUnQualified' } as const;
const pass = { title: '合格', route: 'SafetyCheckQualified' } as const;
const look = { title: '查看', route: 'SafetyCheckDetail' } as const;
const wait = { title: '复检', route: 'SafetyCheckWaitRectify' } as const;
const again = { title: '复检', route: 'SafetyCheckAgain' } as const;

const steps = { 0: [fail, pass], 1: [look], 2: [wait], 3: [again] } as const;

/** What can be done next with a check of that status. */
export const stepsOf = (status: number | null | undefined) => steps[status as keyof typeof steps] ?? [look];
