import type { MaterialRow } from '~/services/Material/material';
import type { Fields, List } from '../parts/values';
import EnquiryMaterialForm from '../shared/EnquiryMaterialForm';
import { ListItemDetail } from '../shared/ListItemDetail';
import type { QuotedColumn } from './quotedColumns';

interface FixedQuote extends Fields<'supplierName'> {
  itemList?: List<MaterialRow>;
  infoList?: List<MaterialRow>;
}

const columns: QuotedColumn[] = [
  { label: '数量', dataIndex: 'consumption', align: 'flex-end', width: 56 },
  { label: '报价(元)', dataIndex: 'quotePrice', align: 'flex-end', width: 72 },
  { label: '小计', dataIndex: 'subtotal', align: 'flex-end', width: 84 },
  { label: '需要日期', dataIndex: 'needDate', type: 'date' },
];

/** The quote that an enquiry has settled on. */
export default function EnquiryQuoteView({ data }: { data: FixedQuote }) {
  return (
    <>
      <ListItemDetail data={{ label: '供应商' }} value={data.supplierName} />
      <EnquiryMaterialForm value={data.itemList ?? data.infoList} columns={columns} />
    </>
  );
}
