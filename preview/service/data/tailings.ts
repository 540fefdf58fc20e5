import type { TailingItem } from '~/services/Tailings/tailing';
import { collection } from '../collection';
import { fileUrl } from './files';
import { me, people } from './people';
import { projects } from './projects';

export type SampleTailing = Omit<TailingItem, 'projectId' | 'number'> & { projectId: string; number: number };

let count = 0;
const tailing = (
  projectId: string,
  tailingsName: string,
  number: number,
  unit: string,
  more: Partial<SampleTailing> = {},
): SampleTailing => ({
  id: `tl${++count}`,
  projectId,
  tailingsName,
  number,
  unit,
  photoUrl: [fileUrl(`${tailingsName}.jpg`)],
  putawayState: 1,
  ...more,
});

/** What each project has left over, also what it doesn't offer at present. */
export const tailings = collection<SampleTailing>(
  [
    tailing('p1', '方木', 86, '根', {
      model: '50×70×3000',
      remark: '堆放在2号楼东侧堆场，七成新，需自备车辆',
      photoUrl: [fileUrl('方木.jpg'), fileUrl('方木堆场.jpg'), fileUrl('方木截面.png')],
    }),
    tailing('p1', '覆膜竹胶板', 42, '张', { model: '1220×2440×15', brand: '森工' }),
    tailing('p1', '盘扣钢管', 12.5, '吨', { model: 'φ48×3.2', brand: '天钢', putawayState: 2 }),
    tailing('p1', 'B1级阻燃挤塑聚苯乙烯泡沫保温板切割余料', 0.5, '立方米', {
      model: '600×1200×50（含少量破角板）',
      photoUrl: [fileUrl('缺失的照片.jpg')],
    }),
    tailing('p1', '密目安全网', 0, '张', { model: '1.8×6m', putawayState: 2, photoUrl: [fileUrl('安全网.jpg')] }),
    tailing('p3', 'HRB400E螺纹钢', 3.26, '吨', {
      model: 'φ25',
      brand: '沙钢',
      remark: '9米定尺，剪切余料不足2米的已剔除',
    }),
    tailing('p3', '碗扣架立杆', 240, '根', { model: 'LG-300' }),
    tailing('p3', '土工布', 6, '卷', { model: '300g/㎡', photoUrl: [fileUrl('缺失的照片.jpg')] }),
    tailing('p4', 'YJV电力电缆', 180, '米', { model: '4×95+1×50', brand: '远东', remark: '整盘余量，未开封' }),
    tailing('p4', '热镀锌桥架', 65, '米', { model: '200×100', brand: '' }),
    tailing('p4', '镀锌钢管', 38, '根', { model: 'DN100' }),
  ],
  { name: '尾料', prefix: 'tl-new' },
);

/** Whom others call about a project's tailings. The second project has yet to name somebody. */
export const tailingContacts: Record<string, { contactName: string; contactPhone: string } | undefined> = {
  p1: { contactName: me.userName, contactPhone: me.phone },
  p3: { contactName: people[2].userName, contactPhone: people[2].phone },
  p4: { contactName: people[11].userName, contactPhone: people[11].phone },
};

/** Where the projects lie along the river, in kilometres. */
const places: Record<string, number> = { p1: 0, p2: 4.6, p3: 18.2, p4: 11.3 };
export const distanceBetween = (one: string, other: string) =>
  Number(Math.abs((places[one] ?? 0) - (places[other] ?? 0)).toFixed(1));

export const tailingNames = [
  ['方木', '根'],
  ['覆膜竹胶板', '张'],
  ['木模板', '张'],
  ['盘扣钢管', '吨'],
  ['扣件', '个'],
  ['HRB400E螺纹钢', '吨'],
  ['密目安全网', '张'],
  ['加气混凝土砌块', '立方米'],
  ['YJV电力电缆', '米'],
  ['镀锌钢管', '根'],
  ['挤塑保温板', '立方米'],
  ['防水卷材', '卷'],
].map(([name, unit], index) => ({ id: `tn${index + 1}`, name, unit }));

export const projectOf = (id: string) => projects.find((one) => one.id === id);
