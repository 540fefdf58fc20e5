import { runInAction } from 'mobx';
import type { RootStore } from '~/stores/RootStore';
import { PagedListStore, type PageQuery } from './PagedListStore';

export class BaseStore {
  private readonly asked = new Map<PropertyKey, { empty: unknown; subject: unknown }>();

  constructor(readonly root: RootStore) {}

  /** Sets fields in one action, also after an `await`. */
  protected keep<Field extends keyof this>(fields: Pick<this, Field>) {
    runInAction(() => Object.assign(this, fields));
  }

  /**
   * Keeps an answer in its field, or `empty` for none, unless the field has been asked for anew meanwhile. What it
   * holds about another `subject`, such as another project, goes at once.
   */
  protected async keepNewest<Field extends keyof this>(
    field: Field,
    request: Promise<this[Field] | null | undefined>,
    empty: this[Field],
    subject?: unknown,
  ): Promise<this[Field]> {
    const before = this.asked.get(field);
    const asking = { empty, subject };
    this.asked.set(field, asking);
    if (before && before.subject !== subject) this.keep({ [field]: empty } as Pick<this, Field>);
    const answer = (await request) ?? empty;
    if (this.asked.get(field) === asking) this.keep({ [field]: answer } as Pick<this, Field>);
    return answer;
  }

  /** Empties what `keepNewest` has kept, and drops the answers that are still on their way. */
  forgetAnswers() {
    this.keep(Object.fromEntries([...this.asked].map(([field, { empty }]) => [field, empty])) as object);
    this.asked.clear();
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
