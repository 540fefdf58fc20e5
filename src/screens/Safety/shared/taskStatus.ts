interface TaskStatus {
  title: string;
  color: string;
  background: string;
}

const toRectify: TaskStatus = { title: '待整改', color: '#FF1515', background: '#FDF1E8' };

/** How far a check is. */
const SafetyTaskStatusEnum: Readonly<Record<number, TaskStatus>> = {
  0: { title: '待检查', color: '#EF8839', background: '#FDF1E8' },
  1: { title: '合格', color: '#33C669', background: '#E7F8EE' },
  2: toRectify,
  3: { title: '待复检', color: '#FF1515', background: '#FDF1E8' },
};

export const taskStatusOf = (status: number | null | undefined) => SafetyTaskStatusEnum[status ?? -1] ?? toRectify;
