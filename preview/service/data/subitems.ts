import { collection } from '../collection';

export interface SampleSubitem {
  id: string;
  projectId: string;
  name: string;
  salaryUnit: string;
  salaryRule: number | string;
  /** Who takes part, by their `baseId`. */
  baseIds: string[];
}

const subitem = (
  index: number,
  name: string,
  salaryRule: number,
  salaryUnit: string,
  people: number,
  projectId = 'p1',
): SampleSubitem => ({
  id: `sub-item${index}`,
  projectId,
  name,
  salaryRule,
  salaryUnit,
  baseIds: Array.from({ length: people }, (_, i) => `b${i + 1}`),
});

export const subitems = collection<SampleSubitem>(
  [
    subitem(1, '一号楼主体钢筋绑扎', 650, '吨', 6),
    subitem(2, '地下室底板钢筋绑扎', 580, '吨', 4),
    subitem(3, '楼梯间钢筋绑扎', 720.5, '吨', 2),
    subitem(4, '二次结构植筋', 3.5, '个', 1),
    subitem(5, '地下车库顶板后浇带超前止水及加强钢筋网片安装', 42, '平方米', 0),
    subitem(6, '教学楼外墙砌筑', 95, '立方米', 0, 'p2'),
  ],
  { name: '施工分项', prefix: 'sub-item' },
);
