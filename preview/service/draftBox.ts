import dayjs from 'dayjs';
import type { Endpoints } from './types';

const now = () => dayjs().format('YYYY-MM-DD HH:mm:ss');
const yesterday = dayjs().subtract(1, 'day').hour(17).minute(42).second(8).format('YYYY-MM-DD HH:mm:ss');

let drafts = [
  {
    id: 'd1',
    type: 'SAMPLE',
    projectId: 'p1',
    formInfo: { title: '钢筋绑扎班组工资', amount: '12800' },
    gmtCreated: yesterday,
    gmtModified: yesterday,
  },
  { id: 'd2', type: 'SAMPLE', projectId: 'p1', formInfo: { title: '塔吊租赁费' }, gmtCreated: yesterday },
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
