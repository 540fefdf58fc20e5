import { get, post } from '~/utils/ApiClient';
import { between, collection, containing } from './collection';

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
