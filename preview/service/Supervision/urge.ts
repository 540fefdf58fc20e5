import { people } from '../data/people';
import { type Endpoints, Refusal } from '../types';

/** When each person was urged last, by business. */
const urged = new Map<string, number>();
const hour = 3_600_000;
const blockedUntil = ({ bizType, userId }: { bizType: string; userId: string }) => {
  const last = urged.get(`${bizType} ${userId}`);
  return last === undefined ? null : last + hour;
};

export const urge: Endpoints = {
  // Nobody here makes purchase orders.
  'GET /auth/app/resource/listUserByProjectPermission/v1': ({ code }) =>
    code === 'contract-draw-index'
      ? people.slice(1, 7).map(({ userId, userName, phone }) => ({ userId, username: userName, phone }))
      : [],
  'POST /message/push/common/urgeTime/v1': blockedUntil,
  'POST /message/push/common/urge/v1': (request) => {
    if ((blockedUntil(request) ?? 0) > Date.now()) throw new Refusal('一小时内不可重复催办');
    urged.set(`${request.bizType} ${request.userId}`, Date.now());
  },
};
