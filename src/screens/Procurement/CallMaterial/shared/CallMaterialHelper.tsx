import type { TableColumn } from '~/components/table/tableProps';
import { NativeShare } from '~/native/NativeShare';
import { navigate } from '~/navigation/navigate';
import { MaterialCountTitle } from '~/screens/Material/shared/MaterialCountTitle';
import { MaterialNameCell } from '~/screens/Material/shared/MaterialNameCell';
import type { MaterialRow } from '~/services/Material/material';
import { type DateValue, formatDate } from '~/utils/date';
import { CalledCountCell, PhotoCountThumb } from './cells';

/** What every screen of call orders does alike. */
export const CallMaterialHelper = {
  formatDate: (value: DateValue, fallback: string | null = '--', format = 'YYYY-MM-DD') =>
    value ? String(formatDate(value, format)) : fallback,

  shareCallMaterialOrder: (id: string) => NativeShare.share(`${id}.png`, `/bill.html?id=${id}&type=called`, ''),

  navigateReceiveMaterialDetail: (receiptOrderId: string) =>
    navigate('ReceiveMaterial', { detailId: receiptOrderId, fromType: 'detail' }),

  columns: (rows: readonly MaterialRow[]): TableColumn<MaterialRow>[] => [
    {
      title: () => <MaterialCountTitle count={rows.length} />,
      dataIndex: 'materialName',
      width: 110,
      fixed: true,
      align: 'flex-start',
      render: (_, row) => <MaterialNameCell data={row} hasTag={String(row.origin) === '2'} />,
    },
    { title: '品牌', dataIndex: 'brand', width: 85 },
    { title: '待采购数量', dataIndex: 'applyCount', width: 96 },
    { title: '叫料数量', dataIndex: 'count', width: 118, render: (_, row) => <CalledCountCell item={row} /> },
    {
      title: '材料照片',
      dataIndex: 'images',
      width: 76,
      render: (images) => (images?.length ? <PhotoCountThumb images={images} /> : '/'),
    },
  ],
};
