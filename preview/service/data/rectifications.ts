import { typeTextMap } from '~/screens/Diary/shared/problemTypes';
import type { RectificationDraft, RectifyMessage } from '~/services/Safety/rectify';
import { collection } from '../collection';
import { daysAgo, now, timeAgo } from './dates';
import { file } from './files';
import { me, type Person, people } from './people';
import { projects } from './projects';

const [OPEN, DONE, CLOSED] = [0, 1, 2];
const stateTexts = ['未整改', '已整改', '已关闭'];

/** An order as the service keeps it; what depends on the day or on who asks is worked out. */
export interface SampleOrder extends RectificationDraft {
  id: string;
  projectId: string;
  proposerId: string;
  createTime: string;
  status: number;
  messages: RectifyMessage[];
  processId?: string;
  /** While an approval runs. */
  isInApproval?: boolean;
}

export const personOf = (userId: unknown) => people.find((one) => one.userId === userId);

const entry = (
  messageType: string,
  messageTypeText: string,
  { userName }: Pick<Person, 'userName'>,
  message: string,
  more?: Partial<RectifyMessage>,
): RectifyMessage => ({ messageType, messageTypeText, creatorName: userName, message, createTime: now(), ...more });

interface Told extends Partial<RectifyMessage> {
  by: Person;
}

const kinds: Record<string, string> = {
  reply: '整改回复',
  reject: '整改驳回',
  approval: '整改通过',
  close: '关闭整改单',
  processStart: '申请审批',
  processSuccess: '审批通过',
  processFail: '审批未通过',
};

export function tell(order: SampleOrder, messageType: string, message: string, { by, ...more }: Told) {
  order.messages.push(entry(messageType, kinds[messageType], by, message, more));
}

type First = Partial<SampleOrder> & Pick<SampleOrder, 'problemDesc' | 'proposerId' | 'rectifierId'>;

let count = 0;
const order = (days: number, { proposerId, rectifierId, ...more }: First): SampleOrder => ({
  id: `rectify-${++count}`,
  projectId: 'p1',
  position: '3号楼地下一层',
  inspectors: [personOf(proposerId) as Person],
  proposerId,
  rectifierId,
  expiryDate: daysAgo(days - 3),
  type: 3,
  photos: [],
  status: OPEN,
  createTime: timeAgo(days, `${String(8 + (count % 9)).padStart(2, '0')}:${10 + count}:00`),
  messages: [],
  ...more,
});

const told = (messageType: string, by: string, message: string, days: number, more?: Partial<RectifyMessage>) =>
  entry(messageType, kinds[messageType], personOf(by) as Person, message, {
    createTime: timeAgo(days, '16:20:00'),
    ...more,
  });

const photo = (name: string) => file(`${name}.jpg`);

export const rectifications = collection<SampleOrder>(
  [
    order(0, {
      problemDesc: '2号塔吊基坑积水，未设警示标志',
      proposerId: 'u5',
      rectifierId: me.userId,
      position: '2号塔吊基础',
      photos: [photo('塔吊基坑积水')],
    }),
    order(0, {
      problemDesc: '楼梯间临边防护缺失',
      proposerId: me.userId,
      rectifierId: 'u3',
      position: '5号楼12层楼梯间',
      photos: [photo('楼梯间临边'), photo('楼梯踏步')],
      messages: [told('reply', 'u3', '已恢复防护栏杆，请查验', 0, { photos: [photo('防护栏杆')] })],
    }),
    order(0, {
      problemDesc: '配电箱门未上锁，接地线松脱',
      proposerId: 'u8',
      rectifierId: 'u5',
      position: '钢筋加工棚',
      status: DONE,
      messages: [told('reply', 'u5', '已上锁并重新接地', 0), told('approval', 'u8', '整改合格', 0)],
    }),
    order(5, {
      problemDesc: '外墙保温板与基层粘结不牢，局部空鼓',
      type: 4,
      proposerId: 'u2',
      rectifierId: 'u3',
      position: '3号楼东立面4至6层',
    }),
    order(7, {
      problemDesc: '脚手架连墙件间距过大',
      proposerId: 'u5',
      rectifierId: 'u3',
      messages: [told('reply', 'u3', '已按两步三跨加密', 1)],
    }),
    order(9, { problemDesc: '钢筋锈蚀，未覆盖防雨布', type: 1, proposerId: 'u8', rectifierId: 'u3' }),
    order(12, { problemDesc: '作业面材料堆放过高', proposerId: 'u5', rectifierId: 'u3' }),
    order(6, {
      problemDesc: '动火作业旁没有灭火器',
      proposerId: 'u2',
      rectifierId: 'u5',
      position: '地下车库B区',
      messages: [told('reply', 'u5', '每个动火点配两具灭火器', 2)],
    }),
    order(16, {
      problemDesc: '混凝土浇筑后养护不到位，表面开裂',
      type: 4,
      proposerId: 'u5',
      rectifierId: 'u3',
      status: DONE,
      processId: 'wf-rectification',
      messages: [
        told('reply', 'u3', '已凿除修补，并覆膜养护', 13),
        told('processStart', 'u5', '申请审批', 12),
        told('processSuccess', 'u12', '审批通过', 11, { processId: 'wf-rectification' }),
      ],
    }),
    order(34, {
      problemDesc: '进度滞后两天，需要增加木工',
      type: 2,
      proposerId: me.userId,
      rectifierId: 'u3',
      status: CLOSED,
      messages: [told('close', me.userId, '计划已调整，不再整改', 30)],
    }),
    order(38, {
      problemDesc: '操场看台模板支撑立杆悬空',
      projectId: 'p2',
      position: '操场看台',
      proposerId: 'u9',
      rectifierId: 'u3',
    }),
  ],
  { name: '整改单', prefix: 'rectify-' },
);

const lastKind = ({ messages }: SampleOrder) => messages[messages.length - 1]?.messageType;

/** Whether the one who is to put it right has said that he has. */
export const isReplied = (one: SampleOrder) => ['reply', 'processFail'].includes(lastKind(one) ?? '');

/** What `me`, the project's manager, may do now. */
function buttonsOf(one: SampleOrder) {
  if (one.isInApproval) return ['processDetail'];
  if (one.status === CLOSED) return ['restart'];
  if (one.status === DONE) return one.processId ? ['processDetail'] : [];
  if (!isReplied(one)) return one.rectifierId === me.userId ? ['reply'] : ['close'];
  return one.rectifierId === me.userId ? ['edit'] : ['reject', 'close', 'approval', 'processStart'];
}

function waitingFor(one: SampleOrder) {
  if (one.status !== OPEN || !one.messages.length) return [];
  if (one.isInApproval) return [entry('inProcess', '审批中', me, '等待审批')];
  const [by, kind, message] = isReplied(one)
    ? [personOf(one.proposerId), '等待审核', '待审核']
    : [personOf(one.rectifierId), '等待整改', '待回复'];
  return by ? [entry('waiting', kind, by, message)] : [];
}

/** Whether it was open after its deadline. */
export const isOverdue = ({ status, expiryDate }: SampleOrder) =>
  status === OPEN && Boolean(expiryDate) && String(expiryDate) < daysAgo(0);

export const rowOf = (one: SampleOrder) => ({
  id: one.id,
  proposerId: one.proposerId,
  proposerName: personOf(one.proposerId)?.userName,
  rectifierId: one.rectifierId,
  rectifierName: personOf(one.rectifierId)?.userName ?? one.rectifierName,
  status: one.status,
  statusText: stateTexts[one.status],
  createTime: one.createTime,
  expiryDate: one.expiryDate,
  month: `${one.createTime.slice(0, 4)}年${one.createTime.slice(5, 7)}`,
});

export const detailOf = (one: SampleOrder) => ({
  ...rowOf(one),
  projectId: one.projectId,
  projectName: projects.find(({ id }) => id === one.projectId)?.name,
  position: one.position,
  inspectors: one.inspectors?.map((person) => ({ ...person, orgName: person.userName })),
  date: one.createTime.slice(0, 10),
  isOverdue: isOverdue(one) ? 1 : 0,
  type: one.type,
  typeText: typeTextMap[one.type ?? 0],
  problemDesc: one.problemDesc,
  photos: one.photos,
  message: [...one.messages, ...waitingFor(one)],
  buttonTypes: buttonsOf(one),
  processId: one.processId,
});

/** Nobody else has a phone here: a colleague puts things right as soon as he is asked to. */
export function letRectifierReply(one: SampleOrder) {
  const by = personOf(one.rectifierId);
  if (by && by !== me) tell(one, 'reply', '整改已完成，请查验', { by });
}

/** What `me` has found becomes an order. */
export function raiseOrder({ projectId, ...draft }: RectificationDraft) {
  const raised = rectifications.add({
    ...draft,
    projectId: projectId ?? 'p1',
    proposerId: me.userId,
    status: OPEN,
    createTime: now(),
    messages: [],
  });
  letRectifierReply(raised);
  return raised;
}

/** The orders that `me` has yet to follow. */
export const ordersForMe = () =>
  rectifications.filter((one) => one.rectifierId === me.userId && one.status === OPEN && !isReplied(one));
