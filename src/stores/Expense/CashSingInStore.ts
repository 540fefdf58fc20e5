import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import {
  type CashUseRecord,
  deleteCashSingIn,
  getCashSingInAdd,
  getCashSingInDetail,
  getCashSingInList,
} from '~/services/Expense/pettyCash';

/** What cash was spent on. A single registration is kept by the screen that shows it. */
export class CashSingInStore extends BaseStore {
  readonly cashListPageStore = this.pagedInProject<CashUseRecord>(getCashSingInList);

  fetchCashSingInDetail(params: { id: string }) {
    return getCashSingInDetail(params);
  }

  @floatLoading async fetchCashSingInAdd(record: Partial<CashUseRecord>) {
    return getCashSingInAdd(await this.inProject(record));
  }

  @floatLoading async fetchDeleteCashSingIn(params: { id: string }) {
    await deleteCashSingIn(params);
  }
}
