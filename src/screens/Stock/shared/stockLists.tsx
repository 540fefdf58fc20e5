import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { useAfterPause } from '~/components/hooks/useAfterPause';
import type { FormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { useOwnList } from '~/components/lists/useOwnList';
import { RetryLine } from '~/components/states/RetryLine';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { failureOf } from '~/framework/loading';
import type { PagedListStore } from '~/framework/PagedListStore';
import { ExceedQuantityCell } from '~/screens/Material/shared/ExceedQuantityCell';
import { MaterialCountTitle } from '~/screens/Material/shared/MaterialCountTitle';
import { MaterialNameCell } from '~/screens/Material/shared/MaterialNameCell';
import type { StockItem } from '~/services/Stock/stock';
import { useStores } from '~/stores/useStores';
import { containerBackgroundColor, primaryColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { quietly } from '~/utils/quietly';

export type StockListColumn = TableColumn<StockItem>;

const Total = observer(function Total({ list }: { list: PagedListStore }) {
  return <MaterialCountTitle count={list.total} />;
});

/** One material may lie in several warehouses, each with a row of its own. */
const warehouseOf = ({ stockName }: StockItem) => stockName && `仓库：${stockName}`;

export const materialColumn = (count: PagedListStore | number, width = 148, hasWarehouse = false): StockListColumn => ({
  title: () => (typeof count === 'number' ? <MaterialCountTitle count={count} /> : <Total list={count} />),
  dataIndex: 'materialName',
  width,
  align: 'flex-start',
  render: (_, row) => <MaterialNameCell data={row} note={hasWarehouse ? warehouseOf(row) : undefined} />,
});

export const quantityColumn = (title: string, dataIndex: string, width?: number, hasCheck = false): TableColumn => ({
  title,
  dataIndex,
  ...(width ? { width } : { flex: 1 }),
  align: 'flex-end',
  render: (count, row) => <ExceedQuantityCell count={count} record={row} hasCheck={hasCheck} />,
});

export const plainColumn = (title: string, dataIndex: string, width?: number): TableColumn => ({
  title,
  dataIndex,
  ...(width ? { width } : { flex: 1 }),
  render: (value) => (value === '' ? null : value) ?? '- -',
});

export const toReturnColumn = (width?: number): TableColumn => ({
  ...plainColumn('待归还数量', 'toReturnCount', width),
  align: 'flex-end',
});

export const stockCountColumns = (hasCheck = false) => [
  quantityColumn('库存数量', 'count', 110, hasCheck),
  toReturnColumn(120),
];

export const idOrPlace = ({ id }: { id?: string | null }, index: number) => id || index;

export const startsMonth = (rows: readonly { date?: string | null }[], index: number) =>
  index === 0 || formatDate(rows[index].date, 'YYYY-MM') !== formatDate(rows[index - 1].date, 'YYYY-MM');

/** A search by material name. It has a list of its own, so that the one below keeps its rows. */
export function useMaterialSearch<Item>(source: PagedListStore<Item>, project?: FormProject) {
  const list = useOwnList(source);
  const [text, setText] = useState<string>();
  const materialName = useAfterPause(text);
  useShownAgain(() => quietly(list.refreshList()));
  const params = {
    ...(project && { projectId: project.projectId }),
    ...(materialName !== undefined && { materialName, budgetType: '20' }),
  };
  return { list, text, setText, params };
}

/** Narrows a list to one warehouse; the empty id stands for all. */
export function WarehouseChips({
  project,
  value,
  onChange,
}: {
  /** The current one unless given. */
  project?: FormProject;
  value: string;
  onChange: (stockId: string) => void;
}) {
  const { warehouseStore } = useStores();
  const { data, loading, reload } = useLoaded(() => warehouseStore.fetchStockOptions(project));
  if (!data && failureOf(loading)) return <RetryLine loading={loading} onRetry={reload} />;
  if (!data?.length) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.chips}
    >
      {[{ label: '全部', value: '' }, ...data].map((chip) => (
        <TouchableOpacity
          key={chip.value}
          hitSlop={6}
          style={[styles.chip, chip.value === value && styles.chosen]}
          onPress={() => onChange(chip.value)}
          accessibilityRole="button"
        >
          <Text style={{ color: chip.value === value ? whiteColor : primaryColor }}>{chip.label}</Text>
        </TouchableOpacity>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, backgroundColor: whiteColor },
  chips: { gap: spaces.s, padding: spaces.edge },
  chip: {
    paddingHorizontal: spaces.m,
    paddingVertical: spaces.s,
    borderRadius: 20,
    backgroundColor: containerBackgroundColor,
  },
  chosen: { backgroundColor: primaryColor },
});
