/*
 * Serves the feed of moments with its comments, favours, messages and the publishing of problems.
 * A moment may point to a rectification order by orderId, and its status and rectifier are read
 * from that order, not from the moment. found() filters and sorts the feed, and fromCursor() cuts
 * pages for the feed and the messages alike. Publishing raises the order first and then the moment
 * that refers to it.
 */
import { now } from '../data/dates';
import {
  addMoment,
  comments,
  momentMessages,
  moments,
  type SampleMoment,
  shownMessage,
  shownMoment,
  unreadMessages,
} from '../data/moments';
import { me, people } from '../data/people';
import { photos as album } from '../data/photos';
import { raiseOrder, rectifications, tell } from '../data/rectifications';
import { type Endpoints, Refusal } from '../types';

/**
 * Values arrive as text, so the status is compared as '0' and not as a number.
 */
interface FeedQuery {
  projectId?: string;
  originType?: string;
  /** One or several, joined by commas. */
  queryType?: string;
  targetUserId?: string;
  status?: string;
}

const orderOf = ({ orderId }: SampleMoment) => (orderId ? rectifications.get(orderId) : undefined);

/** Those that the person has posted, or that were meant for him. */
function concerns(one: SampleMoment, userId: string, queryType = '') {
  // A queryType containing at_user wins even when joined with others. user_publish counts only
  // when it stands alone; any other value, or none, accepts both posted and assigned moments.
  const isHis = one.publisherId === userId;
  const isForHim = orderOf(one)?.rectifierId === userId;
  if (queryType.includes('at_user')) return isForHim;
  return queryType === 'user_publish' ? isHis : isHis || isForHim;
}

/**
 * Newest first. The queryType has an effect only together with a targetUserId. Asking for a status
 * drops moments without an order, since their status reads as the text undefined.
 */
const found = ({ projectId, originType, queryType, targetUserId, status }: FeedQuery) =>
  moments
    .filter(
      (one) =>
        (!projectId || one.projectId === projectId) &&
        (!originType || one.origin === originType) &&
        (!targetUserId || concerns(one, targetUserId, queryType)) &&
        (status === undefined || String(orderOf(one)?.status) === status),
    )
    .sort((a, b) => b.gmtCreate.localeCompare(a.gmtCreate));

/** One page from the row that the cursor names. */
function fromCursor<Row extends { id: string }>(rows: readonly Row[], { sequenceId, size }: Record<string, string>) {
  // The cursor names the first row of the wanted page, not the last one seen. With 45 rows and the
  // default size of 20, the pages start at rows 0, 20 and 40, and the last has no nextSequenceId.
  // A missing or zero size falls back to 20.
  const start = sequenceId ? rows.findIndex(({ id }) => id === sequenceId) : 0;
  const end = start + (Number(size) || 20);
  return { rows: rows.slice(start, end), nextSequenceId: rows[end]?.id };
}

/** Who has open problems, the one with most first. */
function owners(query: FeedQuery) {
  // Orders without a rectifier are gathered under an empty id. It matches no person, so they form
  // one row named 未指派, while the count still uses the empty id.
  const open = found({ projectId: query.projectId, status: '0' }).map((one) => orderOf(one)?.rectifierId ?? '');
  const list = [...new Set(open)].map((rectifierId) => {
    const person = people.find(({ userId }) => userId === rectifierId);
    return {
      rectifierId: person?.userId,
      recorderName: person?.userName ?? '未指派',
      avatar: person?.avatar,
      positions: person ? [person.post] : [],
      count: open.filter((one) => one === rectifierId).length,
    };
  });
  // The sum covers every open moment, including the unassigned ones, so it equals the counts of
  // the list added together.
  return { sum: open.length, list: list.sort((a, b) => b.count - a.count) };
}

export const siteCircle: Endpoints = {
  'GET /office/moment/hasPermission': () => ({ show: true, unReadCount: unreadMessages() }),
  'GET /office/moment/list': (query) => {
    const { rows, nextSequenceId } = fromCursor(found(query), query);
    return { moments: rows.map(shownMoment), nextSequenceId };
  },
  'GET /office/moment/getCount': ({ projectId }) => ({
    total: found({ projectId }).length,
    notRectified: found({ projectId, status: '0' }).length,
  }),
  'GET /office/moment/detail': ({ id }) => shownMoment(moments.find(id)),
  'GET /office/moment/favor': ({ momentId, favor }) => {
    // The user is taken out first in either case, so a repeated favour does not list him twice and
    // the favours of others stay.
    const others = moments.find(momentId).favoredBy.filter((userId) => userId !== me.userId);
    moments.change(momentId, { favoredBy: favor === 'true' ? [...others, me.userId] : others });
  },
  'POST /office/moment/comment': ({ momentId, content, commentId }) => {
    moments.find(momentId);
    comments.add({ momentId, content, parentId: commentId, userId: me.userId, gmtCreate: now() });
  },
  'GET /office/moment/comment/delete': ({ commentId }) => {
    if (comments.find(commentId).userId !== me.userId) throw new Refusal('只能删除自己的评论');
    comments.remove(commentId);
  },
  'POST /office/moment/remark': ({ momentId, content, pictures }) => {
    // Remarks go to the order's messages. For a moment without an order nothing is stored and no
    // error is raised.
    const order = orderOf(moments.find(momentId));
    if (order) tell(order, 'reply', content, { by: me, photos: pictures });
  },
  'POST /office/moment/operator': ({ momentId, code }) => {
    const { publisherId } = moments.find(momentId);
    // Codes other than delete end here without effect, before the ownership is checked.
    if (code !== 'delete') return;
    if (publisherId !== me.userId) throw new Refusal('只能删除自己发布的内容');
    moments.remove(momentId);
  },
  'GET /office/moment/message/list': ({ read, ...query }) => {
    // Anything but the text true, even a missing value, asks for the unread messages.
    const isRead = read === 'true';
    const { rows, nextSequenceId } = fromCursor(
      momentMessages.filter((one) => one.isRead === isRead),
      query,
    );
    return {
      data: rows.map(shownMessage),
      nextSequenceId,
      readCount: momentMessages.filter((one) => one.isRead).length,
    };
  },
  'GET /office/moment/message/countUnRead': () => ({ unRedCount: unreadMessages() }),
  'POST /office/moment/message/readAll': ({ messageIds }) => {
    // Ids that no longer exist are skipped, so one outdated id does not stop the others from being
    // marked.
    for (const id of messageIds) if (momentMessages.get(id)) momentMessages.change(id, { isRead: true });
  },
  'GET /office/moment/message/cleanAll': () => {
    // Walks a copy of the rows, so that removing messages cannot disturb the loop.
    for (const { id } of [...momentMessages.rows]) momentMessages.remove(id);
  },
  'GET /office/moment/countUserNotRectifier': owners,

  'POST /workflow/count/notepad/publish/v1': ({ content, photos = [], position, projectId, isShare }) => {
    // The order has to exist before the moment, which stores its id. Without that link the moment
    // would have no status and be missing from the counts of open problems.
    const order = raiseOrder({ problemDesc: content, photos, position, projectId });
    addMoment({ origin: 'moment', projectId, orderId: order.id });
    // What comes from the watermark camera belongs to the album, too.
    for (const { url } of isShare ? photos : []) {
      // Photos published without a project are filed under p1, and the time is that of publishing.
      album.add({ url, userId: me.userId, projectId: projectId ?? 'p1', watermarkType: '工程记录', takenAt: now() });
    }
  },
};
