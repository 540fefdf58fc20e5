import { collection } from '../collection';
import { timeAgo } from './dates';
import { fileUrl } from './files';
import { me } from './people';

/** A photo of the watermark camera as the service keeps it. */
export interface SamplePhoto {
  key: string;
  url: string;
  userId: string;
  projectId: string;
  watermarkType: string;
  takenAt: string;
}

const subjects = ['梁板钢筋', '模板支撑', '临边防护', '塔吊基础', '材料进场', '混凝土浇筑', '外墙保温', '配电箱'];
const takers = [me.userId, 'u3', 'u5', 'u3', 'u8', 'u3', 'u6'];
const types = ['工程记录', '施工日志', '工程记录', '安全隐患', '质量巡检'];

/** Fewer each day back, the newest first. */
const days = [14, 9, 11, 6, 0, 8, 3, 5, 12, 4, 7, 2];

export const photos = collection<SamplePhoto, 'key'>(
  days.flatMap((count, day) =>
    Array.from({ length: count }, (_, i) => ({
      key: `photo-${day}-${i}`,
      url: fileUrl(`${subjects[(day + i) % subjects.length]}${i + 1}.jpg`),
      userId: takers[(day * 3 + i) % takers.length],
      projectId: i % 5 === 4 ? 'p2' : 'p1',
      watermarkType: types[(day + i) % types.length],
      takenAt: timeAgo(day, `${String(17 - Math.floor((i * 10) / count)).padStart(2, '0')}:${10 + i}:00`),
    })),
  ),
  { name: '照片', key: 'key', prefix: 'photo-new' },
);
