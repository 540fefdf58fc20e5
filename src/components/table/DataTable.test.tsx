import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { observable, runInAction } from 'mobx';
import { FlatList, ScrollView, StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { AppTextInput } from '../controls/AppTextInput';
import { Text } from '../text/Text';
import { DataTable } from './DataTable';
import type { RowSelection, TableColumn } from './tableProps';

interface Row {
  id: number;
  name: string;
  count?: number;
}

const rows: Row[] = [1, 2, 3].map((id) => ({ id, name: `材料${id}`, count: id * 1000.5 }));

beforeEach(() => jest.useFakeTimers());

describe('a row is drawn again only when something of its own changes', () => {
  let drawn: string[];
  const columns: TableColumn<Row>[] = [
    {
      dataIndex: 'name',
      fixed: true,
      width: 100,
      render: (name) => {
        drawn.push(name);
        return name;
      },
    },
    { dataIndex: 'count', width: 400 },
  ];

  const select = (selectedRowKeys: number[]): RowSelection<Row> => ({ selectedRowKeys, onChange: () => {} });

  test.each([
    ['standing in a page', {}],
    ['scrolling by itself', { scrollY: true }],
    ['as a long table', { useFlat: true, scrollY: true }],
  ])('%s', (_, props) => {
    drawn = [];
    const table = (dataSource: readonly Row[], keys: number[] = []) => (
      <DataTable
        {...props}
        columns={columns}
        dataSource={dataSource}
        rowSelection={select(keys)}
        onRow={() => ({ onPress: () => {} })}
      />
    );
    const { rerender } = render(table(rows));
    expect(drawn).toEqual(['材料1', '材料2', '材料3']);

    drawn = [];
    rerender(table([...rows]));
    expect(drawn).toEqual([]);

    const changed = [rows[0], { ...rows[1], name: '新材料' }, rows[2]];
    rerender(table(changed));
    expect(drawn).toEqual(['新材料']);

    drawn = [];
    rerender(table(changed, [3]));
    expect(drawn).toEqual('useFlat' in props ? [] : ['材料3']);
  });

  test('when an observed record changes', () => {
    drawn = [];
    const observed = observable(rows.map((row) => ({ ...row })));
    render(<DataTable columns={columns} dataSource={observed} />);
    drawn = [];
    act(() => runInAction(() => (observed[1].name = '改名')));
    expect(drawn).toEqual(['改名']);
    act(() => runInAction(() => observed.push({ id: 4, name: '材料4' })));
    expect(screen.getByText('材料4')).toBeTruthy();
  });
});

test.each([{}, { useFlat: true }])('of 1,000 rows and with %p only those near the view are drawn', (props) => {
  const many = Array.from({ length: 1000 }, (_, id) => ({ id, name: `材料${id}` }));
  render(
    <DataTable {...props} columns={[{ dataIndex: 'name', width: 100 }]} dataSource={many} rowHeight={40} scrollY />,
  );
  expect(screen.getAllByText(/材料/).length).toBeLessThan(20);

  const list = screen.UNSAFE_getByType(FlatList);
  fireEvent(list, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 375, height: 600 } } });
  act(() => jest.runAllTimers());
  expect(screen.getAllByText(/材料/).length).toBeLessThan(60);
});

test.each<[TableColumn, unknown, string | null]>([
  [{ format: 'price' }, 1234.5, '1,234.50'],
  [{ format: true, dataType: 'int' }, 1234, '1,234'],
  [{ format: 'dateTime' }, '2026-01-31 08:05:09', '2026-01-31 08:05:09'],
  [{ format: 'date' }, '2026-01-31 08:05:09', '2026-01-31'],
  [{ format: 'status', formatConfig: { types: 'approvalStates' } }, 1, '已通过'],
  [{ format: 'number', formatConfig: { suffix: '吨' } }, 2.5, '2.5吨'],
  [{ format: 'price' }, undefined, null],
  [{ format: 'number' }, '暂估', '/'],
  [{ adjust: true }, 7, '7'],
  [{}, true, null],
])('a column of %p shows %p as %p', (column, value, text) => {
  render(<DataTable hasHeader={false} columns={[{ ...column, dataIndex: 'value' }]} dataSource={[{ id: 1, value }]} />);
  if (text === null) expect(screen.queryByText(/./)).toBeNull();
  else expect(screen.getByText(text)).toBeTruthy();
});

test('a cell can reach over the rows below it', () => {
  const columns: TableColumn<Row>[] = [
    { render: (_, { name }, index) => ({ children: name, props: { rowSpan: index ? 0 : 3 } }) },
  ];
  render(<DataTable columns={columns} dataSource={rows} rowHeight={40} />);
  let cell: ReactTestInstance | null = screen.getByText('材料1');
  while (cell && !StyleSheet.flatten(cell.props.style)?.height) cell = cell.parent;
  expect(StyleSheet.flatten(cell?.props.style).height).toBeCloseTo(120, 0);
  expect(screen.queryByText('材料2')).toBeNull();
});

test('the box above selects all rows, or none of them', () => {
  const onChange = jest.fn();
  const onItemClick = jest.fn();
  const table = (selectedRowKeys: number[]) => (
    <DataTable
      columns={[{ dataIndex: 'name' }]}
      dataSource={rows}
      rowSelection={{ selectedRowKeys, onChange, onItemClick }}
    />
  );
  const { rerender } = render(table([9, 2]));
  const [all, , second, third] = screen.getAllByRole('checkbox');
  fireEvent.press(second);
  expect(onItemClick).toHaveBeenLastCalledWith(rows[1], false);
  expect(onChange).toHaveBeenLastCalledWith([9], [rows[1]]);
  fireEvent.press(third);
  expect(onChange).toHaveBeenLastCalledWith([9, 2, 3], [rows[2]]);
  fireEvent.press(all);
  expect(onChange).toHaveBeenLastCalledWith([9, 2, 1, 3], rows);

  rerender(table([1, 2, 3, 9]));
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(4);
  fireEvent.press(screen.getAllByRole('checkbox')[0]);
  expect(onChange).toHaveBeenLastCalledWith([9]);
});

test('a pressed row does what it says now, not what it said when it was drawn', () => {
  const pressed = jest.fn();
  const table = (user: string) => (
    <DataTable
      columns={[{ dataIndex: 'name' }]}
      dataSource={rows}
      onRow={(row: Row) => (row.id === 3 ? null : { onPress: () => pressed(user, row.id) })}
    />
  );
  const { rerender } = render(table('甲'));
  rerender(table('乙'));
  fireEvent.press(screen.getByText('材料2'));
  fireEvent.press(screen.getByText('材料3'));
  expect(pressed.mock.calls).toEqual([['乙', 2]]);
});

test.each([{}, { useFlat: true }, { scrollY: true }])('rows may be missing, with %p', (props) => {
  const columns = [{ title: '名称', dataIndex: 'name', render: (name?: string) => name ?? '空' }];
  const onRow = ({ id }: Row) => ({ onPress: () => id });
  const { rerender } = render(<DataTable {...props} columns={columns} dataSource={null} onRow={onRow} />);
  expect(screen.getByText('名称')).toBeTruthy();
  rerender(<DataTable {...props} columns={columns} dataSource={[null as never, rows[0]]} onRow={onRow} />);
  expect(screen.getByText('空')).toBeTruthy();
});

test('the end is told on every scroll near the bottom', () => {
  const onEndReached = jest.fn();
  render(<DataTable columns={[{ dataIndex: 'name' }]} dataSource={rows} scrollY onEndReached={onEndReached} />);
  const scrollTo = (y: number) =>
    fireEvent.scroll(screen.UNSAFE_getByType(FlatList), {
      nativeEvent: {
        contentOffset: { x: 0, y },
        contentSize: { width: 375, height: 1000 },
        layoutMeasurement: { width: 375, height: 500 },
      },
    });
  for (const y of [400, 480, 481, 490, 0]) scrollTo(y);
  expect(onEndReached).toHaveBeenCalledTimes(2);
});

test('bands stand above their rows, and the footer below all', () => {
  render(
    <DataTable
      columns={[{ title: '名称', dataIndex: 'name' }]}
      dataSource={rows}
      groupRender={({ id }: Row) => (id === 2 ? null : <Text>{`第${id}批`}</Text>)}
      tableFooter={<Text>共3种</Text>}
      sticky
      scrollY
    />,
  );
  expect(screen.getAllByText(/./).map((text) => text.props.children)).toEqual([
    '名称',
    '第1批',
    '材料1',
    '材料2',
    '第3批',
    '材料3',
    '共3种',
  ]);
});

test.each([
  [{ hasEmpty: true, emptyTitle: '暂无材料' }, '暂无材料'],
  [{ hasEmpty: true }, '暂无数据'],
  [{}, '名称'],
])('without rows and with %p it shows %p alone', (props, text) => {
  render(<DataTable {...props} columns={[{ title: '名称', dataIndex: 'name' }]} />);
  expect(screen.getAllByText(/./)).toEqual([screen.getByText(text)]);
});

test.each([{ useFlat: true }, { scrollY: true }, { scrollX: true }])(
  'with %p the first tap counts though the keyboard is up',
  (props) => {
    render(
      <DataTable
        columns={[{ title: '名称', dataIndex: 'name', width: 900 }]}
        dataSource={[{ name: '钢筋' }]}
        {...props}
      />,
    );
    const scrolling = screen
      .UNSAFE_getAllByType(ScrollView)
      .filter((view) => view.findAllByProps({ children: '钢筋' }).length);
    expect(new Set(scrolling.map((view) => view.props.keyboardShouldPersistTaps))).toEqual(new Set(['handled']));
  },
);

test('a row to tick is ticked anywhere, unless something is typed in it', () => {
  const onChange = jest.fn();
  const dataSource = [{ id: 'a', name: '钢筋' }];
  const rowSelection = { selectedRowKeys: [], onChange };
  render(<DataTable columns={[{ dataIndex: 'name' }]} dataSource={dataSource} rowSelection={rowSelection} />);
  fireEvent.press(screen.getByText('钢筋'));
  expect(onChange).toHaveBeenLastCalledWith(['a'], dataSource);

  screen.unmount();
  onChange.mockClear();
  const columns = [{ dataIndex: 'name' }, { render: () => <AppTextInput accessibilityLabel="数量" /> }];
  render(<DataTable columns={columns} dataSource={dataSource} rowSelection={rowSelection} />);
  fireEvent.press(screen.getByText('钢筋'));
  expect(onChange).not.toHaveBeenCalled();
});

test('a table says that it goes on to the right, and shrinks a figure instead of cutting it', () => {
  const columns = [{ dataIndex: 'name', width: 600 }, { dataIndex: 'amount', width: 40 }, { width: 600 }];
  render(<DataTable columns={columns} dataSource={[{ id: 'a', name: '钢筋', amount: '3,260' }]} />);
  expect(screen.getByTestId('更多列')).toBeTruthy();
  const { fontSize } = StyleSheet.flatten(screen.getByText('3,260').props.style);
  expect(fontSize).toBe(12);
});

test('the shade of a wide table ends with its last row, not with what stands below it', () => {
  const columns = [{ dataIndex: 'name', width: 900 }];
  const table = () => <DataTable columns={columns} dataSource={rows} tableFooter={<Text>没有更多了</Text>} scrollY />;
  render(table());
  const list = screen.UNSAFE_getByType(FlatList);
  const layout = (height: number) => ({ nativeEvent: { layout: { x: 0, y: 0, width: 375, height } } });
  act(() => {
    list.props.onLayout(layout(600));
    list.props.ListFooterComponent.props.onLayout(layout(50));
    list.props.onContentSizeChange(900, 182);
  });
  // The phone moves it by itself; a new drawing shows where.
  screen.rerender(table());
  const [, shade] = screen.getByTestId('更多列').findAll(({ type }) => typeof type === 'string');
  expect(StyleSheet.flatten(shade.props.style).transform).toEqual([{ translateY: 132 - 600 }]);
});
