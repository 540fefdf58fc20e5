import { action, observable, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading, type LoadingFlag, pageLoading } from '~/framework/loading';
import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import type {
  TailingBody,
  TailingContact,
  TailingFavoriteGroup,
  TailingHint,
  TailingItem,
  TailingProject,
} from '~/services/Tailings/tailing';
import * as service from '~/services/Tailings/tailing';
import { decimal } from '~/utils/amounts';
import { keepCartByProject } from '../cartByProject';
import type { RootStore } from '../RootStore';
import { TailingCart } from './TailingCart';

/** The lists of tailings. */
export const TailingStoreTypeEnum = {
  Sell: 1,
  RecordDocuments: 2,
  RecordMaterials: 3,
  BuyTailingList: 4,
  TailingSellRegister: 5,
} as const;

export type TailingListKind = (typeof TailingStoreTypeEnum)[keyof typeof TailingStoreTypeEnum];

/** Of a favourite the `id` is that of the favourite. */
export const tailingIdOf = ({ tailingsId, id }: TailingItem) => tailingsId || id;

/** Left-over material, which the projects of a company pass on to each other. */
export class TailingStore extends BaseStore {
  @observableRef accessor cart = new TailingCart();
  @observableRef accessor tailingHint: TailingHint = {};
  @observableRef accessor favoriteList: readonly TailingFavoriteGroup[] = [];
  @observableRef accessor companyProjectList: readonly TailingProject[] = [];
  @observableRef accessor favoriteListLoading: LoadingFlag;
  @observableRef accessor tailingProjectListLoading: LoadingFlag;
  /** Counts what was written, so that a list knows whether it is out of date. */
  changes = 0;
  /** What the service has said last, or the person has done since, by own project and tailing. */
  private readonly favorites = observable.map<string, { isKept: boolean }>([], { deep: false });

  constructor(root: RootStore) {
    super(root);
    keepCartByProject(root, {
      take: () => this.cart,
      put: (cart = new TailingCart()) => this.keep({ cart }),
      empty: () => this.keep({ cart: new TailingCart() }),
    });
  }

  /** A list of its own for whoever asks. */
  getPageStore<Row = TailingItem>(kind: TailingListKind) {
    return this.pagedInProject<Row>(this.requestOf(kind));
  }

  private requestOf(kind: TailingListKind): (query: PageQuery) => Promise<PageResult<unknown> | null> {
    switch (kind) {
      case TailingStoreTypeEnum.Sell:
        return service.getTailingSellList;
      case TailingStoreTypeEnum.RecordDocuments:
        return service.getTailingRecordOrderList;
      case TailingStoreTypeEnum.BuyTailingList:
        return (query) => this.withFavorites(service.getTailingList(query), (page) => page?.records);
      case TailingStoreTypeEnum.TailingSellRegister:
        return async (query) => {
          const page = await service.getTailingSellRegisterList(query);
          // Somebody may have changed what was picked earlier.
          for (const row of page?.records ?? []) this.cart.editMaterialItem(row.id, row);
          return page;
        };
      default:
        return service.getTailingRecordMaterialsList;
    }
  }

  async tailingManageHint() {
    const { projectId } = await this.inProject();
    await this.keepNewest('tailingHint', service.getTailingHint({ projectId }), {}, projectId);
  }

  @floatLoading
  addTailing(body: TailingBody) {
    return this.written(service.addTailingInfo(body));
  }

  @floatLoading
  async editTailing(body: TailingBody & { id: string }) {
    const { cart } = this;
    await this.written(service.editTailingInfo(body));
    cart.editMaterialItem(body.id, body);
  }

  @floatLoading
  async deleteTailing(id: string) {
    const { cart } = this;
    await this.written(service.deleteTailingInfo({ id }));
    cart.removeItem(id);
  }

  @floatLoading
  soldOutTailing(body: { id: string; putawayState: number }) {
    return this.written(service.soldOutTailingInfo(body));
  }

  @floatLoading
  async isHaveContact(projectId?: string) {
    return service.getIsHaveContact(await this.inProject({ projectId }));
  }

  @floatLoading
  addContact(contact: TailingContact & { projectId?: string }) {
    return service.addContacts(contact);
  }

  async fetchTailingNameList() {
    return (await service.getTailingNameLists()) ?? [];
  }

  async getTailingDetail(id: string) {
    return this.withFavorites(service.getTailingDetail(await this.inProject({ id })), (detail) =>
      detail ? [{ ...detail, id }] : [],
    );
  }

  /** Sends what is in the cart and answers with the new order's id. Emptying the cart is left to the caller. */
  @floatLoading
  async registerMaterial(params: { buyerProjectId: string; projectId?: string }, cart = this.cart) {
    const tailingsInoutInfoBOS = cart.selectedList.map(({ id, changeNumber, tailingsName }) => ({
      number: decimal(changeNumber).toFixed(),
      tailingsId: id,
      tailingsName,
    }));
    return this.written(service.submitRegisterTailing({ ...(await this.inProject(params)), tailingsInoutInfoBOS }));
  }

  tailingOrderDetail(body: { id: string; projectId?: string }) {
    return service.getTailingOrderDetail(body);
  }

  @floatLoading
  tailingCancelOrder(id: string) {
    return this.written(service.cancelTailingOrder({ id }));
  }

  /** Confirms that an order was taken in. */
  @floatLoading
  tailingInitOrder(id: string) {
    return this.written(service.sureTailingOrder({ id }));
  }

  isFavorite(item: TailingItem) {
    const known = this.favorites.get(this.favoriteKey(tailingIdOf(item)));
    return known?.isKept ?? Boolean(Number(item.favoriteState));
  }

  async favoriteTailing(item: TailingItem) {
    const { projectId: buyerProjectId } = await this.inProject();
    const { projectId, distance } = item;
    const tailingsId = tailingIdOf(item);
    await service.favoriteTailing({ tailingsId, projectId, buyerProjectId, distance: String(distance ?? '') });
    this.noteFavorite(this.favoriteKey(tailingsId, buyerProjectId), true);
  }

  async removeFavoriteTailing(item: TailingItem) {
    const { projectId } = await this.inProject();
    const tailingsId = tailingIdOf(item);
    await service.removeFavoriteTailing({ tailingsId, projectId });
    this.noteFavorite(this.favoriteKey(tailingsId, projectId), false);
  }

  @pageLoading('favoriteListLoading')
  async getTailingFavoriteList() {
    const request = service.getTailingFavoriteList(await this.inProject());
    const groups = await this.withFavorites(request, (list) =>
      list?.flatMap(({ tailingsFavoriteVOS }) =>
        (tailingsFavoriteVOS ?? []).map((item) => ({ ...item, favoriteState: 1 })),
      ),
    );
    this.keep({ favoriteList: groups ?? [] });
  }

  /** The company's other projects. */
  @pageLoading('tailingProjectListLoading')
  async fetchCompanyProjects() {
    const companyId = await this.root.getCompanyId();
    const list = await service.fetchCompanyNoMeProjects(await this.inProject({ companyId }));
    this.keep({ companyProjectList: list ?? [] });
  }

  /** Also a request that fails may have been carried out. */
  private written<Answer>(request: Promise<Answer>) {
    return request.finally(() => {
      this.changes += 1;
    });
  }

  private favoriteKey(tailingsId: string, projectId = this.root.projectId) {
    return `${projectId} ${tailingsId}`;
  }

  @action private noteFavorite(key: string, isKept: boolean) {
    this.favorites.set(key, { isKept });
  }

  /** Learns from an answer which tailings are kept, but for those that were changed since it was asked for. */
  private async withFavorites<Answer>(
    request: Promise<Answer>,
    rowsOf: (answer: Answer) => readonly TailingItem[] | null | undefined,
  ) {
    const { projectId } = this.root;
    const before = new Map(this.favorites);
    const answer = await request;
    for (const row of rowsOf(answer) ?? []) {
      if (row.favoriteState == null) continue;
      const key = this.favoriteKey(tailingIdOf(row), projectId);
      const known = this.favorites.get(key);
      const isKept = Boolean(Number(row.favoriteState));
      if (known === before.get(key) && known?.isKept !== isKept) this.noteFavorite(key, isKept);
    }
    return answer;
  }
}
