import type { CircleMoment, MomentComment, MomentContent } from '~/services/SiteCircle/siteCircle';
import { collection } from '../collection';
import { now, timeAgo } from './dates';
import { file } from './files';
import { me, people } from './people';
import { projects } from './projects';
import { rectifications, type SampleOrder } from './rectifications';

/** A moment as the service keeps it; a problem's own fields are those of its rectification order. */
export interface SampleMoment {
  id: string;
  origin: string;
  gmtCreate: string;
  publisherId: string;
  projectId?: string;
  orderId?: string;
  /** A problem that was put right on the spot has nobody to rectify it. */
  content?: MomentContent;
  favoredBy: string[];
}

interface SampleComment {
  id: string;
  momentId: string;
  userId: string;
  content: string;
  gmtCreate: string;
  /** The comment that it answers. */
  parentId?: string;
}

const nameOf = (userId?: string | null) => people.find((one) => one.userId === userId)?.userName;
const personOf = (userId?: string | null) => {
  const person = people.find((one) => one.userId === userId);
  return { userId, username: person?.userName, avatar: person?.avatar };
};

let count = 0;
const moment = (
  days: number,
  origin: string,
  publisherId: string,
  content?: MomentContent,
  { gmtCreate, ...more }: Partial<SampleMoment> = {},
): SampleMoment => ({
  id: `moment${++count}`,
  origin,
  publisherId,
  projectId: 'p1',
  gmtCreate: gmtCreate ?? timeAgo(days, `${String(17 - (count % 9)).padStart(2, '0')}:${10 + count}:00`),
  content,
  favoredBy: [],
  ...more,
});

const ofOrder = (order: SampleOrder) =>
  moment(0, 'rectification_form', order.proposerId, undefined, {
    gmtCreate: order.createTime,
    projectId: order.projectId,
    orderId: order.id,
  });

const material = { supplierName: '杭州恒固钢材有限公司', itemTypeNumber: 3, materialNameJoin: '螺纹钢、盘螺、线材' };

const log =
  '今日完成3号楼四层梁板钢筋绑扎及模板加固，浇筑混凝土120立方。塔吊运转正常，现场木工22人、钢筋工18人、混凝土工9人。\n下午有阵雨，已覆盖钢筋加工棚。明日计划浇筑四层柱，并完成五层放线。请各班组提前备好材料，注意用电安全。';

export const moments = collection<SampleMoment>(
  [
    moment(0, 'construction_log', 'u3', {
      content: log,
      photos: ['三层绑扎', '模板加固', '浇筑', '塔吊', '放线'].map((name) => file(`${name}.jpg`)),
      position: '3号楼四层',
    }),
    moment(0, 'inspection', 'u8', { content: '钢筋间距、保护层厚度符合要求', photos: [file('钢筋间距.jpg')] }),
    moment(1, 'receipt', 'u6', { ...material, date: timeAgo(1) }),
    moment(1, 'purchasing_list', 'u2', { materialCount: 2, materialNames: '止水钢板、膨胀止水条' }),
    moment(2, 'stock', 'u6', {
      sourceName: '出库单',
      source: 2,
      stockName: '一号仓库',
      typeName: '领料出库',
      date: timeAgo(2).slice(0, 10),
      materialNameJoin: '安全网、扣件',
    }),
    moment(2, 'mechanical_workload', 'u3', {
      mechanicalWorkloads: [
        { materialName: '汽车吊', specification: '25吨', unit: '台班', workingHours: 1, periodTypeText: '台班' },
        { materialName: '挖掘机', workingHours: 6, periodType: 8, otherUnit: '小时' },
      ],
    }),
    moment(3, 'contract', me.userId, {
      categoryText: '签订了支出合同',
      effectiveStatus: 1,
      contractName: '塔吊租赁合同',
      partyBUnit: '绍兴大通塔吊租赁有限公司',
      amountTaxIncluded: 486000,
      amountTaxFree: 430088.5,
      taxRate: 13,
    }),
    moment(3, 'invoice', 'u4', {
      natureText: '进项发票',
      auditStatus: 3,
      counterPartyName: '杭州恒固钢材有限公司',
      enterDate: timeAgo(3),
      billingAmountTax: 113000,
      taxAmount: 13000,
    }),
    moment(4, 'contact_list', 'u10', {
      contactNo: 'LXD-012',
      statusText: '审批通过',
      contactTime: timeAgo(4),
      costAdjust: -1,
      costAdjustText: '减少',
      costAdjustAmount: 12000,
      durationAdjust: 0,
      durationAdjustText: '不变',
    }),
    moment(5, 'settlement', 'u10', {
      typeText: '材料',
      settlementDay: timeAgo(5).slice(0, 10),
      supplierName: '杭州恒固钢材有限公司',
      settlementAmount: 130548,
      payableAmount: 104438.4,
    }),
    moment(6, 'piecemeal_record', 'u2', { ...material, materialNameJoin: '铁钉、扎丝、手套' }),
    moment(8, 'called', 'u3', material),
    moment(8, 'daily_lease', 'u6', {
      materialName: '钢管',
      length: 1200,
      lengthUnitName: '米',
      supplierName: '杭州宏力机械租赁有限公司',
      settlementInCount: 1200,
      settlementOutCount: 0,
    }),
    moment(9, 'other_fees', 'u3', {
      content: '塔吊附墙安装',
      supplierName: '绍兴大通塔吊租赁有限公司',
      quantity: 2,
      price: 3000,
      otherFees: [{ remarkName: '夜间施工', remarkCost: 500 }],
      totalPrice: 6500,
    }),
    moment(12, 'labor_wages', 'u4', {
      month: timeAgo(30).slice(0, 7),
      supplierName: '浙江众建劳务有限公司',
      teamName: '木工一班',
      settlementWages: 186400,
    }),
    moment(2, 'construction_log', 'u9', { content: '操场看台基础开挖完成' }, { projectId: 'p2' }),
    ...rectifications.rows.map(ofOrder),
  ],
  { name: '动态', prefix: 'moment' },
);

export const comments = collection<SampleComment>(
  [
    ['comment1', 'moment1', 'u5', '雨后注意检查配电箱'],
    ['comment2', 'moment1', me.userId, '收到，明早安排电工', 'comment1'],
    ['comment3', 'moment1', 'u3', '已通知电工班', 'comment2'],
    ['comment4', 'moment1', 'u5', '好的', 'comment3'],
    ['comment5', 'moment1', 'u2', '柱筋明天上午到场'],
    ['comment6', 'moment1', 'u8', '浇筑前叫我验筋'],
    ['comment7', 'moment1', 'u7', '资料已归档'],
  ].map(([id, momentId, userId, content, parentId]) => ({
    id,
    momentId,
    userId,
    content,
    parentId,
    gmtCreate: timeAgo(0, '18:05:00'),
  })),
  { name: '评论', prefix: 'comment' },
);

const commentsOf = (momentId: string, parentId?: string): MomentComment[] =>
  comments
    .filter((one) => one.momentId === momentId && one.parentId === parentId)
    .map(({ id, userId, content, gmtCreate }) => ({
      id,
      momentId,
      content,
      gmtCreate,
      memberInfo: personOf(userId),
      self: userId === me.userId,
      comments: commentsOf(momentId, id),
    }));

const problemOf = (orderId: string): MomentContent => {
  const { id, problemDesc, photos, position, proposerId, rectifierId, rectifierName, status, expiryDate } =
    rectifications.find(orderId);
  return {
    id,
    type: 1,
    content: problemDesc,
    photos: photos as MomentContent['photos'],
    position,
    recorderId: proposerId,
    recorderName: nameOf(proposerId),
    rectifierId,
    rectifierName: nameOf(rectifierId) ?? rectifierName,
    rectifierSelected: rectifierId ? 1 : 0,
    status,
    expiryDate,
  };
};

/** A moment as `me` sees it. */
export const shownMoment = (one: SampleMoment): CircleMoment => {
  const { id, origin, gmtCreate, publisherId, projectId, orderId, content, favoredBy } = one;
  return {
    id,
    origin,
    gmtCreate,
    favor: favoredBy.includes(me.userId),
    publisher: personOf(publisherId),
    comment: commentsOf(id),
    operators: publisherId === me.userId ? [{ code: 'delete' }] : [],
    content: {
      id,
      recorderId: publisherId,
      recorderName: nameOf(publisherId),
      projectId,
      projectName: projects.find((project) => project.id === projectId)?.name,
      ...content,
      ...(orderId && problemOf(orderId)),
    },
  };
};

export const addMoment = (fields: Omit<SampleMoment, 'id' | 'gmtCreate' | 'publisherId' | 'favoredBy'>) =>
  moments.add({ gmtCreate: now(), publisherId: me.userId, favoredBy: [], ...fields });

export interface SampleMessage {
  id: string;
  momentId: string;
  fromId: string;
  title: string;
  content?: string;
  gmtCreate: string;
  pictures?: { name: string; url: string }[];
  isRead: boolean;
}

const message = (index: number, days: number, fromId: string, title: string, more?: Partial<SampleMessage>) => ({
  id: `message${index}`,
  momentId: 'moment1',
  fromId,
  title,
  gmtCreate: timeAgo(days, `1${index % 10}:20:00`),
  isRead: false,
  ...more,
});

/** What colleagues have told `me` about moments. */
export const momentMessages = collection<SampleMessage>(
  [
    message(1, 0, 'u3', '回复了你的评论', { content: '已通知电工班' }),
    message(2, 0, 'u5', '评论了你的动态', { content: '已复查，合格' }),
    message(3, 1, 'u8', '指派你整改问题', { pictures: [file('塔吊基坑积水.jpg'), file('警示标志.jpg')] }),
    message(4, 1, 'u2', '赞了你的动态'),
    message(5, 6, 'u7', '评论了你的动态', { content: '资料已归档', isRead: true }),
    message(6, 9, 'u3', '回复了整改', { pictures: [file('防护栏杆.jpg')], isRead: true }),
  ],
  { name: '消息' },
);

export const shownMessage = ({ fromId, isRead: _, ...rest }: SampleMessage) => ({
  ...rest,
  fromMemberInfo: personOf(fromId),
});

export const unreadMessages = () => momentMessages.filter(({ isRead }) => !isRead).length;
