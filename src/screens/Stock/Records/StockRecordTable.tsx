import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { GroupHeader } from '~/components/lists/GroupHeader';
import { PagedListView } from '~/components/lists/PagedListView';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import type { PagedListStore } from '~/framework/PagedListStore';
import { navigate } from '~/navigation/navigate';
import { type StockWay, stockDirections } from '~/screens/Stock/shared/kinds';
import { idOrPlace, plainColumn, startsMonth } from '~/screens/Stock/shared/stockLists';
import type { StockDocument } from '~/services/Stock/stock';
import { formatDate } from '~/utils/date';

const kindColors: Record<number, string> = { 1: '#FFAA1D', 2: '#0002FF', 3: '#009937' };

const inColumns = (total: number): TableColumn<StockDocument>[] => [
  { ...plainColumn(`仓库名称(${total})`, 'stockName', 146), fixed: true, align: 'flex-start' },
  plainColumn('入库日期', 'date', 110),
  {
    title: '入库类型',
    dataIndex: 'typeText',
    width: 95,
    render: (text, { type }) => (
      <Text style={{ fontSize: 14, fontWeight: '500', color: kindColors[Number(type)] ?? '#FF6A1D' }}>{text}</Text>
    ),
  },
  plainColumn('经办人', 'operator', 85),
  { ...plainColumn('材料概述', 'materialDesc', 185), ellipsis: 1 },
];

const outColumns: TableColumn<StockDocument>[] = [
  { ...plainColumn('仓库名称', 'stockName', 126), fixed: true, align: 'flex-start' },
  plainColumn('出库日期', 'date', 126),
  plainColumn('领用人', 'recipient', 85),
  plainColumn('出库类型', 'typeText', 126),
  { ...plainColumn('材料概述', 'materialDesc', 185), ellipsis: false },
];

const monthBand = (row: StockDocument, index: number, rows: readonly StockDocument[]) =>
  startsMonth(rows, index) ? <GroupHeader title={String(formatDate(row.date, 'YYYY年MM月') ?? '')} /> : null;

export const wayOfRecords = (routeName: string) => stockDirections[routeName.startsWith('In') ? 'in' : 'out'];

export const StockRecordTable = observer(function StockRecordTable({
  way,
  list,
  params,
}: {
  way: StockWay;
  list: PagedListStore<StockDocument>;
  params: object;
}) {
  const isIn = way === stockDirections.in;
  const { total } = list;
  const columns = useMemo(() => (isIn ? inColumns(total) : outColumns), [isIn, total]);
  return (
    <PagedListView<StockDocument>
      sticky
      store={list}
      params={params}
      columns={columns}
      rowKey={idOrPlace}
      groupRender={isIn ? monthBand : undefined}
      onRow={({ id }) => (id ? { onPress: () => navigate(way.detail, { id }) } : null)}
    />
  );
});
