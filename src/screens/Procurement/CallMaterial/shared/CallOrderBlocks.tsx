import { StyleSheet, View } from 'react-native';
import { SectionGap, Spacer } from '~/components/layout/Dividers';
import type { CallOrder } from '~/services/Procurement/callMaterial';
import { spaces } from '~/theme/sizes';
import { CallMaterialBaseInfo, CallMaterialTableBlock, CallRemarkBlock } from './blocks';
import { CallMaterialStatusBadge } from './CallMaterialStatusBadge';
import type { StatusTable } from './statuses';

interface CallOrderBlocksProps {
  order: CallOrder;
  status: unknown;
  statusEnums: StatusTable;
}

/** A call order of the first version, as its own screen and its approval show it. */
export const CallOrderBlocks = ({ order, status, statusEnums }: CallOrderBlocksProps) => (
  <>
    <CallMaterialStatusBadge status={status} statusEnums={statusEnums} style={styles.status} />
    <CallMaterialBaseInfo data={order} />
    <SectionGap />
    <View style={styles.table}>
      <CallMaterialTableBlock data={order} style={styles.box} />
    </View>
    <SectionGap />
    <View style={styles.inset}>
      <CallRemarkBlock data={order} />
    </View>
    <Spacer height={22} />
  </>
);

const styles = StyleSheet.create({
  status: { paddingVertical: spaces.l },
  table: { paddingHorizontal: spaces.edge, paddingBottom: spaces.m },
  box: { marginHorizontal: 0 },
  inset: { paddingHorizontal: spaces.edge },
});
