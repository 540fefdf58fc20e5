import type { MyUrge, UrgeRecord } from '~/services/Supervision/exception';
import { collection } from '../collection';
import { daysSince, now, timeAgo } from './dates';
import { fileUrl } from './files';
import { people } from './people';

export interface SampleUrge extends MyUrge {
  id: string;
  outId: string;
  /** One record can be late in two ways. */
  exceptionType?: string;
}

const OPEN = 1;
const FINISHED = 2;

const urge = (outId: string, userId: string, days: number, more: Partial<SampleUrge>): SampleUrge => {
  const { userName, phone } = people.find((one) => one.userId === userId) ?? people[0];
  return {
    id: `urge-${outId}-${days}`,
    outId,
    userId,
    userName,
    userMobile: phone,
    gmtCreated: timeAgo(days, '09:12:00'),
    whetherCall: 0,
    whetherUrge: 1,
    status: OPEN,
    projectName: '滨江花园三期',
    ...more,
  };
};

/** What `me` has called or urged about, the newest first. */
export const urges = collection<SampleUrge>(
  [
    urge('insurance-2', 'u11', 3, {
      exceptionType: '03',
      exceptionName: '保险临期未处理',
      detailName: '建筑工程一切险',
      projectName: null,
      whetherCall: 1,
    }),
    urge('ct-old', 'u10', 9, {
      exceptionName: '合同超时未签署',
      detailName: '外墙保温分包合同',
      affiliatedInfo: '杭州恒固保温工程有限公司',
      status: FINISHED,
      gmtModified: timeAgo(7, '15:40:00'),
      reply: '已与对方盖章签署，扫描件见附件。',
      url: ['合同首页.jpg', '签字页.jpg', '盖章页.jpg'].map(fileUrl),
    }),
    urge('pay-old', 'u4', 21, {
      exceptionName: '无发票付款',
      detailName: '杭州建达商品混凝土有限公司',
      affiliatedInfo: '商品混凝土采购合同',
      status: FINISHED,
      gmtModified: timeAgo(20, '10:05:00'),
      url: [],
    }),
  ],
  { name: '催办记录', prefix: 'urge-' },
);

/** The latest about a late record. */
export const urgeOf = (outId: string, exceptionType?: string): UrgeRecord | undefined =>
  urges.rows.find(
    (one) => one.outId === outId && (!exceptionType || !one.exceptionType || one.exceptionType === exceptionType),
  );

interface Flag {
  whetherCall?: unknown;
  whetherUrge?: unknown;
}

/** Records a call or an urge: the next lookup finds it, and an urge is followed up under 我的催办. */
export function noteUrge(outId: string, { whetherCall, whetherUrge }: Flag, about: Partial<SampleUrge>) {
  const before = urgeOf(outId, about.exceptionType) as SampleUrge | undefined;
  const isNew = !before || before.status === FINISHED;
  const record = isNew ? urges.add({ outId, status: OPEN, whetherCall: 0, whetherUrge: 0 }) : before;
  Object.assign(record, about, { gmtCreated: now() });
  // The query of a GET holds texts.
  if (Number(whetherCall)) record.whetherCall = 1;
  if (Number(whetherUrge)) record.whetherUrge = 1;
  return true;
}

export const myUrges = ({ status, exceptionName = '' }: { status: number; exceptionName?: string }) =>
  urges
    .filter(
      (one) => one.whetherUrge === 1 && one.status === status && (one.exceptionName ?? '').includes(exceptionName),
    )
    .map((one) => ({ ...one, waitingDay: -daysSince(String(one.gmtCreated)) }));
