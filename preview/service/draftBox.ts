import dayjs from 'dayjs';
import type { Endpoints } from './types';

const now = () => dayjs().format('YYYY-MM-DD HH:mm:ss');
const evening = (daysAgo: number) => `${dayjs().subtract(daysAgo, 'day').format('YYYY-MM-DD')} 17:42:08`;

let drafts = [
  {
    id: 'd1',
    type: 'SAMPLE',
    projectId: 'p1',
    formInfo: { title: '钢筋绑扎班组工资', amount: '12800' },
    gmtCreated: evening(2),
    gmtModified: evening(1),
  },
  { id: 'd2', type: 'SAMPLE', projectId: 'p1', formInfo: { title: '塔吊租赁费' }, gmtCreated: evening(3) },
];
let lastId = 100;

export const draftBox: Endpoints = {
  '/office/draftBox/list/v1': ({ type, projectId }) =>
    drafts.filter((draft) => draft.type === type && draft.projectId === projectId),
  '/office/draftBox/add/v1': ({ id = `d${++lastId}`, ...draft }) => {
    const old = drafts.find((one) => one.id === id);
    drafts = [
      { gmtCreated: now(), ...old, ...draft, id, gmtModified: now() },
      ...drafts.filter((one) => one.id !== id),
    ];
    return id;
  },
  '/office/draftBox/del/v1': ({ id }) => {
    drafts = drafts.filter((draft) => draft.id !== id);
  },
};
