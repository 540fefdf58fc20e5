import { observableRef } from 'mobx';
import { BaseStore } from '../framework/BaseStore';
import { getReceivingOrderSetting, type ReceivingSetting } from '../services/receipt';

/** Receiving what suppliers deliver. */
export class ReceivingMaterialStore extends BaseStore {
  @observableRef accessor settingData: ReceivingSetting = {};

  async getReceivingOrderSetting() {
    const setting = (await getReceivingOrderSetting(await this.inProject())) ?? {};
    this.keep({ settingData: setting });
    return setting;
  }
}
