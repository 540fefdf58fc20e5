import type { TableColumn } from '~/components/table/tableProps';
import { CartMaterialItem } from '~/screens/Material/shared/CartMaterialItem';
import { MaterialCountTitle } from '~/screens/Material/shared/MaterialCountTitle';
import { QuantityUnitCell } from '~/screens/Material/shared/QuantityUnitCell';
import { NOT_PURCHASED } from '~/screens/Receiving/shared/receiptLines';
import type { MaterialRow } from '~/services/Material/material';

type Column = TableColumn<MaterialRow>;

export const nameColumn = (count: number): Column => ({
  title: () => <MaterialCountTitle count={count} />,
  flex: 3,
  render: (_, row) => <CartMaterialItem isCell data={row} />,
});

export const remainderColumn = (remainderOf: (row: MaterialRow) => MaterialRow['count']): Column => ({
  title: '剩余可收总量',
  flex: 2,
  align: 'flex-end',
  render: (_, row) =>
    row.receiptType === NOT_PURCHASED ? null : <QuantityUnitCell count={remainderOf(row)} record={row} />,
});

export const unitColumn: Column = { title: '单位', dataIndex: 'unit', flex: 2, align: 'center' };
