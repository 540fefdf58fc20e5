import { observable, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading, type LoadingFlag, pageLoading } from '~/framework/loading';
import { PagedListStore } from '~/framework/PagedListStore';
import type { MaterialRow } from '~/services/Material/material';
import {
  addNewSupplier,
  getCompanySupplierList,
  getCompanySupplierListPage,
  getReceiptSupplierList,
  getSupplierDetail,
  getSupplierList,
  getTlementSetting,
  newSupplier,
  type SupplierDraft,
  type SupplierFilter,
  type SupplierProfile,
  type SupplierRecord,
} from '~/services/Procurement/supplier';
import { getSupplierMaterialList, getSupplierOftenMaterialList } from '~/services/Receiving/receiving';

/** The firms that the company deals with. */
export class SupplierStore extends BaseStore {
  readonly supplierListStore = this.pagedInWorkspace<SupplierRecord>(getSupplierList);

  /** Those from whom goods of a project are on their way. */
  @observableRef accessor receiptSupplierList: readonly SupplierRecord[] = [];
  @observableRef accessor supplierListData: readonly SupplierRecord[] = [];
  /** 1 where projects take their suppliers from the company's list only. */
  @observable accessor supplierManage = 0;
  addInfoResult: string | null = '';
  resultSubmit: unknown;

  @observableRef accessor supplierListLoading: LoadingFlag;
  @observableRef accessor companyReceiptSupplierAllListLoading: LoadingFlag;

  @pageLoading('supplierListLoading')
  async fetchReceiptSupplierList(projectId: string | undefined) {
    this.keep({ receiptSupplierList: (await getReceiptSupplierList({ projectId })) ?? [] });
  }

  @pageLoading('companyReceiptSupplierAllListLoading')
  async fetchCompanyReceiptSupplierAllList(filter: SupplierFilter) {
    const list = (await getCompanySupplierList(filter)) ?? [];
    this.keep({ supplierListData: list });
    return list;
  }

  /** For the caller alone. */
  fetchSuppliers(filter: SupplierFilter) {
    return getCompanySupplierList(filter);
  }

  /** A new list of a project's suppliers, or without a project the company's. */
  fetchCompanyReceiptSupplierList(filter: SupplierFilter) {
    return new PagedListStore<SupplierRecord>(getCompanySupplierListPage, this.root, () => filter);
  }

  /** What one supplier has still to deliver. */
  async fetchSupplierMaterialList(projectId: string | undefined, supplierId: string): Promise<readonly MaterialRow[]> {
    return (await getSupplierMaterialList({ projectId, supplierId })) ?? [];
  }

  /** What it has delivered before. */
  async fetchSupplierOftenMaterialList(
    projectId: string | undefined,
    supplierId: string,
  ): Promise<readonly MaterialRow[]> {
    return (await getSupplierOftenMaterialList({ projectId, supplierId })) ?? [];
  }

  async getSupplierDetail(supplierId: string): Promise<SupplierProfile> {
    return (await getSupplierDetail({ supplierId })) ?? {};
  }

  @floatLoading
  async fetchCreateSupplier(supplierName: string) {
    this.resultSubmit = await newSupplier({ supplierName });
    return this.resultSubmit;
  }

  /** Sends the draft; the screens clear it. */
  @floatLoading
  async addNewSupplier(draft: SupplierDraft) {
    this.addInfoResult = await addNewSupplier({ ...draft, companyId: await this.root.getCompanyId() });
    return this.addInfoResult;
  }

  @floatLoading
  async fetchTlementSetting() {
    const setting = await getTlementSetting();
    this.keep({ supplierManage: Number(setting?.supplierManage) || 0 });
    return setting;
  }
}
