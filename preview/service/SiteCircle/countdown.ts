/*
 * Presents rectification orders as countdowns, with no store of its own: the replies are derived
 * from the shared orders, so a change there shows up here at once. countdownOf() turns an order
 * into a countdown, and categoryOf() and dayDealt() read their answers from it. found() selects by
 * category for the counts and the team pages.
 */
import { uriPrefix } from '~/utils/links';
import { daysAgo, daysSince } from '../data/dates';
import { me, people } from '../data/people';
import { projects, projectsOfCompany } from '../data/projects';
import { rectifications, type SampleOrder } from '../data/rectifications';
import { type Endpoints, page } from '../types';

/**
 * Any status other than OPEN is shown as DONE, so the further states of an order collapse into
 * one.
 */
const [OPEN, DONE] = [0, 1];
const personOf = (userId?: string | null) => people.find((one) => one.userId === userId);

/** Each rectification order counts down to its deadline; a closed one is done, too. */
const countdownOf = (order: SampleOrder) => {
  // Days are negated so that they run down to the deadline and turn negative after it. An order
  // without a deadline is treated as due today. The day it was dealt with is that of its last
  // message, and is missing while the order is open.
  const { id, problemDesc, projectId, position, expiryDate, status, rectifierId, photos } = order;
  return {
    id,
    content: problemDesc,
    projectName: projects.find((project) => project.id === projectId)?.name,
    detail: position,
    days: -daysSince(String(expiryDate ?? daysAgo(0))),
    expiryDate,
    status: status === OPEN ? OPEN : DONE,
    dealDate: status === OPEN ? undefined : order.messages.at(-1)?.createTime?.slice(0, 10),
    // Some go straight to the order.
    contentType: Number(id.replace(/\D/g, '')) % 3 ? 1 : 2,
    scheme: `${uriPrefix}rectify/detail?id=${id}`,
    rectifierName: personOf(rectifierId)?.userName,
    photos: photos?.map((photo) => (typeof photo === 'string' ? photo : photo.url)),
  };
};

interface Filters {
  category?: number;
  projectId?: string;
  rectifierId?: string;
}

/**
 * Gives 1 for orders no longer open, 2 for open ones past the deadline and 0 for open ones in
 * time. An order due today has 0 days left and still falls under 0.
 */
const categoryOf = (order: SampleOrder) => {
  if (order.status !== OPEN) return 1;
  return countdownOf(order).days < 0 ? 2 : 0;
};

/**
 * The category is compared with undefined because 0 is a valid category and must not read as no
 * filter.
 */
const found = ({ category, projectId, rectifierId }: Filters) =>
  rectifications
    .filter({ projectId, rectifierId })
    .filter((one) => category === undefined || categoryOf(one) === category);

const dayDealt = (order: SampleOrder) => countdownOf(order).dealDate;

/**
 * The personal page puts open orders before done ones and then the fewest days first, so the
 * longest overdue is at the top. Sorting comes before paging, which keeps that order across pages.
 */
export const countdown: Endpoints = {
  'GET /organization/app/project/listByCompany/v1': ({ companyId }) => projectsOfCompany(companyId),

  'POST /workflow/countdownDay/page/v1': ({ recordOrRectify, ...query }) =>
    page(
      rectifications
        .filter(recordOrRectify === 1 ? { rectifierId: me.userId } : { proposerId: me.userId })
        .map(countdownOf)
        .sort((a, b) => a.status - b.status || a.days - b.days),
      query,
    ),
  'GET /workflow/countdownDay/getCountByUser/v1': () => ({
    unprocessedTimeOtNum: found({ category: 2 }).length,
    unprocessedNoTimeOtNum: found({ category: 0 }).length,
    handledNum: found({ category: 1 }).length,
  }),
  'POST /workflow/countdownDay/calendar/v1': ({ months }) => {
    // Months come as text like 2024-05 and are matched with the start of the day. Open orders have
    // no such day and drop out.
    const days = rectifications.rows.map(dayDealt).filter((day) => day && months.includes(day.slice(0, 7)));
    // Days still holds repeats, which is what gives the count: two orders dealt with on one day
    // make one row with count 2.
    return [...new Set(days)].map((date) => ({ date, count: days.filter((day) => day === date).length }));
  },
  'POST /workflow/countdownDay/listByOneDay/v1': ({ date }) =>
    rectifications.filter((one) => one.expiryDate === date || dayDealt(one) === date).map(countdownOf),
  'GET /workflow/countdownDay/get/v1': ({ id }) => countdownOf(rectifications.find(id)),
  'POST /workflow/countdownDay/team/category/total/v1': ({ projectId }) =>
    [2, 0, 1].map((category) => ({ category, total: found({ projectId, category }).length })),
  'POST /workflow/countdownDay/team/page/total/v1': ({ category = 2, projectId, ...query }) => {
    // Without a category the team page shows the overdue orders.
    const all = found({ category, projectId });
    // One row for every rectifier found. Paging comes after the grouping, so a page counts people,
    // not orders.
    const members = [...new Set(all.map(({ rectifierId }) => rectifierId))].map((rectifierId) => {
      const { userName: rectifierName, avatar, post } = personOf(rectifierId) ?? {};
      const total = all.filter((one) => one.rectifierId === rectifierId).length;
      return { rectifierId, rectifierName, avatar, positionName: post ? [post] : [], total };
    });
    return page(members, query);
  },
  'POST /workflow/countdownDay/team/page/v1': ({ category, projectId, rectifierId, ...query }) =>
    page(found({ category, projectId, rectifierId }).map(countdownOf), query),
};
