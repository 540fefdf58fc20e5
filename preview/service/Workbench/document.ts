import type { DocAddBody, DocRecord } from '~/services/Workbench/document';
import { collection, containing } from '../collection';
import { company } from '../data/company';
import { daysAgo, now, timeAgo } from '../data/dates';
import { file } from '../data/files';
import { me, type Person, people } from '../data/people';
import type { Endpoints } from '../types';

const reader = ({ userId, userName, avatar }: Person) => ({ userId, orgName: userName, avatar });

const circulated = (members: readonly Person[], readCount: number) => ({
  circulatePerson: members.map(reader),
  readPerson: members.slice(0, readCount).map(reader),
  unreadPerson: members.slice(readCount).map(reader),
});

const register = collection<DocRecord & { isReceived: boolean }>(
  [
    {
      id: 'receive-1',
      isReceived: true,
      theme: '关于开展冬季施工安全专项检查的通知',
      number: '杭建监〔总〕42号',
      sender: '杭州市建设工程质量安全监督总站',
      receiver: company.name,
      type: '通知',
      time: daysAgo(1),
      creator: '沈佳怡',
      content: '各在建项目请于本周内完成自查，重点检查临时用电、消防和脚手架，并将自查报告报送监督总站。',
      accessories: [file('专项检查通知.pdf'), file('自查表.xlsx')],
      readOrNot: 1,
      ...circulated(people.slice(0, 5), 3),
      comment: [{ ...reader(people[4]), time: timeAgo(1, '14:10:00'), message: '已安排周四上午自查。' }],
    },
    {
      id: 'receive-2',
      isReceived: true,
      theme: '地下车库顶板配筋设计变更',
      sender: '浙江省城乡建筑设计院',
      receiver: '滨江花园三期项目部',
      type: '设计变更',
      time: daysAgo(8),
      creator: '沈佳怡',
      readOrNot: 0,
    },
    {
      id: 'send-1',
      isReceived: false,
      theme: '关于申请支付第三期工程进度款的函',
      number: '筑安函字18号',
      sender: company.name,
      receiver: '杭州滨江置业有限公司',
      type: '函',
      time: daysAgo(4),
      creator: '孙丽华',
      content: '主体结构已施工至十二层，按合同约定申请支付第三期工程进度款。',
      accessories: [file('进度款申请.pdf')],
      receipt: [file('签收回执.jpg')],
      readOrNot: 1,
      ...circulated([me, people[3], people[11]], 2),
    },
  ],
  { name: '文件', prefix: 'document' },
);

const kind = (path: string, isReceived: boolean): Endpoints => ({
  [`POST /device/${path}/page/v1`]: ({ condition, ...query }: { condition?: string; current?: number }) =>
    register.page(
      query,
      (doc) =>
        doc.isReceived === isReceived && [doc.theme, doc.number, doc.sender, doc.receiver].some(containing(condition)),
    ),
  [`POST /device/${path}/type/list/v1`]: () => [...new Set(register.filter({ isReceived }).map(({ type }) => type))],
  [`POST /device/${path}/add/v1`]: (body: DocAddBody & { circulatePerson?: Person[] }) => {
    const readers = people.filter(
      ({ userId }) => body.circulatePerson?.some((one: Person) => one.userId === userId) ?? true,
    );
    register.add({ ...body, isReceived, creator: me.userName, ...circulated(readers, readers.includes(me) ? 1 : 0) });
  },
});

export const documents: Endpoints = {
  ...kind('receiveDoc', true),
  ...kind('sendDoc', false),
  'GET /device/sendDoc/get/v1': ({ id }) => register.find(id),
  'POST /device/sendDoc/comment/v1': ({ id, message }) => {
    register.change(id, { comment: [...(register.find(id).comment ?? []), { ...reader(me), time: now(), message }] });
  },
};
