import { fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, ScrollView } from 'react-native';
import { Text } from '../text/Text';
import { DataTable, type DataTableProps } from './DataTable';
import type { TableColumn } from './tableProps';

const columns: TableColumn[] = [
  { title: '事项', dataIndex: 'name', width: 130, fixed: true },
  { title: '1日', width: 40 },
];
const [first, second, third] = ['放线', '绑扎', '浇筑'].map((name) => ({ id: name, name }));

beforeEach(() => jest.useFakeTimers());

const texts = () => screen.getAllByText(/./).map((text) => text.props.children);

const layers: Partial<DataTableProps> = {
  renderExtraHeader: ({ list }) => <Text>{`${list.length}列`}</Text>,
  renderExtraItem: ({ item, index, section }) => <Text>{`${section?.title ?? ''}${index}${item.name}`}</Text>,
  children: <Text>图例</Text>,
};

test('in sections every section has its header and its own row numbers', () => {
  const sections = [
    { title: '甲', data: [first, second] },
    { title: '乙', data: [third] },
  ];
  render(
    <DataTable
      {...layers}
      isSection
      columns={columns}
      dataSource={sections}
      renderSectionHeader={({ section }) => <Text>{section.title}</Text>}
    />,
  );
  expect(texts()).toEqual([
    '事项',
    '1日',
    '2列',
    '甲',
    '放线',
    '甲0放线',
    '绑扎',
    '甲1绑扎',
    '乙',
    '浇筑',
    '乙0浇筑',
    '图例',
  ]);
});

test('where a column has no width the table doesn’t scroll sideways and draws nothing after its rows', () => {
  render(<DataTable {...layers} useFlat columns={[{ title: '事项', dataIndex: 'name' }]} dataSource={[first]} />);
  expect(texts()).toEqual(['事项', '1列', '放线', '0放线']);
});

test('rows that stay at the top stay together', () => {
  const isSticky = [true, true, false, true];
  render(
    <DataTable
      useFlat
      columns={columns}
      dataSource={[first, second, third, { id: 4, name: '养护' }]}
      checkRowSticky={({ index }) => isSticky[index]}
    />,
  );
  expect(texts().slice(2)).toEqual(['放线', '绑扎', '浇筑', '养护']);
  expect(screen.UNSAFE_getByType(FlatList).props.stickyHeaderIndices).toEqual([0, 2]);
});

test('of hundreds of columns only those near the view are drawn', () => {
  const days = Array.from({ length: 365 }, (_, day) => ({ title: `第${day + 1}天`, width: 40, render: () => day + 1 }));
  render(<DataTable useFlat columns={[columns[0], ...days]} dataSource={[first]} rowHeight={50} />);
  const cells = () => screen.queryAllByText(/^\d+$/).map((cell) => cell.props.children);
  expect(cells().slice(0, 30)).toEqual(Array.from({ length: 30 }, (_, day) => day + 1));
  expect(cells().length).toBeLessThan(60);

  const [sideways] = screen.UNSAFE_getAllByType(ScrollView);
  fireEvent.scroll(sideways, { nativeEvent: { contentOffset: { x: 8000, y: 0 } } });
  expect(cells()).toEqual(expect.arrayContaining([200, 201, 215]));
  expect(cells()).not.toContain(1);
});
