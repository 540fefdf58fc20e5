import type { TransferOrder } from '~/services/Tailings/tailing';
import type { RootStore } from '~/stores/RootStore';
import { refuse } from '~/utils/feedback';
import { isSameId } from '~/utils/ids';

/** Puts a revoked order's lines and receiver into the cart of the project that had sent it, in place of what is there. */
export function takeUpAgain(
  { tailingStore, projectId: current }: RootStore,
  order: TransferOrder | null | undefined,
  projectId: string | undefined,
) {
  if (!order?.tailingsInoutInfoVOS) refuse('没有取到调拨单的材料，请稍后再试');
  // What is registered goes out in the name of the current project.
  if (!isSameId(current, projectId)) refuse('当前项目已切换，请切换回原项目后再重新出库');
  const { projectName, buyerProjectId, address, contactName, contactPhone } = order;
  tailingStore.cart.takeOver(order.tailingsInoutInfoVOS, {
    projectName,
    projectId: buyerProjectId ?? undefined,
    address,
    contactName,
    contactPhone,
  });
}
