import { RetryLine } from '~/components/states/RetryLine';
import { failureOf } from '~/framework/loading';
import { CallOrderBlocks } from '~/screens/Procurement/CallMaterial/shared/CallOrderBlocks';
import {
  CallMaterialMergeStatusEnums,
  getCallMaterialStatus,
} from '~/screens/Procurement/CallMaterial/shared/statuses';
import type { ApprovalContent } from '../shared/businessViews';
import { missingOf, useStillMissing } from '../shared/detailsOnTheirWay';

/** The call order behind an approval, which loads beside it. */
export default function CallMaterialApprovalView({ data: { status, business } }: { data: ApprovalContent }) {
  const order = business?.data?.calledApprovalDetail;
  const isMissing = !order;
  useStillMissing(isMissing);
  const retry = () => business?.reload();
  if (isMissing) return <RetryLine loading={missingOf(business?.loading)} onRetry={retry} />;
  return (
    <>
      <RetryLine loading={failureOf(business?.loading)} onRetry={retry} />
      <CallOrderBlocks
        order={order}
        status={getCallMaterialStatus(status, order.status)}
        statusEnums={CallMaterialMergeStatusEnums}
      />
    </>
  );
}
