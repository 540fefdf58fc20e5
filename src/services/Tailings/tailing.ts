import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';

/** Left-over material that a project passes on to others of its company. */
export interface TailingItem {
  id: string;
  /** In favourites and transfer lines: the tailing's own id. */
  tailingsId?: string | null;
  /** Whose it is. */
  projectId?: string | null;
  tailingsName?: string | null;
  number?: number | string | null;
  unit?: string | null;
  model?: string | null;
  brand?: string | null;
  remark?: string | null;
  photoUrl?: readonly (string | { url: string })[] | null;
  /** 1 on sale, 2 off sale. */
  putawayState?: number | null;
  putawayStateText?: string | null;
  city?: string | null;
  /** In kilometres from the own project. */
  distance?: number | string | null;
  /** 1 when the own project keeps it. */
  favoriteState?: number | null;
  /** In the cart: how much of it leaves, as typed. */
  changeNumber?: string;
}

export interface TailingContact {
  contactName?: string | null;
  contactPhone?: string | null;
}

/** Another project's tailing by itself. */
export interface TailingDetail extends Partial<TailingItem>, TailingContact {
  projectName?: string | null;
}

/** A project that can receive tailings. */
export interface TailingProject extends TailingContact {
  projectId: string;
  projectName?: string | null;
  address?: string | null;
}

interface Transfer {
  /** The project at the other end. */
  projectName?: string | null;
  stateText?: string | null;
  inOutTime?: string | number | null;
  /** What that time is the time of. */
  inOutTimeText?: string | null;
}

/** A transfer order in the list; `number` counts its kinds of material. */
export interface TransferRow extends Transfer {
  id: string;
  number?: number | null;
}

/** One material of an order, by itself. */
export type TransferMaterial = Transfer & TailingItem;

export interface TransferLine extends TailingItem {
  tailingsId: string;
}

export interface TransferOrder extends Transfer, TailingContact {
  /** 1 to be taken in, 2 taken in, 3 on its way to the other project, 4 taken in there, 5 revoked. */
  stateType?: number | null;
  buyerProjectId?: string | null;
  address?: string | null;
  number?: number | null;
  tailingsInoutInfoVOS?: readonly TransferLine[] | null;
}

export interface TailingFavoriteGroup {
  projectName?: string | null;
  projectAddress?: string | null;
  contactPhone?: string | null;
  tailingsFavoriteVOS?: readonly TailingItem[] | null;
}

export interface TailingHint {
  /** Kinds of tailings that other projects offer. */
  totalBuy?: number | null;
  /** Orders that wait to be taken in. */
  orderIngBuy?: number | null;
}

/** An entry of the list of names. */
export interface TailingName {
  id?: string;
  name?: string | null;
  unit?: string | null;
}

export interface TailingBody {
  id?: string;
  projectId?: string;
  tailingsName: string;
  number: string;
  unit: string;
  brand?: string;
  model?: string;
  remark?: string;
  photoUrl: readonly string[];
}

export interface RegistrationBody {
  projectId?: string;
  buyerProjectId: string;
  tailingsInoutInfoBOS: readonly { number?: string; tailingsId: string; tailingsName?: string | null }[];
}

type Page<Row> = PageResult<Row> | null;

export const getTailingSellList = (query: PageQuery) =>
  post<Page<TailingItem>>('category/app/tailing/info/pageSell/v1', query);

export const getTailingSellRegisterList = (query: PageQuery) =>
  post<Page<TailingItem>>('category/app/tailing/info/pageRegister/v1', query);

export const getTailingList = (query: PageQuery) =>
  post<Page<TailingItem>>('category/app/tailing/info/pageDistance/v1', query);

export const getTailingRecordOrderList = (query: PageQuery) =>
  post<Page<TransferRow>>('category/app/tailing/order/page/v1', query);

export const getTailingRecordMaterialsList = (query: PageQuery) =>
  post<Page<TransferMaterial>>('category/app/tailing/inout/page/v1', query);

export const getTailingNameLists = () => get<TailingName[] | null>('category/tailing/name/list/v1');

export const getIsHaveContact = (params: { projectId?: string }) =>
  get<TailingContact | null>('category/app/tailing/contact/getByProjectId/v1', params);

export const addContacts = (body: TailingContact & { projectId?: string }) =>
  post('category/app/tailing/contact/add/v1', body);

export const addTailingInfo = (body: TailingBody) => post('category/app/tailing/info/add/v1', body);

export const editTailingInfo = (body: TailingBody) => post('category/app/tailing/info/edit/v1', body);

export const deleteTailingInfo = (body: { id: string }) => post('category/app/tailing/info/remove/v1', body);

export const soldOutTailingInfo = (body: { id: string; putawayState: number }) =>
  post('category/app/tailing/info/editState/v1', body);

export const getTailingDetail = (body: { id: string; projectId?: string }) =>
  post<TailingDetail | null>('category/app/tailing/info/get/v1', body);

export const getTailingHint = (params: { projectId?: string }) =>
  get<TailingHint | null>('category/app/tailing/info/entrance/v1', params);

/** Answers with the new order's id. */
export const submitRegisterTailing = (body: RegistrationBody) =>
  post<string | null>('category/app/tailing/order/add/v1', body);

export const getTailingOrderDetail = (body: { id: string; projectId?: string }) =>
  post<TransferOrder | null>('category/app/tailing/order/getByProjectId/v1', body);

/** Answers with the order's id, as `sureTailingOrder` does. */
export const cancelTailingOrder = (body: { id: string }) =>
  post<string | null>('category/app/tailing/order/cancel/v1', body);

export const sureTailingOrder = (body: { id: string }) =>
  post<string | null>('category/app/tailing/order/edit/v1', body);

export const favoriteTailing = (body: {
  tailingsId: string;
  /** Whose it is. */
  projectId?: string | null;
  /** The own project. */
  buyerProjectId?: string;
  distance: string;
}) => post('category/app/tailing/favorite/add/v1', body);

/** Here `projectId` is the own project. */
export const removeFavoriteTailing = (body: { tailingsId: string; projectId?: string }) =>
  post('category/app/tailing/favorite/remove/v1', body);

export const getTailingFavoriteList = (params: { projectId?: string }) =>
  get<TailingFavoriteGroup[] | null>('category/app/tailing/favorite/list/v1', params);

export const fetchCompanyNoMeProjects = (body: { companyId?: string; projectId?: string }) =>
  post<TailingProject[] | null>('category/tailing/contact/listByComProId/v1', body);
