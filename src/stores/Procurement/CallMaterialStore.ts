import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import {
  type CallDefaults,
  type CallOrder,
  getCallDefaultValue,
  getMaterialCall,
  getMaterialCallUpdate,
  getProcurementCalledDelete,
  getProcurementCalledDetail,
  getProcurementCalledList,
} from '~/services/Procurement/callMaterial';
import {
  calledCreate,
  calledUndoV2,
  calledUpdate,
  getCalledDetail,
  getCalledList,
  getMaterialApprovalSetting,
  type MaterialApprovalSetting,
} from '~/services/Procurement/piecemeal';

/** Call orders, of which the service keeps two versions side by side. */
export class CallMaterialStore extends BaseStore {
  readonly calledListStore = this.pagedInProject<CallOrder>(getCalledList, { source: 2 });
  readonly procurementCalledListStore = this.pagedInProject<CallOrder>(getProcurementCalledList, { source: 2 });

  async getSetting(projectId: string | undefined): Promise<MaterialApprovalSetting> {
    return (await getMaterialApprovalSetting(projectId)) ?? {};
  }

  // The first version.
  @floatLoading
  createCallMaterial(order: CallOrder) {
    return calledCreate(order);
  }

  @floatLoading
  calledUpdate(order: CallOrder) {
    return calledUpdate(order);
  }

  @floatLoading
  calledUndo(params: { id: string }) {
    return calledUndoV2(params);
  }

  @floatLoading
  getCalledDetail(params: { id: string }) {
    return getCalledDetail(params);
  }

  // The second version.
  @floatLoading
  async fetchCallDefaultValue(params?: { projectId?: string }): Promise<CallDefaults> {
    const answer = await getCallDefaultValue(await this.inProject(params));
    const { itemList: _, itemsList: _rows, ...defaultValue } = answer ?? {};
    return defaultValue;
  }

  @floatLoading
  fetchMaterialCall(order: CallOrder) {
    return (order.orderId ? getMaterialCallUpdate : getMaterialCall)(order);
  }

  @floatLoading
  fetchCalledDetail(params: { orderId: string }) {
    return getProcurementCalledDetail(params);
  }

  @floatLoading
  fetchCalledDelete(params: { orderId: string }) {
    return getProcurementCalledDelete(params);
  }
}
