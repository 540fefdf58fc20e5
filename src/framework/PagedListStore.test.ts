import { reaction } from 'mobx';
import { page } from '~/preview/service/types';
import type { RootStore } from '~/stores/RootStore';
import { traffic } from '~/utils/traffic';
import { type PagedListConfig, PagedListStore, type PageQuery } from './PagedListStore';

type Query = PageQuery & { current: number };

function listOf(answer: (query: Query) => unknown, settings?: (() => object) | Partial<PagedListConfig>) {
  const queries: PageQuery[] = [];
  const store = new PagedListStore<number>(
    async (query) => {
      queries.push(query);
      return answer(query as Query);
    },
    undefined,
    settings,
  );
  return { store, queries };
}

const numbers = (count: number, from = 1) => Array.from({ length: count }, (_, i) => from + i);
const rows = numbers(45);

describe('page numbers', () => {
  test('pages join in numeric order until the last has come', async () => {
    const many = numbers(230);
    const { store, queries } = listOf((query) => page(many, query));
    await store.initList({ projectId: 'p1' });
    expect(store).toMatchObject({ list: numbers(20), total: 230, pageCount: 12, listLoading: 0, initLoading: 0 });
    for (let i = 0; i < 14; i++) await store.getPageList();
    expect(store.list).toEqual(many);
    expect(queries).toHaveLength(12);
    expect(queries[11]).toEqual({ projectId: 'p1', current: 12, size: 20 });
  });

  test('an answer may lack everything but its other fields', async () => {
    const { store } = listOf(() => ({ month: 3 }));
    await store.initList();
    expect(store).toMatchObject({ list: [], total: 0, pageCount: 0, restResult: { month: 3 } });
    const { store: empty } = listOf(() => null);
    await empty.initList();
    expect(empty.list).toEqual([]);
  });

  test('a page that does not name itself is the one that was asked for', async () => {
    const { store } = listOf((query) => ({ ...page(rows, query), current: undefined }));
    await store.initList();
    await store.getPageList();
    expect(store.list).toEqual(numbers(40));
  });

  test('old rows stay until page 1 has come, and give way to it at once', async () => {
    let first = 1;
    const { store } = listOf((query) => page(numbers(45, first), query));
    await store.initList();
    await store.getPageList();
    const seen: number[] = [];
    reaction(
      () => store.list,
      (list) => seen.push(list.length),
    );
    first = 0;
    const refresh = store.refreshList({ fromTop: true });
    expect(store).toMatchObject({ refreshLoading: 1, list: numbers(40) });
    await refresh;
    expect(store).toMatchObject({ refreshLoading: 0, list: numbers(20, 0) });
    expect(seen).toEqual([20]);
  });

  test('a reload brings back as many rows as were shown, and the next page follows them', async () => {
    const { store, queries } = listOf((query) => page(numbers(50), query));
    await store.initList();
    await store.getPageList();
    await store.refreshList();
    expect(store).toMatchObject({ list: numbers(40), pageCount: 3, listLoading: 0 });
    await store.getPageList();
    expect(store.list).toEqual(numbers(50));
    expect(queries.map(({ current, size }) => [current, size])).toEqual([
      [1, 20],
      [2, 20],
      [1, 40],
      [3, 20],
    ]);
  });

  test('a row that the next page repeats stands once, one that only shares its id stays', async () => {
    const rows = numbers(22).map((count) => ({ id: count > 20 ? 'same' : count, count }));
    const { store } = listOf((query) => page(rows, query));
    await store.initList();
    rows.unshift({ id: 0, count: 0 });
    await store.getPageList();
    expect(store.list.map((row) => (row as unknown as { count: number }).count)).toEqual(numbers(22));
  });

  test('a list goes on where another question has interrupted it', async () => {
    const { store } = listOf(({ shop, ...query }) => (shop ? { records: [7], total: 1 } : page(numbers(45), query)));
    await store.initList();
    await store.getPageList();
    const before = store.remember();
    await store.initList({ shop: 's1' });
    expect(store.list).toEqual([7]);
    const resumed = store.resume(before);
    expect(store.list).toEqual(numbers(40));
    await resumed;
    expect(store).toMatchObject({ list: numbers(40), pageCount: 3, initLoading: 0 });
  });

  test('rows of a former project go at once, also when the list goes on where it was', async () => {
    const root = { projectId: 7 as string | number };
    const store = new PagedListStore(async () => ({ records: [root.projectId], total: 1 }), root as never);
    await store.initList();
    root.projectId = '7';
    expect(store.isElsewhere).toBe(false);
    root.projectId = 8;
    expect(store.isElsewhere).toBe(true);
    const resumed = store.resume(store.remember());
    expect(store).toMatchObject({ list: [], initLoading: 1 });
    await resumed;
    expect(store.list).toEqual([8]);
  });
});

describe('cursors', () => {
  const config: Partial<PagedListConfig> = { isNotif: true, dataKey: 'moments', sizeKey: 'size' };
  const feed = (pages: Record<string, unknown>) => listOf(({ sequenceId }) => pages[String(sequenceId)], config);

  test('each page is asked for with the cursor of the one before, a fresh start with none', async () => {
    const { store, queries } = feed({
      undefined: { moments: [1, 2], nextSequenceId: 'a' },
      a: { moments: [3], unread: 4 },
    });
    await store.initList({ read: false });
    expect(store).toMatchObject({ pageCount: 2, total: 0 });
    await store.getPageList();
    await store.getPageList();
    expect(store).toMatchObject({ list: [1, 2, 3], restResult: { unread: 4 } });
    await store.refreshList({ fromTop: true });
    expect(store.list).toEqual([1, 2]);
    expect(queries.map((query) => query.sequenceId)).toEqual([undefined, 'a', undefined]);
    expect(queries[1]).toEqual({ read: false, size: 20, sequenceId: 'a' });
  });

  test('a cursor that names its own page ends the list', async () => {
    const { store } = feed({
      undefined: { moments: [1], nextSequenceId: 'a' },
      a: { moments: [2], nextSequenceId: 'a' },
    });
    await store.initList();
    await store.getPageList();
    expect(store.pageCount).toBe(2);
  });
});

describe('searching and sorting', () => {
  test('what differs from the last start is a search, a cleared field too', async () => {
    let projectId = 'p1';
    const { store, queries } = listOf(
      (query) => page(rows, query),
      () => ({ projectId }),
    );
    await store.initList({ status: 1 });
    const searches: [object, boolean][] = [
      [{}, false],
      [{ name: '钢' }, true],
      [{ name: undefined }, true],
    ];
    for (const [extra, isSearch] of searches) {
      await store.getSearchList(extra);
      expect(store.isSearch).toBe(isSearch);
    }
    await store.onSort('arrivalDate', 'asc');
    expect(queries.at(-1)).toEqual({ projectId: 'p1', status: 1, current: 1, size: 20, ascs: ['arrivalDate'] });

    store.setParams({ status: 2 });
    await store.refreshList();
    expect(queries.at(-1)).toMatchObject({ status: 2, ascs: ['arrivalDate'] });

    projectId = 'p2';
    await store.initList();
    expect(store.isSearch).toBe(false);
    expect(queries.at(-1)).toEqual({ projectId: 'p2', current: 1, size: 20 });
  });
});

describe('requests that overlap', () => {
  test('the filter chosen last wins, whatever was loading', async () => {
    const { store, queries } = listOf(({ status, ...query }) => page([Number(status)], query));
    const shown: unknown[] = [];
    reaction(
      () => store.list,
      (list) => shown.push(...list),
    );
    const operations = [
      store.initList({ status: 1 }),
      store.getSearchList({ status: 2 }),
      store.initList({ status: 3 }),
      store.getSearchList({ status: 4 }),
    ];
    await Promise.all(operations);
    expect(queries.map((query) => query.status)).toEqual([1, 4]);
    expect(shown).toEqual([4]);
    expect(store).toMatchObject({ initLoading: 0, listLoading: 0, isSearch: true });
  });

  test('the failure of an outdated load is not shown', async () => {
    const { store } = listOf(({ status, ...query }) => {
      if (status === 1) throw new Error('超时');
      return page(rows, query);
    });
    const flags: unknown[] = [];
    reaction(
      () => store.initLoading,
      (flag) => flags.push(flag),
    );
    const outdated = store.initList({ status: 1 });
    const latest = store.initList({ status: 2 });
    await Promise.allSettled([outdated, latest]);
    expect(flags).toEqual([1, 0]);
  });

  test('the same call, a refresh and a next page join what is loading', async () => {
    const { store, queries } = listOf((query) => page(rows, query));
    const operations = [store.initList(), store.initList(), store.refreshList(), store.getPageList()];
    await Promise.all(operations);
    expect(queries).toHaveLength(1);
  });

  test('a next page that comes after a new search is dropped', async () => {
    const { store } = listOf(({ status, ...query }) => page(status ? [0] : rows, query));
    await store.initList();
    const operations = [store.getPageList(), store.getSearchList({ status: 1 })];
    await Promise.all(operations);
    expect(store.list).toEqual([0]);
  });
});

describe('failures', () => {
  test('keep the rows, tell the flags, and the same page is asked for next', async () => {
    let isDown = false;
    const { store, queries } = listOf((query) => {
      if (isDown) throw new Error('断网');
      return page(rows, query);
    });
    const asked = () => queries.at(-1)?.current;
    await store.initList();
    isDown = true;
    await expect(store.getPageList()).rejects.toThrow('断网');
    expect(store).toMatchObject({ list: numbers(20), listLoading: { message: '断网' }, initLoading: 0 });
    isDown = false;
    await store.getPageList();
    expect(asked()).toBe(2);

    isDown = true;
    await expect(store.refreshList()).rejects.toThrow('断网');
    expect(store).toMatchObject({ list: numbers(40), refreshLoading: { message: '断网' } });
    isDown = false;
    // Page 2 of other filters must not follow the rows of these.
    await store.getPageList();
    expect(asked()).toBe(1);
    expect(store).toMatchObject({ list: numbers(40), refreshLoading: 0, listLoading: 0 });
  });
});

test('a search that failed leaves no rows of the one before', async () => {
  const { store } = listOf((query) => (query.name ? Promise.reject(new Error('断网')) : page(rows, query)));
  await store.initList();
  await expect(store.getSearchList({ name: '钢' })).rejects.toThrow('断网');
  expect(store).toMatchObject({ list: [], listLoading: { message: '断网' } });
});

test.each([
  ['another project', (root: object) => Object.assign(root, { projectId: 'p2' }), 'initList'],
  ['a write', () => traffic.count(Promise.resolve()), 'initList'],
  ['a write', () => traffic.count(Promise.resolve()), 'refreshList'],
] as const)('a first page asked before %s is not what a later call gets (%#)', async (_, meanwhile, call) => {
  const root = { projectId: 'p1' } as RootStore;
  let asked = 0;
  const store = new PagedListStore(() => new Promise((answer) => setTimeout(answer, 5, { records: [++asked] })), root);
  store.initList();
  await meanwhile(root);
  await store[call]();
  expect(store.list).toEqual([2]);
});
