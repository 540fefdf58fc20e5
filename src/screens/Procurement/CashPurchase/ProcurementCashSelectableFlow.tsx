import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Avatar } from '~/components/media/Avatar';
import { EmptyView } from '~/components/states/EmptyView';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { closeScreen, navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { reimbursementOf } from './orders';

/** Chooses the template with which an order is reimbursed. */
export default function ProcurementCashSelectableFlow({
  route: { key, params },
}: ScreenProps<'ProcurementCashSelectableFlow'>) {
  const { piecemealStore } = useStores();
  const order = params.cashDetail ?? {};
  const project = useFormProject(order);
  const { data: flows, loading, reload } = useLoaded(() => piecemealStore.fetchSelectableFlow());
  if (!flows) return <LoadState loading={loading} onRefresh={reload} />;
  if (!flows.length) return <EmptyView code="content" title="暂无报销应用请创建后再进行报销" />;

  const open = (flowId: string) =>
    navigate('ApprovalApply', {
      flowId,
      defaultValue: reimbursementOf(order, project),
      // Going back here would offer to reimburse the order a second time.
      onSubmitted: () => closeScreen(key),
    });
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.grid}>
      {flows.map(({ id, name, icon }) => (
        <TouchableOpacity key={id} style={styles.cell} onPress={() => open(id)} accessibilityRole="button">
          <Avatar src={icon} style={styles.icon} />
          <Text style={styles.name}>{name || '-'}</Text>
        </TouchableOpacity>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: whiteColor },
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: spaces.s },
  cell: { width: '33.3%', alignItems: 'center', gap: spaces.s, paddingVertical: spaces.m },
  icon: { width: 44, height: 44, borderRadius: 10 },
  name: { maxWidth: 75, textAlign: 'center', fontSize: 14, fontWeight: 'bold' },
});
