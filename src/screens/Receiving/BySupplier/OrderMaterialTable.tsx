import { useMemo, useState } from 'react';
import { useStable } from '~/components/hooks/useStable';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { CartMaterialItem } from '~/screens/Material/shared/CartMaterialItem';
import { MaterialCountTitle } from '~/screens/Material/shared/MaterialCountTitle';
import { withMember } from '~/screens/Material/shared/rows';
import { OverReceiveDialog } from '~/screens/Receiving/shared/OverReceiveDialog';
import { ReceiptCountInput } from '~/screens/Receiving/shared/ReceiptCountInput';
import { keyOfLine, overReceiptLines, photosOf } from '~/screens/Receiving/shared/receiptLines';
import { WatermarkPhotoStack } from '~/screens/Receiving/shared/WatermarkPhotoStack';
import type { MaterialRow } from '~/services/Material/material';
import { dueOf, isOverReceived } from './orderRules';

interface OrderMaterialTableProps {
  rows: readonly MaterialRow[];
  onChange: (rows: readonly MaterialRow[]) => void;
}

/** The materials of a receipt, with the quantity and the photos of each. */
export function OrderMaterialTable({ rows, onChange }: OrderMaterialTableProps) {
  const [over, setOver] = useState<MaterialRow>();
  const change = useStable((index: number, fields: MaterialRow) => onChange(withMember(rows, [index], fields)));
  const remove = useStable((row: MaterialRow) => onChange(rows.filter((one) => one !== row)));

  // While the columns stay the same, typing draws only the row that is typed in.
  const columns = useMemo(
    (): TableColumn<MaterialRow>[] => [
      {
        title: () => <MaterialCountTitle count={rows.length} />,
        flex: 1.6,
        render: (_, row) => <CartMaterialItem isCell data={row} onClose={() => remove(row)} />,
      },
      {
        title: '收料数量',
        flex: 1,
        render: (_, row, index) => (
          <ReceiptCountInput
            data={row}
            isRed={isOverReceived(row)}
            onChange={(typed) => change(index, typed)}
            onAlert={() => setOver(row)}
          />
        ),
      },
      {
        title: '材料照片',
        width: 100,
        render: (_, row, index) => (
          <WatermarkPhotoStack edit value={photosOf(row)} onChange={(imageList) => change(index, { imageList })} />
        ),
      },
    ],
    [rows.length, change, remove],
  );

  return (
    <>
      <DataTable scrollX={false} hasSideBorder={false} columns={columns} dataSource={rows} rowKey={keyOfLine} />
      {over && (
        <OverReceiveDialog visible data={overReceiptLines(over, dueOf(over))} onClose={() => setOver(undefined)} />
      )}
    </>
  );
}
