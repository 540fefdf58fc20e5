import { useIsFocused } from '@react-navigation/native';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';

const months = Array.from({ length: 18 }, (_, at) => `${at < 12 ? 2025 : 2026}年${(at % 12) + 1}月`);

const columns: TableColumn[] = [
  { title: '项目', dataIndex: 'name', width: 120, fixed: true, fixedFilter: true, adjust: true },
  { title: '负责人', dataIndex: 'leader', width: 80, hasFilter: true },
  ...months.map((title, at) => ({
    title,
    dataIndex: `m${at}`,
    width: 90,
    format: 'price' as const,
    hasFilter: true,
    adjust: true,
  })),
];

const leaders = ['张建国', '李秀英', '王磊', '赵敏'];
const rows = Array.from({ length: 1000 }, (_, index) => ({
  id: index + 1,
  name: index ? `${index}号楼主体工程` : '合计',
  leader: index ? leaders[index % 4] : undefined,
  ...Object.fromEntries(months.map((_month, at) => [`m${at}`, (((index + 3) * (at + 7) * 1373) % 900000) / 10])),
}));

/** 1,000 rows of 20 columns; the sum stays at the top. */
export default function LargeTable() {
  const isFocused = useIsFocused();
  return (
    <DataTable
      enhance
      hasFullScreen
      hasFilter
      filterKey="gallery"
      isFocused={isFocused}
      useFlat
      scrollY
      columns={columns}
      dataSource={rows}
      rowHeight={40}
      checkRowSticky={({ index }) => index === 0}
    />
  );
}
