import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { AccentSectionHeader } from '~/components/layout/AccentSectionHeader';
import { GroupHeader } from '~/components/lists/GroupHeader';
import { PagedListView } from '~/components/lists/PagedListView';
import { DataTable } from '~/components/table/DataTable';
import { Text } from '~/components/text/Text';
import type { PagedListStore } from '~/framework/PagedListStore';
import { MaterialCartBar } from '~/screens/Material/shared/MaterialCartBar';
import { type StockKind, stockDirections } from '~/screens/Stock/shared/kinds';
import { materialColumn } from '~/screens/Stock/shared/stockLists';
import type { StockItem } from '~/services/Stock/stock';
import type { StockDraft } from '~/stores/Stock/StockDraft';
import { primaryColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { takeOut } from '~/utils/takeOut';
import type { PickerLook } from './pickerLooks';
import { useDraftGuard } from './useStockDraft';

interface StockPickerProps {
  kind: StockKind;
  draft: StockDraft;
  look: PickerLook;
  list: PagedListStore<StockItem>;
  params: object;
  /** In place of the plain words for an empty list. */
  empty?: { title: string; action: ReactNode };
  onDone: () => void;
}

/** Rows to tick, and the cart that they go into. */
export const StockPicker = observer(function StockPicker({
  kind,
  draft,
  look,
  list,
  params,
  empty,
  onDone,
}: StockPickerProps) {
  const isOut = kind.way === stockDirections.out;
  const [isOpen, setOpen] = useState(false);
  const cart = draft.rows;
  useDraftGuard(draft);
  const { offered, cart: inCart, bandOf } = look;
  const columns = useMemo(
    () => [materialColumn(list, offered.length > 1 ? 148 : 197, isOut), ...offered],
    [list, offered, isOut],
  );
  const keyOf = (row: StockItem) => draft.keyOf(row);

  const remove = (row: StockItem) => draft.choose(draft.rows.filter((one) => one !== row));
  const done = () => {
    setOpen(false);
    onDone();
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
          groupRender={(_, index, rows) => {
            const title = bandOf?.(rows, index, list.restResult.project);
            return title === undefined ? null : <GroupHeader title={title} />;
          }}
          rowSelection={{
            selectedRowKeys: draft.keysIn(list.list),
            onChange: (keys) => draft.changeSelected(keys, list.list),
          }}
        />
      </View>
      {(list.list.length > 0 || cart.length > 0) && bar}
      <SheetPopWindow isVisible={isOpen} dismissCallBack={() => setOpen(false)}>
        <AccentSectionHeader
          label="已添加的材料"
          right={
            <Button transparent onPress={() => draft.choose([])}>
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
              materialColumn(cart.length, 180, isOut),
              inCart,
              {
                title: '操作',
                width: 64,
                render: (_, row) => (
                  <Text style={styles.remove} onPress={() => takeOut(() => remove(row))}>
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
