import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/controls/Button';
import { SheetPopWindow } from '../../components/dialogs/SheetPopWindow';
import { AccentSectionHeader } from '../../components/layout/AccentSectionHeader';
import { GroupHeader } from '../../components/lists/GroupHeader';
import { PagedListView } from '../../components/lists/PagedListView';
import { DataTable } from '../../components/table/DataTable';
import { Text } from '../../components/text/Text';
import type { PagedListStore } from '../../framework/PagedListStore';
import { backTo } from '../../navigation/navigate';
import type { StockItem, StockProject } from '../../services/warehouse';
import { useStores } from '../../stores/useStores';
import { primaryColor } from '../../theme/colors';
import { spaces } from '../../theme/sizes';
import { formatDate } from '../../utils/date';
import { MaterialCartBar } from '../Material/shared/MaterialCartBar';
import type { StockKind } from '../Warehouse/shared/kinds';
import {
  materialColumn,
  plainColumn,
  quantityColumn,
  type StockListColumn,
  startsMonth,
  stockCountColumns,
} from '../Warehouse/shared/stockLists';
import type { StockName } from './routes';

const unit = plainColumn('单位', 'unit');
const inStock = { cart: quantityColumn('库存数量', 'count'), offered: stockCountColumns() };

/** The columns after the material. */
const columnsOf: Record<StockName, { offered: StockListColumn[]; cart: StockListColumn }> = {
  ReceivingIn: { offered: [quantityColumn('收料数量', 'count')], cart: quantityColumn('收料数量', 'count') },
  DirectIn: { offered: [unit], cart: unit },
  ReturnIn: {
    offered: [
      quantityColumn('待归还数量', 'toReturnCount', 110),
      plainColumn('领用人', 'recipient', 90),
      plainColumn('归属仓库', 'stockName', 110),
    ],
    cart: quantityColumn('待归还数量', 'toReturnCount'),
  },
  TransferIn: { offered: [quantityColumn('入库数量', 'remainCount')], cart: quantityColumn('调拨数量', 'remainCount') },
  ReceivingOut: { ...inStock, offered: stockCountColumns(true) },
  TransferOut: inStock,
  WastageOut: inStock,
  ReturnOut: inStock,
};

function bandOf({ name }: StockKind, list: PagedListStore<StockItem>, index: number, rows: readonly StockItem[]) {
  const { date, projectId } = rows[index];
  if (name === 'ReceivingIn')
    return startsMonth(rows, index) ? <GroupHeader title={String(formatDate(date) ?? '')} /> : null;
  if (name !== 'TransferIn' || (index > 0 && rows[index - 1].projectId === projectId)) return null;
  const from = (list.restResult.project as StockProject[] | null)?.find((one) => one.projectId === projectId);
  return <GroupHeader title={from?.projectName ? `来自${from.projectName} (${from.count ?? 0})` : ''} />;
}

interface StockPickerProps {
  kind: StockKind;
  list: PagedListStore<StockItem>;
  params: object;
  /** In place of the plain words for an empty list. */
  empty?: { title: string; action: ReactNode };
  /** Opens the form, unless it lies below already. */
  onOpenForm: () => void;
}

/** Rows to tick, and the cart that they go into. */
export const StockPicker = observer(function StockPicker({ kind, list, params, empty, onOpenForm }: StockPickerProps) {
  const store = useStores()[kind.way.store];
  const { type } = kind;
  const [isOpen, setOpen] = useState(false);
  const cart = store.cartOf(type);
  const { offered, cart: inCart } = columnsOf[kind.name];
  const columns = useMemo(() => [materialColumn(list, offered.length > 1 ? 148 : 197), ...offered], [list, offered]);
  const keyOf = (row: StockItem) => store.keyOf(type, row);

  const takeOut = (row: StockItem) => store.merge(type, { itemList: store.cartOf(type).filter((one) => one !== row) });
  const done = () => {
    setOpen(false);
    const isBelow = backTo(kind.form) || backTo(`${kind.name}WarehouseCreate`);
    if (!isBelow) onOpenForm();
  };
  const bar = <MaterialCartBar num={cart.length} onSubmit={done} onShow={() => setOpen(!isOpen)} />;

  return (
    <>
      <View style={styles.fill}>
        <PagedListView<StockItem>
          sticky
          store={list}
          params={params}
          columns={columns}
          rowKey={(row, index) => keyOf(row) || index}
          {...(empty && { emptyTitle: empty.title, emptyProps: { action: empty.action } })}
          groupRender={(_, index, rows) => bandOf(kind, list, index, rows)}
          rowSelection={{
            selectedRowKeys: cart.map(keyOf),
            onChange: (keys) => store.changeSelected(type, keys, list.list),
          }}
        />
      </View>
      {(list.list.length > 0 || cart.length > 0) && bar}
      <SheetPopWindow isVisible={isOpen} dismissCallBack={() => setOpen(false)}>
        <AccentSectionHeader
          label="已添加的材料"
          right={
            <Button transparent onPress={() => store.merge(type, { itemList: [] })}>
              清空
            </Button>
          }
        />
        <View style={styles.cart}>
          <DataTable<StockItem>
            scrollY
            dataSource={cart}
            rowKey={(row, index) => `${keyOf(row)} ${index}`}
            columns={[
              materialColumn(cart.length, 180),
              inCart,
              {
                title: '操作',
                width: 64,
                render: (_, row) => (
                  <Text style={styles.remove} onPress={() => takeOut(row)}>
                    删除
                  </Text>
                ),
              },
            ]}
          />
        </View>
        {bar}
      </SheetPopWindow>
    </>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cart: { height: 360 },
  remove: { paddingVertical: spaces.edge, fontSize: 14, color: primaryColor },
});
