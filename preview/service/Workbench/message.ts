import { uriPrefix } from '~/utils/links';
import { collection } from '../collection';
import { company } from '../data/company';
import { timeAgo } from '../data/dates';
import { largeCompany } from '../data/people';
import type { Endpoints } from '../types';

const message = (
  sequenceId: number,
  poster: string,
  title: string,
  days: number,
  link?: string,
  companyId = company.id,
) => ({
  sequenceId,
  companyId,
  read: days > 2,
  message: {
    gmtCreate: timeAgo(days, '07:45:00'),
    attributes: { poster },
    content: { title, scheme: link && uriPrefix + link },
  },
});

const pcOnly = (title: string, days: number) =>
  `message/pcOnly?title=${encodeURIComponent(title)}&time=${Date.now() - days * 86_400_000}`;

const box = collection(
  [
    message(1, 'SYSTEM', '公告：关于做好冬季施工安全生产工作的通知', 0, 'notice/detail?id=notice-1'),
    message(
      2,
      'WORKING',
      '沈佳怡请您传阅：关于开展冬季施工安全专项检查的通知',
      1,
      'document/detail?id=receive-1&isReceiveRoute=true',
    ),
    message(3, 'reconciliation', '上月钢材对账单已生成', 2),
    message(4, 'Tender', '城北安置房项目的投标文件待上传', 3, pcOnly('城北安置房项目的投标文件待上传', 3)),
    message(5, 'SYSTEM', '公告：实名制考勤上线', 6, 'notice/detail?id=notice-2'),
    message(6, 'SYSTEM', '公告：食堂供餐时间调整', 9, 'notice/detail?id=notice-3'),
    message(7, 'SYSTEM', '公告：实名制考勤上线', 1, 'notice/detail?id=notice-2', largeCompany.id),
  ],
  { name: '消息', key: 'sequenceId' },
);

export const unreadIn = (companyId: string) => box.filter({ companyId, read: false }).length;

export const messages: Endpoints = {
  'POST /message/store/scan/v2': (query, session) =>
    box.page(query, { read: query.read, companyId: query.companyId ?? session.companyId }),
  'GET /message/store/scan/read': ({ sequenceId }) => ({
    unreadMessage: unreadIn(box.change(sequenceId, { read: true }).companyId),
  }),
  'GET /message/store/readStatus': (_, { companyId }) => ({ unreadMessage: unreadIn(companyId) }),
  'GET /message/store/readAll': () => {
    for (const row of box.rows) row.read = true;
  },
  'GET /message/store/getAllUnReadMessage': (_, { companyId }) => unreadIn(companyId),
  'GET /api/common/message/allCompanyRead': () =>
    [company, largeCompany].map(({ id, name }) => ({ id, name, hasRead: unreadIn(id) > 0 })),
};
