import { useMemo, useState } from 'react';
import { Button } from '~/components/controls/Button';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { navigate } from '~/navigation/navigate';
import { CartMaterialItem } from '~/screens/Material/shared/CartMaterialItem';
import { MaterialCountTitle } from '~/screens/Material/shared/MaterialCountTitle';
import { OverReceiveDialog } from '~/screens/Receiving/shared/OverReceiveDialog';
import { keyOfLine, NOT_PURCHASED, overReceiptLines, photosOf } from '~/screens/Receiving/shared/receiptLines';
import { WatermarkPhotoStack } from '~/screens/Receiving/shared/WatermarkPhotoStack';
import type { MaterialRow } from '~/services/Material/material';
import { decimal } from '~/utils/amounts';
import { ReceiptCountCell } from './ReceiptCountCell';

type Column = TableColumn<MaterialRow>;

/** `count` is what was still waiting as the delivery came. */
const wasOverReceived = ({ receiptType, count, receiptCount }: MaterialRow) =>
  receiptType !== NOT_PURCHASED && !decimal(count).eq(0) && decimal(receiptCount).gt(decimal(count));

const audits: Column = {
  title: '审核记录',
  width: 128,
  render: (_, record) => (
    <Button transparent block onPress={() => navigate('MaterialAuditRecords', { id: record.id, record })}>
      查看详情
    </Button>
  ),
};

/** The materials of a submitted receipt. */
export function ReceivedMaterialTable({ rows, hasAudits }: { rows: readonly MaterialRow[]; hasAudits?: boolean }) {
  const [over, setOver] = useState<MaterialRow>();
  const columns = useMemo((): Column[] => {
    const size = (width: number, flex: number) => (hasAudits ? { width } : { flex });
    return [
      {
        ...size(158, 1.5),
        title: () => <MaterialCountTitle count={rows.length} />,
        render: (_, row) => <CartMaterialItem isCell data={row} />,
      },
      {
        ...size(110, 1),
        title: '收料数量',
        align: 'flex-end',
        render: (_, row) => (
          <ReceiptCountCell
            count={row.receiptCount || 0}
            record={row}
            isRed={wasOverReceived(row)}
            onAlert={() => setOver(row)}
          />
        ),
      },
      {
        ...size(110, 1),
        title: '材料照片',
        align: 'center',
        render: (_, row) => <WatermarkPhotoStack value={photosOf(row)} />,
      },
      ...(hasAudits ? [audits] : []),
    ];
  }, [rows.length, hasAudits]);

  return (
    <>
      <DataTable hasSideBorder={false} columns={columns} dataSource={rows} rowKey={keyOfLine} />
      {over && (
        <OverReceiveDialog visible data={overReceiptLines(over, over.count)} onClose={() => setOver(undefined)} />
      )}
    </>
  );
}
