import type { TableColumn } from '~/components/table/tableProps';
import type { OtherFeeSheet } from '~/services/Machinery/machinery';
import { useStores } from '~/stores/useStores';
import { dateColumn, dateFilter, figureColumn, RecordTable, supplierFilter, textColumn } from './RecordTable';
import { extraFeesOf } from './rules';

const filters = [dateFilter, supplierFilter];

const columns: TableColumn<OtherFeeSheet>[] = [
  dateColumn('jobDate'),
  textColumn('工作内容', 'content', 155),
  textColumn('供应商', 'supplierName', 107),
  figureColumn('数量', 'quantity', 70),
  figureColumn('单价(元)', 'price', 78),
  { ...figureColumn('其他费用(元)', 'otherFees', 104), render: (_, sheet) => extraFeesOf(sheet) || '--' },
  figureColumn('合计金额(元)', 'totalPrice', 104),
  textColumn('登记人', 'creatorName', 73),
];

export default function OtherFeeRecordList() {
  const { getOtherFeesPageStore } = useStores().machineTeamStore;
  return <RecordTable create={getOtherFeesPageStore} filters={filters} columns={columns} detail="OtherFeesDetail" />;
}
