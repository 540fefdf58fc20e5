import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Spacer } from '../../../components/layout/Dividers';
import type { CallOrder } from '../../../services/callMaterial';
import { useStores } from '../../../stores/useStores';
import { CallMaterialBaseInfo, CallMaterialTableBlock, CallRemarkBlock } from '../../CallMaterial/shared/blocks';
import { CallMaterialStatusBadge } from '../../CallMaterial/shared/CallMaterialStatusBadge';
import { CallMaterialMergeStatusEnums, getCallMaterialStatus } from '../../CallMaterial/shared/statuses';
import { Band, Inset } from '../parts/blocks';

/** The call order behind an approval, which the store loads with it. */
export default observer(function CallMaterialApprovalView({ data }: { data: { status?: number | null } }) {
  const order: CallOrder = useStores().approvalDetailStore.calledApprovalDetail ?? {};
  return (
    <>
      <View style={styles.status}>
        <CallMaterialStatusBadge
          status={getCallMaterialStatus(data.status, order.status)}
          statusEnums={CallMaterialMergeStatusEnums}
        />
      </View>
      <CallMaterialBaseInfo data={order} />
      <Band />
      <Inset>
        <CallMaterialTableBlock data={order} />
      </Inset>
      <Band isApart />
      <Inset>
        <CallRemarkBlock data={order} />
      </Inset>
      <Spacer height={22} />
    </>
  );
});

const styles = StyleSheet.create({
  status: { alignItems: 'flex-start', paddingHorizontal: 16, paddingTop: 12 },
});
