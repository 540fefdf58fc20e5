import Funnel from 'lucide-react-native/icons/funnel';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { GroupHeader } from '~/components/lists/GroupHeader';
import { LoadState } from '~/components/states/LoadState';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { ReceiptLine } from '~/services/Receiving/receiving';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { sumOf } from '~/utils/amounts';
import { formatDate } from '~/utils/date';
import { MaterialFacts } from './facts';
import { ReceiptCountCell } from './ReceiptCountCell';
import { type ReceiptFilter, ReceiptFilterPanel } from './ReceiptFilterPanel';

const columns: readonly TableColumn<ReceiptLine>[] = [
  { title: '供应商名称', dataIndex: 'supplierName', flex: 1, ellipsis: false },
  {
    title: '收料总量',
    flex: 1,
    align: 'flex-end',
    render: (_, line) => <ReceiptCountCell count={line.receiptCount || 0} record={line} />,
  },
  { title: '收料日期', dataIndex: 'signTime', flex: 1, align: 'center' },
];

const monthOf = (line?: ReceiptLine) => line?.signTime && String(formatDate(line.signTime, 'YYYY年MM月'));

function monthBand(line: ReceiptLine, index: number, lines: readonly ReceiptLine[]) {
  const month = monthOf(line);
  return month && month !== monthOf(lines[index - 1]) ? <GroupHeader title={month} /> : null;
}

const narrows = (filter: ReceiptFilter = {}) => Object.values(filter).some(Boolean);

/** Every receipt of one material in a project. */
export default function AllMaterialDetail({ route }: ScreenProps<'AllMaterialDetail'>) {
  const { record = {}, projectId } = route.params;
  const { receivingMaterialStore: store } = useStores();
  const [filter, setFilter] = useState<ReceiptFilter>();
  const [isFiltering, setFiltering] = useState(false);

  const { id } = record;
  const isNarrowed = narrows(filter);
  const all = useLoaded(() => store.getMaterialDetail({ id, projectId }), [id, projectId]);
  const found = useLoaded(
    async () => (isNarrowed ? store.getMaterialDetail({ id, projectId, ...filter }) : []),
    [id, projectId, filter],
  );
  const { data, isLoaded, loading, reload } = isNarrowed ? found : all;
  // A receipt may have been edited or deleted meanwhile.
  useShownAgain(() => Promise.all([all.reload(), found.reload()]));
  // The record may be a single delivery, and knows nothing of later changes.
  const total = all.data ? sumOf(all.data, 'receiptCount') : record.receiptCount;
  useHeaderButton('筛选', () => setFiltering(!isFiltering), { icon: Funnel, color: whiteColor });

  return (
    <View style={styles.page}>
      <MaterialFacts record={{ ...record, receiptCount: total }} />
      {isLoaded ? (
        <DataTable
          scrollY
          sticky
          hasEmpty
          scrollX={false}
          hasSideBorder={false}
          emptyCode="content"
          emptyTitle="暂无明细"
          columns={columns}
          dataSource={data}
          rowKey={(line, index) => `${line.id} ${index}`}
          groupRender={monthBand}
          onRow={(line) => ({ onPress: () => navigate('ReceivingOrderDetail', { id: line.id }) })}
        />
      ) : (
        <LoadState loading={loading} onRefresh={reload} />
      )}
      <ReceiptFilterPanel
        projectId={projectId}
        visible={isFiltering}
        value={filter}
        onClose={() => setFiltering(false)}
        onConfirm={(chosen) => {
          setFiltering(false);
          setFilter(chosen);
          if (!narrows(chosen)) all.reload();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
