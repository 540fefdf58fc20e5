import { collection, containing } from '../collection';
import { fileUrl } from '../data/files';
import { picture } from '../data/pictures';
import type { Endpoints } from '../types';

const helpEntries = collection(
  [
    [
      '审批',
      '在待办中点开一条审批，查看内容和流程后选择同意、拒绝或转交。自己发起的审批可以催办和撤销，抄送给自己的审批在“抄送我的”里查看。',
      '#E07B2E',
    ],
    [
      '采购单',
      '从采购计划中选择材料，填写供应商、单价和到货日期，提交后进入审批。审批通过的采购单可以用于叫料和收料。',
      '#3A79EF',
    ],
    ['常用功能', '在工作台点“查看全部”即可调整。', '#33A06F'],
    ['收发文', '登记收到和发出的文件，选择传阅人员，随时查看谁已读、谁未读，并在文件下评论。', '#6C7BE0'],
  ].map(([name, introduction, color], index) => ({
    id: `help-${index}`,
    name,
    introduction,
    videoFrame: picture('', color, 300, 176),
    video: { url: fileUrl(`${name}操作演示.png`), title: `${name}操作演示` },
  })),
);

export const help: Endpoints = {
  'POST /auth/back/helper/page': (query) => helpEntries.page(query, { name: containing(query.name) }),
};
