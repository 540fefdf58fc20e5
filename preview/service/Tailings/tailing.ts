import type { TailingBody, TailingItem } from '~/services/Tailings/tailing';
import { decimal } from '~/utils/amounts';
import { collection, containing } from '../collection';
import { now, timeAgo } from '../data/dates';
import { projectsOfCompany } from '../data/projects';
import { distanceBetween, projectOf, tailingContacts, tailingNames, tailings } from '../data/tailings';
import { type Endpoints, page, Refusal } from '../types';

interface Line extends Omit<TailingItem, 'id'> {
  id: string;
  tailingsId: string;
  number: number;
}

interface Order {
  id: string;
  from: string;
  to: string;
  state: 'sent' | 'taken' | 'revoked';
  sentAt: string;
  endedAt?: string;
  lines: Line[];
}

const exact = (number: unknown) => decimal(number).toNumber();

const lineOf = (tailingsId: string, number: number): Line => {
  const { putawayState: _, ...tailing } = tailings.find(tailingsId);
  return { ...tailing, id: `${tailingsId}-${number}`, tailingsId, number };
};

const orders = collection<Order>(
  [
    {
      id: 'to1',
      from: 'p3',
      to: 'p1',
      state: 'sent',
      sentAt: timeAgo(0),
      lines: [lineOf('tl6', 1.5), lineOf('tl7', 60)],
    },
    { id: 'to2', from: 'p4', to: 'p1', state: 'sent', sentAt: timeAgo(1), lines: [lineOf('tl9', 40)] },
    {
      id: 'to3',
      from: 'p1',
      to: 'p2',
      state: 'sent',
      sentAt: timeAgo(2),
      lines: [lineOf('tl1', 30), lineOf('tl3', 2.5)],
    },
    {
      id: 'to4',
      from: 'p4',
      to: 'p1',
      state: 'taken',
      sentAt: timeAgo(9),
      endedAt: timeAgo(8),
      lines: [lineOf('tl11', 12)],
    },
    {
      id: 'to5',
      from: 'p1',
      to: 'p3',
      state: 'taken',
      sentAt: timeAgo(16),
      endedAt: timeAgo(14),
      lines: [lineOf('tl2', 20)],
    },
    {
      id: 'to6',
      from: 'p1',
      to: 'p4',
      state: 'revoked',
      sentAt: timeAgo(21),
      endedAt: timeAgo(20),
      lines: [lineOf('tl1', 16), lineOf('tl2', 8)],
    },
  ],
  { name: '调拨单', prefix: 'to-new' },
);

/** By own project. */
const favorites = collection<{ id: string; projectId: string; tailingsId: string }>(
  [
    { id: 'tf1', projectId: 'p1', tailingsId: 'tl9' },
    { id: 'tf2', projectId: 'p1', tailingsId: 'tl6' },
  ],
  { name: '收藏', prefix: 'tf-new' },
);

const favoriteOf = (projectId: string, tailingsId: string) => favorites.filter({ projectId, tailingsId })[0];

const isOfferedTo = (viewer: string, { projectId, putawayState, number }: (typeof tailings.rows)[number]) =>
  projectId !== viewer && putawayState === 1 && number > 0;

/** A tailing as another project sees it. */
const offered = (tailing: (typeof tailings.rows)[number], viewer: string) => ({
  ...tailing,
  city: '杭州',
  putawayStateText: tailing.putawayState === 1 ? '上架中' : '已下架',
  distance: distanceBetween(tailing.projectId, viewer),
  favoriteState: favoriteOf(viewer, tailing.id) ? 1 : 0,
});

const RECEIVED = { sent: [1, '待入库'], taken: [2, '已调入'], revoked: [0, ''] } as const;
const SENT = { sent: [3, '调出中'], taken: [4, '已调出'], revoked: [5, '已撤销'] } as const;

/** An order as one of its two projects sees it. */
function seenBy(projectId: string, order: Order) {
  const isReceiver = order.to === projectId;
  const other = isReceiver ? order.from : order.to;
  const [stateType, stateText] = (isReceiver ? RECEIVED : SENT)[order.state];
  const hasEnded = order.state !== 'sent';
  return {
    stateType,
    stateText,
    projectName: projectOf(other)?.name,
    inOutTime: hasEnded ? order.endedAt : order.sentAt,
    inOutTimeText: !hasEnded ? '出库时间' : order.state === 'taken' ? '入库时间' : '撤销时间',
    address: projectOf(other)?.address,
    ...tailingContacts[other],
  };
}

/** All, taken in, given out, revoked. Who was to receive a revoked order hears no more of it. */
const ordersOf = (projectId: string, type: unknown) =>
  orders.filter(
    ({ from, to, state }) =>
      (from === projectId || (to === projectId && state !== 'revoked')) &&
      [true, to === projectId, from === projectId && state !== 'revoked', state === 'revoked'][Number(type) || 0],
  );

const waitingOrder = (id: string) => {
  const order = orders.find(id);
  if (order.state !== 'sent') throw new Refusal(order.state === 'taken' ? '该调拨单已入库' : '该调拨单已撤销');
  return order;
};

/** Puts material into a project's stock: to what it has of the same, or as something new that isn't on sale. */
function store(projectId: string, { tailingsId, id: _, ...line }: Line) {
  const own = tailings.filter({ projectId });
  const same =
    own.find(({ id }) => id === tailingsId) ??
    own.find((one) => one.tailingsName === line.tailingsName && (one.model ?? '') === (line.model ?? ''));
  if (same) same.number = exact(decimal(same.number).plus(line.number));
  else tailings.add({ ...line, projectId, putawayState: 2 });
}

const withoutBlanks = ({ projectId: _, id: __, number, ...fields }: TailingBody) => ({
  ...fields,
  number: exact(number),
});

export const tailing: Endpoints = {
  'POST /category/app/tailing/info/pageSell/v1': (query) =>
    tailings.page(query, { projectId: query.projectId, tailingsName: containing(query.tailingsName) }),
  'POST /category/app/tailing/info/pageRegister/v1': (query) =>
    tailings.page(query, {
      projectId: query.projectId,
      tailingsName: containing(query.tailingsName),
      number: (number: number) => number > 0,
    }),
  'POST /category/app/tailing/info/pageDistance/v1': (query) => {
    const { projectId, projectIdParam, tailingsName, type } = query;
    const found = tailings
      .filter({ projectId: projectIdParam, tailingsName: containing(tailingsName) })
      .filter((one) => isOfferedTo(projectId, one))
      .map((one) => offered(one, projectId));
    const direction = { 2: 1, 3: -1 }[Number(type)] ?? 0;
    return page(
      found.sort((a, b) => direction * (a.distance - b.distance)),
      query,
    );
  },
  'POST /category/app/tailing/info/get/v1': ({ id, projectId }) => {
    const found = tailings.find(id);
    return {
      ...offered(found, projectId),
      projectName: projectOf(found.projectId)?.name,
      ...tailingContacts[found.projectId],
    };
  },
  'POST /category/app/tailing/info/add/v1': (body) => {
    if (!tailingContacts[body.projectId]) throw new Refusal('请先添加尾料联系人');
    tailings.add({ ...withoutBlanks(body), projectId: body.projectId, putawayState: 1 });
  },
  'POST /category/app/tailing/info/edit/v1': (body) => void tailings.change(body.id, withoutBlanks(body)),
  'POST /category/app/tailing/info/remove/v1': ({ id }) => tailings.remove(id),
  'POST /category/app/tailing/info/editState/v1': ({ id, putawayState }) => void tailings.change(id, { putawayState }),

  'GET /category/tailing/name/list/v1': () => tailingNames,
  'GET /category/app/tailing/contact/getByProjectId/v1': ({ projectId }) => tailingContacts[projectId] ?? {},
  'POST /category/app/tailing/contact/add/v1': ({ projectId, contactName, contactPhone }) => {
    tailingContacts[projectId] = { contactName, contactPhone };
  },
  'POST /category/tailing/contact/listByComProId/v1': ({ companyId, projectId }) =>
    projectsOfCompany(companyId)
      .filter(({ id }) => id !== projectId)
      .map(({ id, name, address }) => ({ projectId: id, projectName: name, address, ...tailingContacts[id] })),
  'GET /category/app/tailing/info/entrance/v1': ({ projectId }) => ({
    totalBuy: tailings.filter((one) => isOfferedTo(projectId, one)).length,
    orderIngBuy: orders.filter({ to: projectId, state: 'sent' }).length,
  }),

  'POST /category/app/tailing/order/add/v1': ({ projectId, buyerProjectId, tailingsInoutInfoBOS }) => {
    const lines: Line[] = tailingsInoutInfoBOS.map(({ tailingsId, number }: Line) => lineOf(tailingsId, exact(number)));
    if (!lines.length) throw new Refusal('请选择出库的尾料');
    for (const { tailingsId, tailingsName, number, unit } of lines) {
      const stocked = tailings.find(tailingsId);
      if (stocked.projectId !== projectId) throw new Refusal(`${tailingsName}不是本项目的尾料`);
      if (!(number > 0)) throw new Refusal(`请填写${tailingsName}的出库数量`);
      if (number > stocked.number) throw new Refusal(`${tailingsName}库存不足，仅剩${stocked.number}${unit}`);
    }
    for (const { tailingsId, number } of lines) {
      const stocked = tailings.find(tailingsId);
      stocked.number = exact(decimal(stocked.number).minus(number));
    }
    return orders.add({ from: projectId, to: buyerProjectId, state: 'sent', sentAt: now(), lines }).id;
  },
  'POST /category/app/tailing/order/cancel/v1': ({ id }) => {
    const order = waitingOrder(id);
    for (const line of order.lines) store(order.from, line);
    return orders.change(id, { state: 'revoked', endedAt: now() }).id;
  },
  'POST /category/app/tailing/order/edit/v1': ({ id }) => {
    const order = waitingOrder(id);
    for (const line of order.lines) store(order.to, line);
    return orders.change(id, { state: 'taken', endedAt: now() }).id;
  },
  'POST /category/app/tailing/order/page/v1': (query) =>
    page(
      ordersOf(query.projectId, query.type).map((order) => ({
        id: order.id,
        number: order.lines.length,
        ...seenBy(query.projectId, order),
      })),
      query,
    ),
  'POST /category/app/tailing/inout/page/v1': (query) =>
    page(
      ordersOf(query.projectId, query.type)
        .flatMap((order) =>
          order.lines.map((line) => ({ ...line, ...seenBy(query.projectId, order), id: `${order.id}-${line.id}` })),
        )
        .filter(({ tailingsName }) => containing(query.tailingsName)(tailingsName)),
      query,
    ),
  'POST /category/app/tailing/order/getByProjectId/v1': ({ id, projectId }) => {
    const order = orders.find(id);
    if (order.from !== projectId && order.to !== projectId) throw new Refusal('该调拨单不属于当前项目');
    return {
      ...seenBy(projectId, order),
      buyerProjectId: order.to,
      number: order.lines.length,
      tailingsInoutInfoVOS: order.lines,
    };
  },

  'POST /category/app/tailing/favorite/add/v1': ({ tailingsId, buyerProjectId }) => {
    tailings.find(tailingsId);
    if (!favoriteOf(buyerProjectId, tailingsId)) favorites.add({ projectId: buyerProjectId, tailingsId });
  },
  'POST /category/app/tailing/favorite/remove/v1': ({ tailingsId, projectId }) => {
    const kept = favoriteOf(projectId, tailingsId);
    if (kept) favorites.remove(kept.id);
  },
  'GET /category/app/tailing/favorite/list/v1': ({ projectId }) => {
    const kept = favorites.filter({ projectId }).flatMap(({ id, tailingsId }) => {
      const found = tailings.get(tailingsId);
      return found ? [{ ...offered(found, projectId), id, tailingsId }] : [];
    });
    return [...new Set(kept.map((one) => one.projectId))].map((owner) => ({
      projectName: projectOf(owner)?.name,
      projectAddress: projectOf(owner)?.address,
      contactPhone: tailingContacts[owner]?.contactPhone,
      tailingsFavoriteVOS: kept.filter((one) => one.projectId === owner),
    }));
  },
};
