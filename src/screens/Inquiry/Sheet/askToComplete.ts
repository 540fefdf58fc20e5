import { isStatus } from '~/screens/Procurement/Order/shared/statuses';
import type { QuoteMaterialRow } from '~/services/Inquiry/enquirySheet';
import type { PurchaseOrder } from '~/services/Procurement/purchaseOrder';
import { confirm } from '~/utils/feedback';
import { isSet } from './shared/QuoteSelection';

/** Whether to complete a sheet. Orders that aren't approved forbid it, and the person is offered a look at them. */
export async function askToComplete(
  materials: readonly QuoteMaterialRow[],
  orders: readonly PurchaseOrder[],
  showOrders: () => void,
) {
  if (orders.some(({ status }) => isStatus(status, 0, 1, 2))) {
    await confirm('已生成采购单的材料未处于审批通过状态时，不可完成询价。', '当前不可完成询价', {
      cancel: '查看采购单',
      confirm: '我知道了',
    }).catch(showOrders);
    return false;
  }
  const left = materials.filter(({ status }) => !isSet(status)).length;
  await confirm('确定后，不可再继续采购', `${left ? `还有${left}个材料待采购，` : ''}确定完成询价吗？`, {
    isDanger: true,
  });
  return true;
}
