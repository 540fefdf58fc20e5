import { collection } from '../collection';
import { daysAgo, now, timeAgo } from './dates';
import { file } from './files';
import { me, people } from './people';
import { type raiseOrder, rectifications } from './rectifications';

export interface SampleInspection {
  id: string;
  projectId: string;
  /** 0 waits to be put right, 1 is put right, 2 was all right, 3 is closed. */
  status: number;
  inspectorId: string;
  time: string;
  problemDesc?: string | null;
  photos?: Parameters<typeof raiseOrder>[0]['photos'];
  rectifierId?: string | null;
  expiryDate?: string | null;
  sourceId?: string;
  processCaption?: string;
  processPhotos?: SampleInspection['photos'];
  processorId?: string;
  processTime?: string;
}

const photo = (name: string) => file(`${name}.jpg`);

let count = 0;
const inspection = (days: number, more: Partial<SampleInspection>): SampleInspection => ({
  id: `inspection-${++count}`,
  projectId: 'p1',
  status: 0,
  inspectorId: me.userId,
  time: days ? timeAgo(days, '15:20:00') : now(),
  expiryDate: daysAgo(days - 4),
  photos: [],
  ...more,
});

export const inspections = collection<SampleInspection>(
  [
    inspection(0, {
      problemDesc: '地下车库坡道照明损坏，夜间通行有风险',
      rectifierId: me.userId,
      inspectorId: 'u5',
      photos: [photo('车库坡道'), photo('坡道灯具')],
    }),
    inspection(0, { status: 2, problemDesc: '塔吊限位、钢丝绳检查正常', photos: [photo('塔吊')] }),
    inspection(1, {
      problemDesc: rectifications.find('rectify-4').problemDesc,
      rectifierId: 'u3',
      inspectorId: 'u2',
      sourceId: 'rectify-4',
      photos: ['外墙', '保温板', '空鼓', '粘结面', '东立面'].map(photo),
    }),
    inspection(3, {
      status: 1,
      problemDesc: '配电箱前堆放模板，通道不畅',
      rectifierId: 'u3',
      processorId: 'u3',
      processTime: timeAgo(2, '10:05:00'),
      processCaption: '模板已移至堆场，通道划线保持畅通。',
      processPhotos: [photo('通道')],
      photos: [photo('配电箱')],
    }),
    inspection(6, { status: 3, problemDesc: '围挡广告布破损', rectifierId: 'u7' }),
    inspection(8, {
      status: 1,
      problemDesc: '材料堆场排水沟堵塞',
      rectifierId: 'u6',
      processorId: 'u6',
      processTime: timeAgo(7, '09:30:00'),
      processCaption: '已清淤',
      inspectorId: 'u8',
    }),
  ],
  { name: '巡检记录', prefix: 'inspection-' },
);

export const nameOf = (userId: string | null | undefined) => people.find((one) => one.userId === userId)?.userName;
