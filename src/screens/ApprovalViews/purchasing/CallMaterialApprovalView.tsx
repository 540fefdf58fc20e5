import { observer } from 'mobx-react-lite';
import type { CallOrder } from '../../../services/callMaterial';
import { useStores } from '../../../stores/useStores';
import { CallOrderBlocks } from '../../CallMaterial/shared/CallOrderBlocks';
import { CallMaterialMergeStatusEnums, getCallMaterialStatus } from '../../CallMaterial/shared/statuses';

/** The call order behind an approval, which the store loads with it. */
export default observer(function CallMaterialApprovalView({ data }: { data: { status?: number | null } }) {
  const order: CallOrder = useStores().approvalDetailStore.calledApprovalDetail ?? {};
  const status = getCallMaterialStatus(data.status, order.status);
  return <CallOrderBlocks order={order} status={status} statusEnums={CallMaterialMergeStatusEnums} />;
});
