import type {
  CheckTemplateCategory,
  SafetyCheckItem,
  SafetyCheckPlan,
  SafetyCheckRecord,
} from '~/services/Safety/safety';
import { collection } from '../collection';
import { daysAgo, timeAgo } from './dates';
import { fileUrl } from './files';
import { me, people } from './people';

export const [TO_CHECK, PASSED, TO_RECTIFY, TO_RECHECK] = [0, 1, 2, 3];

const template = (id: string, name: string, cycle: number, remark: string): SafetyCheckItem => ({
  id,
  name,
  cycle,
  advance: cycle === 1 ? undefined : 1,
  remark,
});

export const templates: CheckTemplateCategory[] = [
  {
    sort: '临时用电',
    securityTemplateList: [
      template('t-box', '配电箱、开关箱', 7, '箱门上锁，接地可靠，漏电保护器动作正常。'),
      template('t-cable', '电缆线路敷设', 7, '架空或埋地敷设，无破损、无浸水。'),
      template('t-light', '现场照明', 30, '潮湿场所使用安全电压。'),
    ],
  },
  {
    sort: '高处作业',
    securityTemplateList: [
      template('t-edge', '临边洞口防护', 1, '防护栏杆、盖板齐全牢固。'),
      template('t-scaffold', '外脚手架', 7, '连墙件、剪刀撑、脚手板符合方案。'),
      template('t-belt', '安全带与安全网', 7, '高挂低用，安全网无破损。'),
    ],
  },
  {
    sort: '起重机械',
    securityTemplateList: [
      template('t-crane', '塔式起重机', 30, '限位、钢丝绳、附着装置检查。'),
      template('t-lift', '施工升降机', 30, '防坠安全器在有效期内。'),
    ],
  },
  {
    sort: '消防',
    securityTemplateList: [
      template('t-fire', '灭火器材', 30, '数量、压力和有效期。'),
      template('t-hot', '动火作业', 1, '有动火证，有人监护。'),
      template('t-road', '消防通道', 7, '保持畅通，不得堆放材料。'),
    ],
  },
];

const templateOf = (templateId: string) => {
  const found = templates.flatMap((one) => one.securityTemplateList ?? []).find(({ id }) => id === templateId);
  return { ...found, id: undefined, templateId };
};

/** One check of an item, or the problem that somebody has reported. */
export interface SampleCheck {
  id: string;
  serialNumber: number;
  status: number;
  records: SafetyCheckRecord[];
  rectifierId?: string;
  rectifyTime?: string;
  endTime?: string;
}

export interface SampleItem extends SafetyCheckItem {
  id: string;
  projectId: string;
  /** None for a reported problem. */
  planId?: string;
  nextTime: string;
  checks: SampleCheck[];
}

export type SamplePlan = SafetyCheckPlan & { id: string; projectId: string };

export const checkItems = collection<SampleItem>([], { name: '检查项', prefix: 'check-item-' });
export const plans = collection<SamplePlan>([], { name: '安全计划', prefix: 'plan-' });

let checkCount = 0;
export const addCheck = (item: SampleItem, fields: Partial<SampleCheck> = {}) => {
  const check = {
    id: `check-${++checkCount}`,
    serialNumber: item.checks.length + 1,
    status: TO_CHECK,
    records: [],
    ...fields,
  };
  item.checks.push(check);
  return check;
};

/** Makes the plan's items due from its first day on; those that it had already go on. */
export function scheduleItems(plan: SamplePlan) {
  const kept = new Set(plan.items?.map(({ id }) => id));
  for (const item of checkItems.filter({ planId: plan.id })) if (!kept.has(item.id)) checkItems.remove(item.id);
  plan.items = plan.items?.map(({ customId: _, ...item }) => {
    const known = item.id ? checkItems.get(item.id) : undefined;
    if (known) Object.assign(known, item);
    const { id } =
      known ??
      checkItems.add({
        ...item,
        projectId: plan.projectId,
        planId: plan.id,
        nextTime: `${plan.startTime}`,
        checks: [],
      });
    return { ...item, id };
  });
}

const nameOf = (userId: string) => people.find((one) => one.userId === userId)?.userName;

export const record = (
  status: number,
  by: string,
  remark: string,
  days: number,
  more?: Partial<SafetyCheckRecord>,
) => ({
  status,
  checkUserName: nameOf(by),
  checkTime: timeAgo(days, '14:30:00'),
  remark,
  urls: [],
  ...more,
});

const addPlan = (fields: Partial<SamplePlan>, examinerId: string, ...items: SafetyCheckItem[]) => {
  const plan = plans.add({
    projectId: 'p1',
    startTime: daysAgo(40),
    status: 1,
    examiner: nameOf(examinerId),
    examinerId,
    ...fields,
    items,
  });
  scheduleItems(plan);
  return plan;
};

const failed = (rectifierId: string, days: number) => ({
  rectifierId,
  rectifyTime: daysAgo(days),
  rectifyUserName: nameOf(rectifierId),
});

const [boxes, edges, scaffolds, cranes, own] = checksOf(
  addPlan(
    { id: 'plan-1', name: '日常安全检查' },
    me.userId,
    templateOf('t-box'),
    templateOf('t-edge'),
    templateOf('t-scaffold'),
    templateOf('t-crane'),
    { name: '深基坑周边堆载', cycle: 7, advance: 2, remark: '坑边2米内不得堆载。', sort: '自定义检查项' },
  ),
);
addPlan({ id: 'plan-2', name: '冬季施工消防专项检查计划（含宿舍区）', status: 0 }, 'u5', templateOf('t-fire'));
const [roads] = checksOf(addPlan({ id: 'plan-3', name: '小学消防检查', projectId: 'p2' }, 'u3', templateOf('t-road')));

function checksOf({ id }: SamplePlan) {
  return checkItems.filter({ planId: id }).reverse();
}

const passedBefore = (item: SampleItem, days: number) =>
  addCheck(item, { status: PASSED, endTime: timeAgo(days), records: [record(1, 'u5', '检查正常', days)] });

passedBefore(boxes, 14);
passedBefore(boxes, 7);
boxes.nextTime = daysAgo(0);

edges.nextTime = daysAgo(0);
addCheck(edges, { status: PASSED, endTime: timeAgo(0), records: [record(1, me.userId, '防护到位', 0)] });

passedBefore(scaffolds, 9);
const { rectifyUserName, ...late } = failed('u3', 1);
addCheck(scaffolds, {
  ...late,
  status: TO_RECTIFY,
  records: [
    record(2, 'u5', '三层连墙件缺失两处', 2, {
      urls: [fileUrl('连墙件.jpg'), fileUrl('三层脚手架.jpg')],
      rectifyUserName,
      rectifyTime: late.rectifyTime,
    }),
  ],
});

addCheck(cranes, {
  ...late,
  status: TO_RECHECK,
  records: [
    record(2, 'u5', '力矩限制器失灵', 4, { rectifyUserName, rectifyTime: late.rectifyTime }),
    record(3, 'u3', '已更换并调试合格', 1, { urls: [fileUrl('力矩限制器.jpg')] }),
  ],
});

own.nextTime = daysAgo(3);
roads.nextTime = daysAgo(1);

/** Problems that no plan has asked about. */
export const reportProblem = (projectId: string, remark: string, check: Partial<SampleCheck>) => {
  const item = checkItems.add({ projectId, remark, nextTime: daysAgo(0), checks: [] });
  addCheck(item, { status: TO_RECTIFY, ...check });
  return item;
};

reportProblem('p1', '生活区板房私拉电线', {
  rectifierId: 'u7',
  rectifyTime: daysAgo(-1),
  records: [
    record(2, me.userId, '生活区板房私拉电线', 1, {
      urls: [fileUrl('私拉电线.jpg')],
      rectifyUserName: nameOf('u7'),
      rectifyTime: daysAgo(-1),
    }),
  ],
});
