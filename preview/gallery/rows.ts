import { people } from '../service/data/people';
import { page } from '../service/types';

export interface Material {
  id: string;
  name: string;
  specification: string;
  count: number;
  applicant: string;
}

const names = ['螺纹钢', '商品混凝土', '镀锌钢管', '阻燃电缆', '加气混凝土砌块', '防水卷材', '脚手架扣件'];
const specifications = [
  'HRB400E Φ22',
  'C30 P8',
  'DN100',
  'WDZ-YJY 4×95+1×50 低烟无卤阻燃聚烯烃护套铜芯电力电缆',
  '600×200×200',
];

export const materials: Material[] = Array.from({ length: 2000 }, (_, i) => ({
  id: `m${i + 1}`,
  name: `${names[i % names.length]} ${i + 1}`,
  specification: specifications[i % specifications.length],
  count: ((i * 37) % 900) + 1,
  applicant: people[i % people.length].userName,
}));

/** A list endpoint over `rows`, as slow as a phone's network. */
export const slowPage =
  <Row extends object>(rows: readonly Row[]) =>
  async ({ search = '', ...query }: { search?: string; current?: number; size?: number }) => {
    await new Promise((resolve) => setTimeout(resolve, 400));
    return page(
      rows.filter((row) => JSON.stringify(row).includes(search)),
      query,
    );
  };
