/*
 * Runs rectification orders from being raised to being accepted or closed. Each change first
 * passes openOrder, then alters the stored order and leaves a message in its history through tell.
 * Acceptance is given either directly by a message or through an approval process, whose outcome
 * comes back later in a callback. Lists, day and month summaries are grouped from the same sorted
 * list.
 */
import { daysAgo } from '../data/dates';
import { me } from '../data/people';
import {
  detailOf,
  letRectifierReply,
  personOf,
  raiseOrder,
  rectifications,
  rowOf,
  type SampleOrder,
  tell,
} from '../data/rectifications';
import { type Endpoints, page, Refusal } from '../types';
import { startApproval } from '../workflow';

/**
 * An order leaves OPEN for DONE or CLOSED, and openOrder then refuses further changes to it.
 */
const [OPEN, DONE, CLOSED] = [0, 1, 2];

/** Whether `me` wants no question before an acceptance any more this month. */
let isAcceptanceKnown = false;

/**
 * Returns the stored order, which callers change in place. An order under approval is still OPEN,
 * so it needs the second test to keep others from altering it before the decision.
 */
const openOrder = (id: unknown) => {
  const order = rectifications.find(id);
  if (order.status !== OPEN) throw new Refusal('该整改单已处理，请刷新后查看');
  if (order.isInApproval) throw new Refusal('该整改单正在审批中');
  return order;
};

/**
 * The field name unrectifiredCount is spread as it stands into several answers; the summary of
 * today also gives its total as unrectifiedCount.
 */
const countsOf = (orders: readonly SampleOrder[]) => ({
  totalCount: orders.length,
  unrectifiredCount: orders.filter(({ status }) => status === OPEN).length,
});

interface Filters {
  projectId?: string;
  status?: number;
  rectifierId?: string;
  proposerId?: string;
  /**
   * Matched as the beginning of createTime, so it has to be written the same way, year first.
   */
  month?: string;
}

const listed = ({ projectId, status, rectifierId, proposerId, month }: Filters) =>
  rectifications
    .filter({ projectId, status, rectifierId, proposerId })
    .filter(({ createTime }) => !month || createTime.startsWith(month))
    .sort((a, b) => b.createTime.localeCompare(a.createTime));

/**
 * Groups appear in the order of their first member, so a list sorted newest first puts the group
 * with the newest order on top. Keys 1, 2, 1 give two groups, of two orders and one. The key must
 * be a plain value, since it is compared by identity.
 */
const groupsOf = (orders: readonly SampleOrder[], key: (order: SampleOrder) => unknown) =>
  [...new Set(orders.map(key))].map((value) => [value, orders.filter((order) => key(order) === value)] as const);

const peopleOf = (field: 'proposerId' | 'rectifierId', projectId?: string) => ({
  list: groupsOf(rectifications.filter({ projectId }), (order) => order[field]).flatMap(([userId]) => {
    // An id that matches no known person is left out of the list.
    const person = personOf(userId);
    return person ? [{ userId: person.userId, userName: person.userName }] : [];
  }),
});

export const rectify: Endpoints = {
  'POST /workflow/rectificationForm/add/v1': (order) => raiseOrder(order).id,
  'POST /workflow/rectificationForm/today/v1': ({ groupBy, projectId }) => {
    // Matches on the date at the start of createTime, whatever the time of day.
    const today = listed({ projectId }).filter(({ createTime }) => createTime.startsWith(daysAgo(0)));
    const { totalCount, unrectifiredCount } = countsOf(today);
    return {
      totalCount,
      unrectifiedCount: unrectifiredCount,
      todayList: groupsOf(today, (order) => (groupBy === 'rectifier' ? order.rectifierId : order.proposerId)).map(
        ([userId, orders]) => ({
          title: personOf(userId)?.userName,
          avatar: personOf(userId)?.avatar,
          ...countsOf(orders),
          formList: orders.map(rowOf),
        }),
      ),
    };
  },
  'POST /workflow/rectificationForm/total/v1': ({ projectId }) => countsOf(listed({ projectId })),
  'POST /workflow/rectificationForm/page/v1': ({ current, size, ...filters }) =>
    page(listed(filters).map(rowOf), { current, size }),
  'GET /workflow/rectificationForm/get/v1': ({ id }) => ({
    ...detailOf(rectifications.find(id)),
    notShow: isAcceptanceKnown ? 1 : 0,
  }),
  'POST /workflow/rectificationForm/close/v1': ({ id }) => {
    // The check comes first, so an order already accepted, closed or under approval is left as it
    // was.
    const order = openOrder(id);
    order.status = CLOSED;
    tell(order, 'close', '不再整改', { by: me });
  },
  'POST /workflow/rectificationForm/message/v1': ({ id, messageType, message, photos, notShow }) => {
    const order = openOrder(id);
    if (messageType === 'approval') {
      order.status = DONE;
      // Set once for all orders and not reset here; the detail route reports it as notShow.
      if (notShow === 1) isAcceptanceKnown = true;
    }
    tell(order, messageType, message || (messageType === 'approval' ? '整改合格' : ''), { by: me, photos });
    // A rejected order stays OPEN. The rejection is recorded before the rectifier's turn, so the
    // answer follows it in the history.
    if (messageType === 'reject') letRectifierReply(order);
  },
  'POST /workflow/rectificationForm/message/edit/v1': ({ id, message, photos }) => {
    // Takes the first reply found in the messages and rewrites it in place, keeping its other
    // fields.
    const reply = openOrder(id).messages.find(({ messageType }) => messageType === 'reply');
    if (!reply) throw new Refusal('还没有可以修改的回复');
    Object.assign(reply, { message, photos });
  },
  'POST /workflow/rectificationForm/rectifier/list/v1': ({ projectId }) => peopleOf('rectifierId', projectId),
  'POST /workflow/rectificationForm/proposer/list/v1': ({ projectId }) => peopleOf('proposerId', projectId),
  'POST /workflow/rectificationForm/month/summary/v1': (filters) => ({
    list: groupsOf(listed(filters), (order) => rowOf(order).month).map(([month, orders]) => ({
      month,
      ...countsOf(orders),
    })),
  }),
  'POST /workflow/rectificationForm/process/start/v1': ({ id, approver }) => {
    const order = openOrder(id);
    tell(order, 'processStart', '申请审批', { by: me });
    // Blocks every other change to the order until onDecided lifts the mark.
    order.isInApproval = true;
    const { processId } = startApproval({
      businessType: 'RECTIFICATION',
      title: '整改单',
      projectId: order.projectId,
      inputData: { rectification: detailOf(order) },
      summary: { 问题描述: order.problemDesc },
      approver,
      // Decision 1 accepts the order. With 2 or 3 it stays OPEN and, no longer marked, can be
      // worked on or submitted again. Decisions count from 1, so 3 picks the third text.
      onDecided: (decision) => {
        order.isInApproval = false;
        if (decision === 1) order.status = DONE;
        const words = ['同意整改结果', '整改结果未被认可', '申请已撤销'][decision - 1];
        tell(order, decision === 1 ? 'processSuccess' : 'processFail', words, { by: me, processId: order.processId });
      },
    });
    // Known only after startApproval returns. The callback reads it from the order when the
    // decision falls, so its message carries the id.
    order.processId = processId;
  },
};
