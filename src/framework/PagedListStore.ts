import equal from 'fast-deep-equal';
import { action, computed, observable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '~/stores/RootStore';
import { toFailure } from '~/utils/mistakes';
import { isRecord, plainCopy } from '~/utils/plainCopy';
import { traffic } from '~/utils/traffic';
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
type Answer<Row> = PageResult<Row> & Record<string, unknown>;

interface FirstPage {
  /** All that makes two requests the same. */
  question: object;
  operation: Promise<void>;
}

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

  /** The view that has asked last; see `PagedListView`. */
  shownBy?: object;

  readonly CONFIG: PagedListConfig<Row>;
  readonly getInitParams?: () => object | undefined;
  sequenceId: unknown;

  /** The page on its way. */
  private loading?: Promise<void>;
  /** The first page asked for last, until it has come. */
  private asked?: FirstPage;
  /** When the page on its way was asked for. */
  private loadingSince?: object;
  /** What the rows are the result of. */
  private shownFor?: { filters: object; place: object };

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
    return this.startOver(params, 'initLoading', () => {
      this.initParams = params;
      this.isSearch = false;
    });
  }

  /**
   * Reloads as many rows as are shown, so that the person finds his place again; `fromTop` loads page 1 alone.
   * A page that is loading and can't be out of date will do.
   */
  async refreshList({ fromTop = false } = {}): Promise<void> {
    if (this.loading && equal(this.loadingSince, this.now())) return this.loading;
    return this.startOver(fromTop ? firstPage(this.params) : this.allShown(), 'refreshLoading');
  }

  private allShown(): Params {
    return { ...firstPage(this.params), pageSize: Math.max(1, pagesOf(this.list)) * PAGE_SIZE };
  }

  /** What was asked and what came, for `resume`. */
  remember() {
    const { params, initParams, isSearch, listPage, total, pageCount, restResult, sequenceId, shownFor, list } = this;
    const rows = { isSearch, listPage, total, pageCount, restResult, sequenceId, shownFor };
    return { place: shownFor?.place ?? this.place(), params, initParams, rows, list };
  }

  /** Goes on where another screen has asked for something else meanwhile. */
  @action resume({ place, params, initParams, rows }: ReturnType<PagedListStore<Row, Rest>['remember']>) {
    const isSamePlace = equal(place, this.place());
    this.asked = undefined;
    this.params = params;
    this.initParams = initParams;
    Object.assign(this, isSamePlace ? rows : { listPage: {}, total: 0, restResult: {} });
    this.initLoading = 0;
    return this.startOver(this.allShown(), isSamePlace ? 'refreshLoading' : 'initLoading');
  }

  /** Reloads from page 1 with `extra` merged into the parameters, under the loading layer. */
  getSearchList(extra?: object): Promise<void> {
    const params = firstPage({ ...this.params, ...extra });
    const operation = this.startOver(params, undefined, () => {
      this.isSearch = !equal(params, this.initParams);
    });
    this.root?.loading.setFullLoading(operation);
    return operation;
  }

  /** Loads the next page, if there is one and nothing is loading. */
  async getPageList(): Promise<void> {
    const { curPage = 0 } = this.params;
    if (this.loading || this.asked || curPage >= this.pageCount) return;
    // Without a first page the rows shown are those of earlier parameters.
    if (curPage === 0) return this.refreshList();
    this.setParams({ curPage: curPage + 1 });
    return this.getList();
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

  /** Loads the page that the parameters name, or hands back the load that is running. */
  getList(): Promise<void> {
    this.loading ??= this.loadPage().finally(() => {
      this.loading = undefined;
    });
    return this.loading;
  }

  /** Takes the place of every first page asked for before and not yet loaded; those end as this one does. */
  private startOver(params: Params, flag: 'initLoading' | 'refreshLoading' | undefined, prepare?: () => void) {
    const { asked } = this;
    const question = { params: plainCopy(params), flag, ...this.now() };
    if (asked && equal(asked.question, question)) return asked.operation;
    runInAction(() => {
      this.params = params;
      if (flag) this[flag] = 1;
      prepare?.();
    });
    const request = { question } as FirstPage;
    this.asked = request;
    request.operation = this.loadFirst(request);
    return request.operation;
  }

  /** Whether the rows are those of another project or company than the current one. */
  get isElsewhere() {
    return Boolean(this.shownFor) && !equal(this.shownFor?.place, this.place());
  }

  private place() {
    const { projectId, companyId } = this.root ?? {};
    // The host may name by a text what the service names by a number.
    return { projectId: String(projectId ?? ''), companyId: String(companyId ?? '') };
  }

  private now() {
    return { ...this.place(), mark: traffic.mark() };
  }

  private async loadFirst(request: FirstPage) {
    while (this.loading) await this.loading.catch(() => {});
    try {
      if (this.asked === request) await this.getList();
    } finally {
      if (this.asked === request) this.asked = undefined;
    }
    return this.asked?.operation;
  }

  private async loadPage() {
    const { curPage, pageSize = PAGE_SIZE, ...filters } = this.params;
    const { isNotif, sizeKey } = this.CONFIG;
    const page = curPage || 1;
    const cursor = page === 1 ? undefined : this.sequenceId;
    const { asked } = this;
    const subject = { filters: plainCopy(filters), place: this.place() };
    this.loadingSince = this.now();
    runInAction(() => {
      this.listLoading = 1;
    });
    try {
      const answer = await this.getListApi(
        isNotif
          ? { ...filters, [sizeKey]: pageSize, sequenceId: cursor }
          : { ...filters, current: page, size: pageSize },
      );
      // Rows of filters chosen earlier would only flash by.
      if (this.asked !== asked) return;
      this.takePage(page, (answer ?? {}) as Answer<Row>, cursor);
      this.shownFor = subject;
    } catch (error) {
      if (this.asked === asked) this.fail(page, toFailure(error), subject);
      throw error;
    }
  }

  @action private takePage(page: number, answer: Answer<Row>, cursor: unknown) {
    const { isNotif, dataKey, nextKey, onRefresh } = this.CONFIG;
    const { current = page, total = 0, pages, records, ...rest } = answer;
    const found = isNotif ? answer[dataKey] : records;
    const rows: readonly Row[] = Array.isArray(found) ? found : [];
    onRefresh?.(rows);

    this.listPage = page === 1 ? { 1: rows } : { ...this.listPage, [current]: this.withoutShown(rows) };
    // A reload brings several pages as one.
    const isReload = page === 1 && Number(this.params.pageSize) > PAGE_SIZE;
    const last = isReload ? Math.max(1, pagesOf(rows)) : page;
    if (isReload) this.setParams({ curPage: last, pageSize: PAGE_SIZE });
    if (isNotif) {
      const next = answer[nextKey];
      // A cursor that names its own page would never end.
      this.pageCount = next && next !== cursor ? last + 1 : last;
      this.sequenceId = next;
      this.restResult = answer as Partial<Rest>;
    } else {
      this.pageCount = isReload ? Math.ceil(total / PAGE_SIZE) : (pages ?? Math.ceil(total / PAGE_SIZE));
      this.total = total;
      this.restResult = rest as Partial<Rest>;
    }
    this.listLoading = 0;
    this.initLoading = 0;
    this.refreshLoading = 0;
  }

  /** When something new came in at the top, the next page begins with rows that the last one ended with. */
  private withoutShown(rows: readonly Row[]) {
    const { list } = this;
    return rows.filter((row) => !isRecord(row) || !list.some((shown) => equal(shown, row)));
  }

  @action private fail(page: number, failure: LoadingFlag, subject: typeof this.shownFor) {
    // The rows of other filters would pass for the result of these.
    if (page === 1 && !equal(subject, this.shownFor)) {
      this.listPage = {};
      this.total = 0;
      this.restResult = {};
    }
    // The page that failed is the one to ask for next.
    this.setParams({ curPage: page - 1 });
    this.listLoading = failure;
    if (this.initLoading === 1) this.initLoading = failure;
    if (this.refreshLoading === 1) this.refreshLoading = failure;
  }
}

const pagesOf = (rows: readonly unknown[]) => Math.ceil(rows.length / PAGE_SIZE);
const firstPage = (params: object): Params => ({ ...params, curPage: 1, pageSize: PAGE_SIZE });
