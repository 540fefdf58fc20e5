/*
 * Records site inspections and lists, counts and processes the problems they find. An inspection
 * either keeps its own status or, once it has a sourceId, takes its status from the rectification
 * order raised for it. That is why lists, counts and details ask statusOf instead of reading the
 * stored field. The tabs, the list and the counts all draw on one filter function, so they agree
 * with each other.
 */
import type { InspectionFilter } from '~/services/Safety/inspection';
import { daysAgo, now } from '../data/dates';
import { inspections, nameOf, type SampleInspection } from '../data/inspections';
import { me } from '../data/people';
import { raiseOrder, rectifications } from '../data/rectifications';
import { type Endpoints, page, Refusal } from '../types';

/**
 * The position is the status code, and statusOf must return one of these. An order in state 2
 * becomes code 3 here, because code 2 is kept for inspections that were fine from the start.
 */
const tabs = ['待整改', '已整改', '合格', '已关闭'];

/** How far back "三天内", "一周内" and "一个月内" reach. */
const spans: Record<number, number> = { 1: 3, 2: 7, 3: 30 };

type Query = InspectionFilter & { projectId?: string; status?: number };

/** An inspection that has become an order is as far as that is. */
const statusOf = ({ sourceId, status }: SampleInspection) =>
  sourceId ? [0, 1, 3][rectifications.get(sourceId)?.status ?? 0] : status;

/**
 * The date that matters depends on the status: the deadline while open, the processing time once
 * processed, otherwise the time of the inspection, which also fills in for a missing date.
 */
const timeFor = (one: SampleInspection) =>
  ({ 0: one.expiryDate, 1: one.processTime, 2: one.time })[statusOf(one)] ?? one.time;

/**
 * The status is tested in a step of its own because it may come from an order and not from the
 * stored row.
 */
function listed({ projectId, status, mineType, timeType, ...people }: Query) {
  // An empty or absent list of ids lets everyone through; with ids given, a row without a person
  // fails.
  const isAmong = (ids: readonly string[] | undefined, id?: string | null) => !ids?.length || ids.includes(id ?? '');
  return inspections
    .filter({ projectId })
    .filter((one) => status === undefined || statusOf(one) === status)
    .filter((one) => !mineType || (mineType === 1 ? one.inspectorId : one.rectifierId) === me.userId)
    .filter((one) => {
      if (!timeType) return true;
      // The window reaches both ways, since a deadline can lie ahead: type 2 covers from 7 days
      // ago to 7 days from now. Only the date part is compared, as text.
      const [day, span] = [String(timeFor(one)).slice(0, 10), spans[timeType]];
      return day >= daysAgo(span) && day <= daysAgo(-span);
    })
    .filter((one) => isAmong(people.requiredProcessors, one.rectifierId))
    .filter((one) => isAmong(people.processors, one.processorId))
    .filter((one) => isAmong(people.inspectors, one.inspectorId))
    .sort((a, b) => b.time.localeCompare(a.time));
}

/**
 * In the tab counts the person and time filters apply just to the tab that is open; the other tabs
 * count everything in the project.
 */
export const inspection: Endpoints = {
  'GET /account/user/getCurrent/v1': () => ({
    userId: me.userId,
    userName: me.userName,
    orgName: me.userName,
    phone: me.phone,
    avatar: me.avatar,
  }),
  'POST /workflow/app/inspection/status/title/v2': ({ status = 0, projectId, ...filter }) =>
    tabs.map((desc, code) => ({
      desc,
      code,
      count: listed({ ...(code === status && filter), projectId, status: code }).length,
    })),
  'POST /workflow/app/inspection/page/v2': ({ current, size, ...query }) =>
    page(
      listed(query).map((one) => ({
        id: one.id,
        date: one.time,
        inspector: nameOf(one.inspectorId),
        status: statusOf(one),
        problemDesc: one.problemDesc,
        photos: one.photos,
        rectifierName: nameOf(one.rectifierId),
        expiryDate: one.expiryDate,
        sourceId: one.sourceId,
      })),
      { current, size },
    ),
  'POST /workflow/app/inspection/user/list/v1': ({ projectId, status }) => {
    // The people offered depend on the tab: rectifiers for 0, processors for 1 and inspectors for
    // 2 and 3.
    const field = (['rectifierId', 'processorId', 'inspectorId', 'inspectorId'] as const)[status ?? 0];
    const ids = new Set(inspections.filter({ projectId }).map((one) => one[field]));
    // Rows without a person leave an empty entry in the set, which is dropped here.
    return { list: [...ids].flatMap((userId) => (userId ? { userId, userName: nameOf(userId) } : [])) };
  },
  'POST /workflow/app/inspection/add/v2': ({ result, ...found }) => {
    const isFine = result === 1;
    // Result 1 is stored as status 2 and raises no order. A problem starts at 0, and an order is
    // raised for it just when a rectifier is named; without one the inspection keeps its own
    // status.
    inspections.add({
      projectId: found.projectId,
      inspectorId: me.userId,
      time: now(),
      status: isFine ? 2 : 0,
      problemDesc: found.problemDesc,
      photos: found.photos ?? [],
      rectifierId: found.rectifierId,
      expiryDate: found.expiryDate,
      sourceId: isFine || !found.rectifierId ? undefined : raiseOrder(found).id,
    });
  },
  'GET /workflow/app/inspection/get/v1': ({ id }) => {
    // The deadline is shown just when someone has been named to meet it.
    const one = inspections.find(id);
    return {
      id: one.id,
      photos: one.photos,
      status: statusOf(one),
      statusText: tabs[statusOf(one)],
      inspector: nameOf(one.inspectorId),
      time: one.time.slice(0, 16),
      requiredProcessor: nameOf(one.rectifierId),
      requiredTime: one.rectifierId && one.expiryDate,
      processCaption: one.processCaption,
      processPhotos: one.processPhotos,
      processor: nameOf(one.processorId),
      processTime: one.processTime?.slice(0, 16),
    };
  },
  'POST /workflow/app/inspection/process/v1': ({ id, processCaption, processPhotos }) => {
    // A second submission is refused, so it cannot overwrite the caption, photos and processor of
    // the first.
    if (inspections.find(id).status !== 0) throw new Refusal('该问题已处理，请刷新后查看');
    inspections.change(id, {
      status: 1,
      processCaption,
      processPhotos,
      processorId: me.userId,
      processTime: now(),
    });
  },
};
