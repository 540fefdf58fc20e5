import { observer } from 'mobx-react-lite';
import { RetryLine } from '~/components/states/RetryLine';
import { failureOf } from '~/framework/loading';
import { CallOrderBlocks } from '~/screens/Procurement/CallMaterial/shared/CallOrderBlocks';
import {
  CallMaterialMergeStatusEnums,
  getCallMaterialStatus,
} from '~/screens/Procurement/CallMaterial/shared/statuses';
import type { CallOrder } from '~/services/callMaterial';
import { useStores } from '~/stores/useStores';
import { quietly } from '~/utils/quietly';
import { useStillMissing } from '../shared/detailsOnTheirWay';

/** The call order behind an approval, which the store loads with it. */
export default observer(function CallMaterialApprovalView({ data }: { data: { status?: number | null } }) {
  const { approvalDetailStore: store } = useStores();
  const loading = store.businessDetailLoading;
  const isMissing = !store.calledApprovalDetail && Boolean(loading);
  useStillMissing(isMissing);
  const retry = () =>
    store.processId && quietly(store.getBusinessDetail(store.processId, undefined, store.approvalDetail));
  if (isMissing) return <RetryLine loading={loading} onRetry={retry} />;

  const order: CallOrder = store.calledApprovalDetail ?? {};
  const status = getCallMaterialStatus(data.status, order.status);
  return (
    <>
      <RetryLine loading={failureOf(loading)} onRetry={retry} />
      <CallOrderBlocks order={order} status={status} statusEnums={CallMaterialMergeStatusEnums} />
    </>
  );
});
