import type { DraftBoxEntry, DraftKey } from '~/services/draftBox';
import { collection } from './collection';
import { now, timeAgo } from './data/dates';
import type { Endpoints } from './types';

const evening = (daysAgo: number) => timeAgo(daysAgo, '17:42:08');

const drafts = collection<DraftBoxEntry & DraftKey>(
  [
    {
      id: 'd1',
      type: 'SAMPLE',
      projectId: 'p1',
      formInfo: { title: '钢筋绑扎班组工资', amount: '12800' },
      gmtCreated: evening(2),
      gmtModified: evening(1),
    },
    { id: 'd2', type: 'SAMPLE', projectId: 'p1', formInfo: { title: '塔吊租赁费' }, gmtCreated: evening(3) },
  ],
  { name: '草稿', prefix: 'd' },
);

export const draftBox: Endpoints = {
  'POST /office/draftBox/list/v1': ({ type, projectId }) =>
    drafts.filter((draft) => draft.type === type && draft.projectId === projectId),
  'POST /office/draftBox/add/v1': (draft) => {
    const old = drafts.get(draft.id);
    if (old) drafts.remove(old.id);
    return drafts.add({ gmtCreated: now(), ...old, ...draft, gmtModified: now() }).id;
  },
  'GET /office/draftBox/del/v1': ({ id }) => drafts.get(id) && drafts.remove(id),
};
