import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilterBar } from '~/components/filter/FilterBar';
import type { FieldItem } from '~/components/filter/fields';
import { PagedListView } from '~/components/lists/PagedListView';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import type { PagedListStore } from '~/framework/PagedListStore';
import { navigate } from '~/navigation/navigate';
import type { DaySheet } from '~/services/Machinery/machinery';
import { primaryColor, whiteColor } from '~/theme/colors';
import { formatDate } from '~/utils/date';

export const dateFilter: FieldItem = {
  key: 'signTime',
  label: '日期',
  comType: 'date',
  keys: ['startDate', 'endDate'],
};
export const supplierFilter: FieldItem = { key: 'supplierId', label: '供应商', comType: 'supplier' };

export const textColumn = (title: string, dataIndex: string, width: number): TableColumn => ({
  title,
  dataIndex,
  width,
  render: (value) => value || '--',
});
export const figureColumn = (title: string, dataIndex: string, width: number): TableColumn => ({
  ...textColumn(title, dataIndex, width),
  align: 'flex-end',
});
export const dateColumn = (dataIndex: string): TableColumn => ({
  title: '日期',
  dataIndex,
  width: 114,
  render: (day) => <Text style={styles.day}>{String(formatDate(day) || '--')}</Text>,
});

interface RecordTableProps<Sheet> {
  create: () => PagedListStore<Sheet>;
  filters: readonly FieldItem[];
  columns: readonly TableColumn<Sheet>[];
  detail: 'DailyLeaseDetail' | 'OtherFeesDetail';
}

export function RecordTable<Sheet extends DaySheet>({ create, filters, columns, detail }: RecordTableProps<Sheet>) {
  const [store] = useState(create);
  const [params, setParams] = useState({});
  return (
    <View style={styles.page}>
      <FilterBar fields={filters} onConfirm={setParams} />
      <PagedListView
        hasSideBorder
        store={store}
        params={params}
        columns={columns}
        onRow={({ id }) => ({ onPress: () => id && navigate(detail, { id }) })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor }, day: { color: primaryColor } });
