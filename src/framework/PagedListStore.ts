import equal from 'fast-deep-equal';
import { action, computed, observable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '../stores/RootStore';
import type { LoadingFlag } from './loading';

const PAGE_SIZE = 20;

export interface PagedListConfig<Row = unknown> {
  /** Page numbers with totals; used whenever `isNotif` is false. */
  isNew: boolean;
  /** Each page names the cursor of the next. */
  isNotif: boolean;
  /** Cursor protocol: where the answer holds the rows and the next cursor, and what the page size is sent as. */
  dataKey: string;
  nextKey: string;
  sizeKey: string;
  /** Sees the rows of every page before the store takes them. */
  onRefresh?: (rows: readonly Row[]) => void;
}

/** What a list endpoint is asked: the filters and sort fields beside the page. */
export type PageQuery = Record<string, unknown>;

/** What a list endpoint answers under the page-number protocol. */
export interface PageResult<Row> {
  records?: readonly Row[] | null;
  total?: number;
  pages?: number;
  current?: number;
}

type Params = Record<string, unknown> & { curPage?: number; pageSize?: number };
type Flag = 'initLoading' | 'refreshLoading';

const DEFAULTS: PagedListConfig = {
  isNew: true,
  isNotif: false,
  dataKey: 'scanMessage',
  nextKey: 'nextSequenceId',
  sizeKey: 'count',
};

/** The rows of one list endpoint, page by page, with refreshing, searching and sorting. */
// biome-ignore lint/suspicious/noExplicitAny: rows and rest are as the endpoint gives them
export class PagedListStore<Row = any, Rest extends object = any> {
  @observableRef accessor params: Params = {};
  /** Those of the last `initList`, the reference for `isSearch`. */
  @observableRef accessor initParams: Params = {};
  @observableRef accessor listPage: Readonly<Record<number, readonly Row[]>> = {};
  @observable accessor total = 0;
  @observable accessor pageCount = 0;
  /** The answer's other fields, such as sums shown above the list. */
  @observableRef accessor restResult: Partial<Rest> = {};
  @observable accessor isSearch = false;
  @observableRef accessor listLoading: LoadingFlag;
  @observableRef accessor initLoading: LoadingFlag;
  @observableRef accessor refreshLoading: LoadingFlag;

  readonly CONFIG: PagedListConfig<Row>;
  readonly getInitParams?: () => object | undefined;
  sequenceId: unknown;

  private loading?: Promise<void>;
  /** A first page asked for while another page loads; it starts when that one ends. */
  private waiting?: Promise<void>;
  /** What the newest first page was asked with. */
  private asked?: { kind: string; params: Params };

  constructor(
    readonly getListApi: (query: PageQuery) => Promise<unknown>,
    readonly root?: RootStore,
    initParams?: (() => object | undefined) | Partial<PagedListConfig<Row>>,
    config?: Partial<PagedListConfig<Row>>,
  ) {
    const isFunction = typeof initParams === 'function';
    if (isFunction) this.getInitParams = initParams;
    this.CONFIG = { ...DEFAULTS, ...(isFunction || !initParams ? config : initParams) };
  }

  /** All rows in page order. */
  @computed get list(): readonly Row[] {
    return Object.keys(this.listPage)
      .map(Number)
      .sort((a, b) => a - b)
      .flatMap((page) => this.listPage[page]);
  }

  /** Starts afresh with the list's base parameters and `extra`. */
  initList(extra?: object): Promise<void> {
    const params = firstPage({ ...this.getInitParams?.(), ...extra });
    return this.loadFirst('init', params, 'initLoading', () => {
      this.initParams = params;
      this.isSearch = false;
    });
  }

  /** Reloads from page 1; ignored while a page loads. */
  async refreshList(): Promise<void> {
    if (this.loading) return this.loading;
    return this.loadFirst('refresh', firstPage(this.params), 'refreshLoading');
  }

  /** Reloads from page 1 with `extra` merged into the parameters, under the loading layer. */
  getSearchList(extra?: object): Promise<void> {
    const params = firstPage({ ...this.params, ...extra });
    const operation = this.loadFirst('search', params, undefined, () => {
      this.isSearch = !equal(params, this.initParams);
    });
    this.root?.loading.setFullLoading(operation);
    return operation;
  }

  /** Loads the next page, if there is one and nothing is loading. */
  async getPageList(): Promise<void> {
    const page = this.params.curPage ?? 0;
    if (this.loading || page >= this.pageCount) return;
    this.setParams({ curPage: page + 1 });
    try {
      await this.getList();
    } catch (error) {
      // The page that failed is the one to ask for next.
      if (this.params.curPage === page + 1) this.setParams({ curPage: page });
      throw error;
    }
  }

  onSort(field: string, order: 'asc' | 'desc') {
    return this.getSearchList({
      ascs: order === 'asc' ? [field] : undefined,
      descs: order === 'desc' ? [field] : undefined,
    });
  }

  /** Changes the parameters of the next load. */
  @action setParams(extra: object) {
    this.params = { ...this.params, ...extra };
  }

  /** Loads the page that the parameters name; does nothing while a page loads. */
  async getList(): Promise<void> {
    if (this.loading) return;
    const operation = this.loadPage();
    this.loading = operation;
    runInAction(() => {
      this.listLoading = 1;
    });
    try {
      await operation;
      this.setFlag('listLoading', 0);
    } catch (error) {
      this.setFlag('listLoading', (error as LoadingFlag) ?? {});
      throw error;
    } finally {
      this.loading = undefined;
    }
  }

  private loadFirst(kind: string, params: Params, flag?: Flag, prepare?: () => void): Promise<void> {
    const isAsked = this.loading && this.asked?.kind === kind && equal(this.asked.params, params);
    if (isAsked) return this.waiting ?? (this.loading as Promise<void>);
    this.asked = { kind, params };
    runInAction(() => {
      this.params = params;
      prepare?.();
      if (flag) this[flag] = 1;
    });
    const operation = this.loading ? this.loadLatest() : this.restart();
    if (flag) {
      operation.then(
        () => this.setFlag(flag, 0),
        (error) => this.setFlag(flag, error ?? {}),
      );
    }
    return operation;
  }

  /** Everything asked for while a page loads ends with one load of what was asked last. */
  private loadLatest() {
    this.waiting ??= (async () => {
      await this.loading?.catch(() => {});
      this.waiting = undefined;
      await this.restart();
    })();
    return this.waiting;
  }

  private async restart() {
    this.sequenceId = undefined;
    await this.getList();
    if (this.waiting) return this.waiting;
    runInAction(() => {
      this.listPage = { 1: this.listPage[1] ?? [] };
    });
  }

  private async loadPage() {
    const { curPage = 1, pageSize = PAGE_SIZE, ...filters } = this.params;
    const { isNotif, dataKey, nextKey, sizeKey, onRefresh } = this.CONFIG;
    const { sequenceId } = this;
    const answer = (await this.getListApi(
      isNotif ? { ...filters, [sizeKey]: pageSize, sequenceId } : { ...filters, current: curPage, size: pageSize },
    )) as (PageResult<Row> & Record<string, unknown>) | null | undefined;
    // Rows that were asked for with filters chosen earlier would only flash by.
    if (this.waiting) return;

    const { current, total = 0, pages, records, ...rest } = answer ?? {};
    const found = isNotif ? answer?.[dataKey] : records;
    const rows: readonly Row[] = Array.isArray(found) ? found : [];
    onRefresh?.(rows);
    runInAction(() => {
      if (isNotif) {
        const next = answer?.[nextKey];
        const goesOn = Boolean(next) && next !== sequenceId;
        this.listPage = { ...this.listPage, [curPage]: rows };
        this.restResult = (answer ?? {}) as Partial<Rest>;
        this.pageCount = goesOn ? curPage + 1 : curPage;
        if (goesOn) this.sequenceId = next;
      } else {
        this.listPage = { ...this.listPage, [current ?? 1]: rows };
        this.restResult = rest as Partial<Rest>;
        this.total = total;
        this.pageCount = pages ?? Math.ceil(total / pageSize);
      }
      this.initLoading = 0;
      this.refreshLoading = 0;
    });
  }

  @action private setFlag(flag: Flag | 'listLoading', value: LoadingFlag) {
    this[flag] = value;
  }
}

const firstPage = (params: object): Params => ({ ...params, curPage: 1, pageSize: PAGE_SIZE });
