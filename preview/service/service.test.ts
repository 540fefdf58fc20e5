import type { CostSummaryRow } from '~/services/DataCenter/companyBoard';
import { get, post } from '~/utils/ApiClient';
import { sumOf } from '~/utils/amounts';
import { between, collection, containing } from './collection';
import { timeAgo } from './data/dates';

const orders = () =>
  collection(
    [
      { id: 'o1', status: 0, name: '螺纹钢', date: '2026-03-01 08:00:00' },
      { id: 'o2', status: 1, name: '钢管', date: '2026-03-05 18:00:00' },
      { id: 'o3', status: 2, name: '黄砂', date: '2026-03-06' },
    ],
    { name: '订单' },
  );

test.each([
  [{ status: '0' }, ['o1']],
  [{ status: '', name: containing('钢') }, ['o1', 'o2']],
  [{ status: [1, 2], name: containing(undefined) }, ['o2', 'o3']],
  [{ date: between(null, '2026-03-05') }, ['o1', 'o2']],
])('a collection filters: %#', (where, ids) => {
  expect(
    orders()
      .filter(where)
      .map(({ id }) => id),
  ).toEqual(ids);
});

test('writes show in the pages, and an unknown id is refused', () => {
  const kept = orders();
  const { id } = kept.add({ status: 0, name: '水泥', date: '' });
  kept.change(id, { id: undefined, status: 1 });
  kept.remove('o2');
  expect(kept.page({ current: '1', size: '2' })).toMatchObject({
    records: [{ id, status: 1 }, { id: 'o1' }],
    pages: 2,
  });
  expect(() => kept.change('o2', {})).toThrow('订单不存在或已被删除');
});

test('the wrong verb is refused', async () => {
  await expect(post('/office/draftBox/list/v1')).resolves.toEqual([]);
  await expect(get('/office/draftBox/list/v1', {}, { isSilent: true })).rejects.toMatchObject({ code: 404 });
});

test('what has happened today did so before now, and in its order', () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 15, 9, 30) });
  const times = ['07:40:00', '16:20:00', '18:05:00'].map((time) => timeAgo(0, time));
  expect(times[0]).toBe('2026-05-15 07:40:00');
  expect([...times, '2026-05-15 09:30:00'].sort()).toEqual([...new Set(times), '2026-05-15 09:30:00']);
});

test.each(['p1', undefined])('the costs of project %s add up to their total', async (projectId) => {
  const { expendSummaryList } = await post<{ expendSummaryList: CostSummaryRow[] }>(
    '/contract/app/cost/account/summary/v1',
    { projectId },
  );
  const [total, ...rows] = expendSummaryList;
  for (const field of ['accumulatedPaid', 'contractAmount', 'reconciliationAmount', 'payableAmount'] as const)
    expect([field, sumOf(rows, field)]).toEqual([field, total[field]]);
});

test('whoever is urged about a to-do stands among my urges', async () => {
  const { records } = await post<{ records: { todoId: string; title: string }[] }>('/message/push/todo/forUser', {
    userId: 'u3',
  });
  await post('/message/push/todo/urge', { todoId: records[0].todoId });
  const mine = await post<{ detailName: string }[]>('/office/urge/list', { status: 1 });
  expect(mine[0]).toMatchObject({ detailName: records[0].title, userId: 'u3' });
});
