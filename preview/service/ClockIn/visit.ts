/*
 * Serves customer visits from an in-memory collection: drafts, submission, company search, and the
 * daily statistics built from submitted visits. No daily is stored; dailyOf counts the visits
 * afresh on each request, so a change to the collection shows in the next answer. Status decides
 * where a visit appears: 0 puts it in the draft list of `me`, 1 makes it count in the dailies.
 * Label texts are added on the way out by withTexts and are not kept in the sample rows.
 */
import dayjs from 'dayjs';
import type { VisitDaily, VisitEnums, VisitRecord } from '~/services/ClockIn/visit';
import { collection, containing } from '../collection';
import { daysAgo, now, timeAgo } from '../data/dates';
import { fileUrl } from '../data/files';
import { me, people } from '../data/people';
import { position, region } from '../data/places';
import { type Endpoints, page } from '../types';

/**
 * The labels are looked up by value, not by position, so gaps such as the jump from 3 to 9 in
 * contactPost do no harm.
 */
const enums = {
  resultType: [
    { label: '有意向', value: 1 },
    { label: '一般意向', value: 2 },
    { label: '无意向', value: 3 },
    { label: '无效拜访', value: 4 },
  ],
  contactPost: [
    { label: '总经理', value: 1 },
    { label: '采购经理', value: 2 },
    { label: '项目经理', value: 3 },
    { label: '其他', value: 9 },
  ],
} satisfies VisitEnums;

const companies = [
  { id: 'vc1', name: '杭州恒盛建设有限公司', address: '杭州市滨江区江南大道588号' },
  { id: 'vc2', name: '杭州恒信幕墙装饰工程有限公司', address: '杭州市萧山区建设三路733号' },
  { id: 'vc3', name: '宁波东港市政工程有限公司', address: '宁波市鄞州区宁南南路1000号' },
  {
    id: 'vc4',
    name: '浙江省长三角一体化示范区基础设施投资建设（集团）股份有限公司',
    address: '嘉兴市嘉善县环球路555号',
  },
];

type Visit = VisitRecord & { id: string; userId: string };

/**
 * sample refers to these by index, so reordering them moves the sample visits to other people.
 */
const sellers = [me, people[1], people[9], people[6]];

/**
 * Type '0' picks the picture of the gate and any other type the front desk; the time becomes epoch
 * milliseconds.
 */
const photo = (type: string, time: string) => ({
  type,
  url: fileUrl(type === '0' ? '公司大门.jpg' : '离开时的前台.jpg'),
  time: dayjs(time).valueOf(),
});

/**
 * Derives the varying fields from the number by remainders, so the same number gives the same
 * company, result and contact. For number 5 the company is vc2 (5 % 4 = 1), the time 14:20 (9 +
 * 5), the result 2 and the post 3. Numbers divisible by 3 have no phone. `more` is spread last, so
 * it overrides any derived field, and an explicit undefined in it blanks that field.
 */
function sample(number: number, seller: number, days: number, more?: Partial<Visit>): Visit {
  const { id, name, address } = companies[number % companies.length];
  const time = timeAgo(days, `${String(9 + (number % 7)).padStart(2, '0')}:20:00`);
  return {
    id: `visit${number}`,
    userId: sellers[seller].userId,
    visitDate: dayjs(time).valueOf(),
    visitCompanyId: id,
    visitCompanyName: name,
    address,
    result: (number % 4) + 1,
    contactPerson: ['许芳', '沈立新', '周勇'][number % 3],
    contactPost: (number % 3) + 1,
    contactPhone: number % 3 ? `139057100${String(number).padStart(2, '0')}` : undefined,
    images: [photo('0', time), photo('1', time)],
    summary: '介绍了项目管理平台的材料和考勤功能，对方希望下周带项目经理来看演示。',
    ...region,
    lat: position.latitude,
    lng: position.longitude,
    status: 1,
    submitTime: time,
    ...more,
  };
}

/**
 * The first two rows are drafts of `me`, one lacking its summary and one its company. The 40
 * generated ones are visit3 to visit42, four a day from today back to nine days ago, shared among
 * the first three sellers; the fourth seller gets none.
 */
const visits = collection<Visit>(
  [
    sample(1, 0, 0, { status: 0, submitTime: undefined, images: [photo('0', timeAgo(0))], summary: '' }),
    sample(2, 0, 2, { status: 0, submitTime: undefined, visitCompanyName: undefined, visitCompanyId: '', address: '' }),
    ...Array.from({ length: 40 }, (_, i) => sample(i + 3, i % 3, Math.floor(i / 4))),
  ],
  { name: '拜访记录', prefix: 'visit' },
);

/**
 * Compares strictly, so the text '1' does not match the value 1; a value without an option gives
 * undefined.
 */
const labelOf = (options: readonly { label: string; value: unknown }[], value: unknown) =>
  options.find((one) => one.value === value)?.label;

/**
 * Returns a copy, so the texts follow the present result and post instead of going stale in the
 * stored record.
 */
const withTexts = (record: Visit): VisitRecord => ({
  ...record,
  resultText: labelOf(enums.resultType, record.result),
  contactPostText: labelOf(enums.contactPost, record.contactPost),
});

/**
 * Turns the visit's timestamp into a day in local time. The format has to match that of daysAgo,
 * since submittedBy compares the two as text.
 */
const dayOf = ({ visitDate }: VisitRecord) => dayjs(visitDate).format('YYYY-MM-DD');

/**
 * Leaves drafts out by requiring status 1. Without a day it returns the user's visits of all days.
 */
const submittedBy = (userId: string, day?: string) =>
  visits.filter((one) => one.status === 1 && one.userId === userId && (!day || dayOf(one) === day));

/**
 * Builds one person's figures for one day, with a count for each of the four result values. The id
 * joins user and day because the detail request gets nothing else to find them by. An unknown user
 * leaves name and avatar undefined while the counts still work.
 */
function dailyOf(userId: string, day: string): VisitDaily {
  const seller = people.find((one) => one.userId === userId);
  const count = (result: number) => submittedBy(userId, day).filter((one) => one.result === result).length;
  return {
    id: `${userId}_${day}`,
    userName: seller?.userName,
    avatar: seller?.avatar,
    visitDate: day,
    intentionNumber: count(1),
    generalIntentionNumber: count(2),
    unIntentionNumber: count(3),
    invalidNumber: count(4),
  };
}

/** Visits of salespeople. What `me` submits appears in the daily at once. */
export const visit: Endpoints = {
  'POST /office/app/visit/page/v1': (query) =>
    page(visits.filter({ status: 0, userId: me.userId }).map(withTexts), query),
  'POST /office/app/visit/view/v1': ({ id }) => withTexts(visits.find(id)),
  'POST /office/app/visit/company/search/v1': ({ visitCompanyName }) => ({
    list: visitCompanyName ? companies.filter(({ name }) => containing(visitCompanyName)(name)) : [],
  }),
  'POST /office/app/visit/add/v1': (record: VisitRecord) => {
    // The user id comes after the spread, so a sent one cannot replace that of `me`. Saving with a
    // status other than 1 sets submitTime to undefined, even if the record carried one.
    const written = { ...record, userId: me.userId, submitTime: record.status === 1 ? now() : undefined };
    // An id means a draft or visit that exists already; adding it again would leave two rows for
    // one visit.
    if (record.id) visits.change(record.id, written as Visit);
    else visits.add(written);
  },
  'POST /office/app/visit/enums/v1': () => enums,
  'POST /office/app/visit/deleteDraft/v1': ({ id }) => visits.remove(id),
  'POST /organization/app/department/user/pageByComUserId/v1': (query) =>
    page(
      sellers.map(({ userId, userName, avatar, department }) => ({
        userId,
        userName,
        avatar,
        manageDepartmentName: department,
        visitNumber: submittedBy(userId, daysAgo(0)).length,
      })),
      query,
    ),
  'POST /office/app/visit/daily/page/v1': ({ userId, ...query }) => {
    // The Set drops repeated days, so a day with four visits gives one daily. Sorting as text is
    // enough because YYYY-MM-DD orders by date, and reversing puts the newest first.
    const days = [...new Set(submittedBy(userId).map(dayOf))].sort().reverse();
    return page(
      days.map((day) => dailyOf(userId, day)),
      query,
    );
  },
  'POST /office/app/visit/daily/detail/v1': ({ id }) => {
    // Takes apart the id that dailyOf joined. This relies on user ids without an underscore; the
    // day contains only hyphens.
    const [userId, day] = id.split('_');
    return { daily: dailyOf(userId, day), list: submittedBy(userId, day).map(withTexts) };
  },
};
