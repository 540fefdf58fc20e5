import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import { getBankListService, updateBankcardService } from '~/services/Workforce/bank';

/** The cards to which workers' wages go. */
export class BankStore extends BaseStore {
  @floatLoading
  async updateBank(body: Parameters<typeof updateBankcardService>[0]) {
    await updateBankcardService(body);
    this.root.tagStore.tag('GroupWorkerInfoTag');
  }

  async getBankList(workerId?: string) {
    return (await getBankListService(workerId)) ?? [];
  }
}
