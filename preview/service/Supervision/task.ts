import { now } from '../data/dates';
import { me } from '../data/people';
import { type Endpoints, Refusal } from '../types';
import { approvals } from '../workflow';

const assignmentOf = (id: unknown) => {
  const found = approvals.rows.flatMap(({ assignments }) => assignments).find((one) => one.id === id);
  if (!found) throw new Refusal('该任务已不存在');
  return found;
};

/** What colleagues are to do once an approval has passed. */
export const task: Endpoints = {
  'POST /office/urge/approve/add': ({ outId, detailName, userName }) => {
    const { assignments, status } = approvals.find(outId);
    if (status !== 1) throw new Refusal('审批通过后才能指派任务');
    assignments.unshift({
      id: `task-${outId}-${assignments.length + 1}`,
      userName: me.userName,
      userAvatar: me.avatar,
      gmtCreated: now(),
      detailName,
      urgeUserName: userName,
      status: 1,
    });
    return {};
  },
  'GET /office/urge/approve/detail': ({ id }) => assignmentOf(id),
  'POST /office/urge/approve/complete': ({ id, reply, url }) => {
    Object.assign(assignmentOf(id), { status: 2, reply, url, gmtModified: now() });
    return {};
  },
};
