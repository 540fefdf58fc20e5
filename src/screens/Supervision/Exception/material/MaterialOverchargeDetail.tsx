import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { SectionGap, Spacer } from '~/components/layout/Dividers';
import { PrimaryBox } from '~/components/layout/PrimaryBox';
import { RetryLine } from '~/components/states/RetryLine';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { quietTable } from '~/screens/Payment/Plan/shared/BluePage';
import type { ExcessReceipt } from '~/services/Supervision/exception';
import { useStores } from '~/stores/useStores';
import { dividerColor, excessColor, grayTextColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { LinesCell } from '../cells';

/** How much more of a material has come than its contract allows, and with which deliveries. */
export default function MaterialOverchargeDetail({ route }: ScreenProps<'MaterialOverchargeDetail'>) {
  const { exceptionListStore } = useStores();
  const { data } = route.params;
  const { projectId, supplierId, materialCode, unit } = data;
  const load = useLoaded(() => exceptionListStore.fetchExcessDetail(data), [projectId, supplierId, materialCode]);
  return (
    <PrimaryBox>
      <FocusStatusBar barStyle="light-content" backgroundColor={primaryColor} />
      <ScrollView>
        <Text style={styles.name}>{[data.materialName, data.specification].filter(Boolean).join(' ')}</Text>
        <View style={styles.box}>
          <View style={styles.half}>
            <Quantity label="合同量" value={data.contractCount} unit={unit} />
            <Quantity label="收货量" value={data.receivedCount} unit={unit} />
          </View>
          <View style={[styles.half, styles.excess]}>
            <View style={styles.excessLabel}>
              <TriangleAlert size={16} color={excessColor} />
              <Text style={styles.red}>超收</Text>
            </View>
            <Text numberOfLines={1} adjustsFontSizeToFit style={styles.figure}>
              {`${data.excessCount ?? '-'} ${unit ?? ''}`}
            </Text>
          </View>
        </View>
        <SectionGap />
        <Text style={styles.heading} accessibilityRole="header">
          收料单列表
        </Text>
        <DataTable
          {...quietTable}
          style={styles.table}
          columns={columns}
          dataSource={load.data}
          rowKey="id"
          tableFooter={<Spacer height={40} />}
        />
        <RetryLine loading={load.loading} onRetry={load.reload} />
      </ScrollView>
    </PrimaryBox>
  );
}

const Quantity = ({ label, value, unit }: { label: string; value?: number | null; unit?: string | null }) => (
  <Text style={styles.quantity}>
    <Text style={styles.label}>{`${label} `}</Text>
    {`${value ?? '-'} ${unit ?? ''}`}
  </Text>
);

const columns: TableColumn<ExcessReceipt>[] = [
  {
    title: '收料单',
    dataIndex: 'signTime',
    render: (time, { id }) => (
      <LinesCell name={`${time ?? ''}收料单`} onPress={() => push('ReceivingOrderDetail', { id })} />
    ),
  },
  { title: '收货人', width: 80, dataIndex: 'signer' },
  {
    title: '收货量',
    width: 90,
    dataIndex: 'receiptCount',
    align: 'flex-end',
    render: (count, { unit }) => (
      <Text>
        {`${count ?? '-'} `}
        <Text style={styles.unit}>{unit}</Text>
      </Text>
    ),
  },
];

const styles = StyleSheet.create({
  name: { margin: spaces.m, fontSize: 20, fontWeight: 'bold', textAlign: 'center' },
  box: {
    flexDirection: 'row',
    marginHorizontal: spaces.edge,
    marginBottom: spaces.m,
    borderWidth: 1,
    borderColor: dividerColor,
    borderRadius: 6,
  },
  half: { flex: 1, justifyContent: 'center', gap: spaces.s, padding: spaces.edge },
  excess: { alignItems: 'center', borderLeftWidth: 1, borderLeftColor: dividerColor },
  excessLabel: { flexDirection: 'row', alignItems: 'center', gap: spaces.xs },
  red: { fontSize: fontSizes.body, color: excessColor },
  figure: { fontSize: 24, fontWeight: 'bold', color: excessColor },
  quantity: { fontSize: fontSizes.body },
  label: { fontSize: fontSizes.note, color: grayTextColor },
  heading: { padding: spaces.edge, fontSize: fontSizes.title, fontWeight: 'bold' },
  table: { marginHorizontal: spaces.s },
  unit: { color: grayTextColor },
});
