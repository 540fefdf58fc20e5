import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import { hostModule } from '~/native/host';
import { isIOS } from '~/native/platform';
import {
  getOrderDetail,
  getProcurementOrderList,
  type ReceiptSubmission,
  type SupplierOrderRow,
  submitReceipt,
} from '~/services/Procurement/supplierOrder';

const ANY_STATUS = 0;

/** The orders that suppliers ship to a project. Each screen keeps the order that it was opened for. */
export class OrderStore extends BaseStore {
  getOrderPageStore() {
    return this.pagedInWorkspace<SupplierOrderRow>(getProcurementOrderList, { orderStatus: ANY_STATUS });
  }

  fetchOrderDetail(id: string) {
    return getOrderDetail(id);
  }

  /** False when the photos could not be uploaded: nothing has been sent then. */
  @floatLoading
  async uploadImagesAndSubmitReceipt(
    photos: readonly { uri?: string; path?: string }[],
    orderId: string,
    counts: ReceiptSubmission['orderMaterialCountList'],
    remark?: string,
  ) {
    const files = photos.map(({ uri, path }) => (isIOS() ? uri : path));
    const urls = await hostModule('UploadModule')
      ?.uploadImages?.(files)
      .catch(() => undefined);
    const sent = urls?.flatMap((url) => url || []) ?? [];
    if (sent.length < files.length) return false;
    await this.fetchSubmitReceipt({ receivingEvidenceUrl: sent, orderId, orderMaterialCountList: counts, remark });
    return true;
  }

  fetchSubmitReceipt(receipt: ReceiptSubmission) {
    return submitReceipt(receipt);
  }
}
