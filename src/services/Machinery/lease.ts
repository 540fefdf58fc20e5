import type { PageQuery } from '~/framework/PagedListStore';
import type { MaterialRow } from '~/services/Material/material';
import { get, post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

type Figure = number | string | null;
type Rows<Row> = readonly Row[] | null;

/** Scaffolding that was taken from a lessor, given back, or repaired or lost. */
export interface ScaffoldLeaseDoc {
  id?: string;
  /** "1" taken, "2" given back, "3" repaired or lost. Queries send it as a number. */
  nature?: Figure;
  name?: string | null;
  projectId?: string | null;
  projectName?: string | null;
  supplierId?: string | null;
  supplierName?: string | null;
  supplierContact?: string | null;
  supplierPhone?: string | null;
  purchaseUnitName?: string | null;
  creatorId?: string | null;
  creatorName?: string | null;
  date?: string | null;
  leaseItemList?: Rows<MaterialRow>;
  /** A row for each repair of an item. */
  leaseRepairList?: Rows<MaterialRow>;
  otherFees?: Rows<{ remarkName?: string | null; remarkCost?: Figure }>;
  evidenceImage?: Rows<UploadedFile>;
  /** In lists: the items in one line. */
  materialNameJoin?: string | null;
}

export const getLeasesCreate = (doc: ScaffoldLeaseDoc) => post<string | null>('/category/scaffold/lease/commit', doc);
export const getLeaseList = (query: PageQuery) => post('/category/scaffold/lease/page', query);
export const getLeasesDetail = (query: { id: string }) =>
  get<ScaffoldLeaseDoc | null>('/category/scaffold/lease/detail', query);
export const getLeasesDelete = (query: { id: string }) => get('/category/scaffold/lease/delete', query);

/** What can be repaired on leased material, or be wrong with it. */
export const getRepairList = () => get<readonly string[] | null>('/category/scaffold/lease/repair/item/list');
