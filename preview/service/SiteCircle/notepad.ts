/*
 * Keeps the user's notes in a collection in memory and maps the notepad endpoints onto it: paging
 * with a text search, adding, changing, finishing and deleting. Finishing a note only marks it, so
 * it stays in the collection until it is deleted.
 */
import type { NotepadEntry } from '~/services/SiteCircle/notepad';
import { collection, containing } from '../collection';
import { daysAgo, now, timeAgo } from '../data/dates';
import { file } from '../data/files';
import type { Endpoints } from '../types';

/**
 * The samples cover different shapes: a note with photos but no text, one without a reminder
 * status, and one 400 days old, which falls in an earlier year. Negative days lie ahead, so
 * daysAgo(-1) is tomorrow.
 */
const notes = collection<NotepadEntry>(
  [
    {
      id: 'note1',
      localContent: '配电箱门未上锁，下午复查',
      localPhotos: [file('配电箱.jpg')],
      completeDate: daysAgo(-1),
      remindStatus: 1,
      cycle: 0,
      remindDate: daysAgo(-1),
      remindTime: '14:00',
      recordTime: timeAgo(0, '09:12:00'),
    },
    {
      id: 'note2',
      localContent: '与监理约验五层钢筋',
      localPhotos: [],
      completeDate: daysAgo(-3),
      remindStatus: 1,
      cycle: 7,
      cycleValue: 3,
      remindTime: '08:00',
      recordTime: timeAgo(0, '08:02:00'),
    },
    {
      id: 'note3',
      localContent: '',
      localPhotos: ['东侧围挡', '围挡破损', '临时通道', '警示牌', '道路积水'].map((name) => file(`${name}.jpg`)),
      remindStatus: 0,
      remindTime: '08:00',
      recordTime: timeAgo(1, '16:40:00'),
    },
    {
      id: 'note4',
      localContent:
        '三号楼外架拆除前要先确认外墙保温修补完成，并通知塔吊班组留出吊运时间。拆下的钢管分长短堆放，当天清点后退租。',
      localPhotos: [],
      remindStatus: 0,
      recordTime: timeAgo(4, '11:25:00'),
    },
    { id: 'note5', localContent: '续签塔吊租赁合同', localPhotos: [], recordTime: timeAgo(400, '10:00:00') },
  ],
  { name: '事情', prefix: 'note' },
);

export const notepad: Endpoints = {
  'POST /workflow/notepad/page/v1': ({ localContent, ...query }) =>
    notes.page(query, { localContent: containing(localContent) }),
  'POST /workflow/notepad/add/v1': (note) => notes.add({ ...note, recordTime: now() }).id,
  'POST /workflow/notepad/update/v1': ({ id, ...note }) => {
    // The id is taken out of the body, so the changes passed on do not contain it.
    notes.change(id, note);
  },
  'GET /workflow/notepad/detail/v1': ({ id }) => notes.find(id),
  'GET /workflow/notepad/delete/v1': ({ id }) => notes.remove(id),
  'GET /workflow/notepad/finish/v1': ({ id }) => {
    // The sample notes have no status until this sets it.
    notes.change(id, { status: 1 });
  },
};
