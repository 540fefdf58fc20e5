import { observable, runInAction } from 'mobx';
import type { RootStore } from '~/stores/RootStore';
import { Cancelled, feedback } from '~/utils/feedback';
import { MISTAKE, mistakes } from '~/utils/mistakes';
import { traffic } from '~/utils/traffic';
import { BaseStore } from './BaseStore';
import { LoadingStore } from './LoadingStore';
import { confirmAndLoading, floatLoading, type LoadingFlag, pageLoading } from './loading';
import { PagedListStore } from './PagedListStore';

/** Answers that a test gives when it wants. */
const answers: Record<string, { resolve(value: string): void; reject(error: Error): void }> = {};
const ask = (question: string) =>
  new Promise<string>((resolve, reject) => {
    answers[question] = { resolve, reject };
  });

class Rows extends BaseStore {
  @observable accessor rows = '';
  @observable accessor rowsLoading: LoadingFlag;
  runs = 0;

  @pageLoading('rowsLoading')
  async load(filter: string) {
    this.runs++;
    const rows = await ask(filter);
    runInAction(() => {
      this.rows = rows;
    });
    return rows;
  }

  @floatLoading
  send(what: string): Promise<string> {
    return ask(what);
  }

  @floatLoading
  plain() {
    return 'done';
  }

  @confirmAndLoading((name: string) => `确定删除${name}么？`)
  async remove(name: string) {
    this.runs++;
    return name;
  }
}

let root: RootStore;
let store: Rows;
beforeEach(() => {
  root = { projectId: 'p1', companyId: 'c1' } as RootStore;
  Object.assign(root, { loading: new LoadingStore(root) });
  store = new Rows(root);
});

const settled = () => new Promise(setImmediate);

test('the same load is shared while it runs, and its flag tells how it went', async () => {
  const first = store.load('a');
  expect(store.load('a')).toBe(first);
  expect([store.runs, store.rowsLoading]).toEqual([1, 1]);
  answers.a.resolve('rows of a');
  await settled();
  expect([store.rows, store.rowsLoading]).toEqual(['rows of a', 0]);

  const failed = store.load('a');
  answers.a.reject(new Error('断网'));
  await expect(failed).rejects.toThrow('断网');
  await settled();
  expect(store.rowsLoading).toMatchObject({ message: '断网' });
  expect(store.rows).toBe('rows of a');
});

test.each([
  ['answers in order', ['a', 'b']],
  ['the older answer comes last', ['b', 'a']],
])('what was asked for last stays: %s', async (_, order) => {
  store.load('a');
  store.load('b');
  for (const filter of order) {
    answers[filter].resolve(`rows of ${filter}`);
    await settled();
  }
  expect([store.rows, store.rowsLoading]).toEqual(['rows of b', 0]);
});

test('the failure of an outdated load shows nowhere', async () => {
  store.load('a').catch(() => {});
  store.load('b');
  answers.a.reject(new Error('断网'));
  await settled();
  expect(store.rowsLoading).toBe(1);
});

test('a load for another project is a new one', () => {
  store.load('a');
  Object.assign(root, { projectId: 'p2' });
  store.load('a');
  expect(store.runs).toBe(2);
});

test('the layer stays until the last operation ends', async () => {
  store.send('x');
  store.send('y').catch(() => {});
  answers.x.resolve('');
  await settled();
  expect(root.loading.fullLoading).toBe(true);
  answers.y.reject(new Error());
  await settled();
  expect(root.loading.fullLoading).toBe(false);

  expect(store.plain()).toBe('done');
  expect(root.loading.fullLoading).toBe(false);

  store.send('x');
  root.loading.changeFullLoading(false);
  expect(root.loading.fullLoading).toBe(false);
});

test('a question goes before the action, and cancel keeps it from running', async () => {
  const cancelled = store.remove('二号楼');
  expect(feedback.questions[0].message).toBe('确定删除二号楼么？');
  feedback.settle(feedback.questions[0], false);
  await expect(cancelled).rejects.toThrow(Cancelled);
  expect([store.runs, root.loading.fullLoading]).toEqual([0, false]);

  const removed = store.remove('二号楼');
  feedback.settle(feedback.questions[0], true);
  await expect(removed).resolves.toBe('二号楼');
});

describe('loads that are out of date', () => {
  class Pages extends Rows {
    @observable accessor pageLoading: LoadingFlag;
    readonly list = new PagedListStore<unknown>(async ({ of }) => ({ records: [of] }), this.root);
    readonly other = new Rows(this.root);

    @pageLoading('pageLoading')
    async open(filter: { name: string }) {
      const { name } = filter;
      this.runs++;
      await ask(name);
      await this.list.initList({ of: name });
      await Promise.all([this.load(`own ${name}`), this.other.load(`other ${name}`)]);
    }
  }

  test('an overtaken one writes nothing through what it calls next', async () => {
    const pages = new Pages(root);
    pages.open({ name: 'a' });
    pages.open({ name: 'b' });
    for (const question of ['b', 'own b', 'other b', 'a', 'own a', 'other a']) {
      answers[question].resolve(question);
      await settled();
    }
    expect([pages.list.list, pages.rows, pages.other.rows]).toEqual([['b'], 'own b', 'other b']);
  });

  test.each([
    ['a write has been answered', () => traffic.count(Promise.resolve())],
    ['its filter was changed in place', async (filter: object) => Object.assign(filter, { name: 'b' })],
  ])('are not joined once %s', async (_, meanwhile) => {
    const pages = new Pages(root);
    const filter = { name: 'a' };
    pages.open(filter);
    await meanwhile(filter);
    pages.open(filter);
    expect(pages.runs).toBe(2);
  });
});

test('a mistake of ours is told in Chinese and reported once', async () => {
  const report = jest.spyOn(mistakes, 'report').mockImplementation(() => {});
  const mistake = new TypeError('Cannot read properties of null');
  store.load('a');
  store.send('b');
  answers.a.reject(mistake);
  answers.b.reject(mistake);
  await settled();
  expect(store.rowsLoading).toEqual({ message: MISTAKE });
  expect(feedback.toasts.map(({ text }) => text)).toEqual([MISTAKE]);
  expect(report.mock.calls).toEqual([[mistake]]);
});
