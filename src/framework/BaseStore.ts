import { runInAction } from 'mobx';
import type { RootStore } from '../stores/RootStore';
import { PagedListStore, type PageQuery } from './PagedListStore';

export class BaseStore {
  constructor(readonly root: RootStore) {}

  /** Sets fields in one action, also after an `await`. */
  protected keep<Field extends keyof this>(fields: Pick<this, Field>) {
    runInAction(() => Object.assign(this, fields));
  }

  /**
   * The parameters of a request about a project: the current one where they name none, once the host has said
   * which that is. A `projectId` of null asks about no project at all.
   */
  protected async inProject<Params extends object>(params?: Params & { projectId?: string | null }) {
    const named = params?.projectId;
    const projectId = named === null ? undefined : named || (await this.root.getProjectId());
    return { ...params, projectId } as Omit<Params, 'projectId'> & { projectId: string | undefined };
  }

  /** A paged list that asks with the project of its filters, else with the current one. */
  // biome-ignore lint/suspicious/noExplicitAny: see PagedListStore
  protected pagedInProject<Row, Rest extends object = any>(
    ask: (query: PageQuery) => Promise<unknown>,
    filters?: object,
  ) {
    return new PagedListStore<Row, Rest>(
      (query) => this.inProject(query).then(ask),
      this.root,
      () => filters,
    );
  }

  /** A paged list about the current project for those who work in one, else about the whole company. */
  protected pagedInWorkspace<Row>(ask: (query: PageQuery) => Promise<unknown>, filters?: object) {
    return new PagedListStore<Row>(
      async (query) => ask(this.root.isProjectIdentity() ? await this.inProject(query) : query),
      this.root,
      () => filters,
    );
  }
}
