import Director from 'react-native-orientation-director';
import { fireEventAsync, openAlone, screen, waitFor } from '~/test/openModule';
import { getItem } from '~/utils/storage';
import { DataTable } from './DataTable';
import type { TableColumn } from './tableProps';

const columns: TableColumn[] = [
  { title: '项目', dataIndex: 'name', width: 90, fixed: true, fixedFilter: true },
  { title: '收入', dataIndex: 'income', width: 90, hasFilter: true },
  {
    title: '支出',
    width: 180,
    children: [
      { title: '材料', dataIndex: 'material', width: 90, hasFilter: true },
      { title: '人工', dataIndex: 'wage', width: 90, hasFilter: true },
    ],
  },
  { title: '备注', dataIndex: 'note', width: 90 },
];

const open = (useFlat: boolean, shown = columns, filterKey = 'report/1') =>
  openAlone(
    <DataTable
      enhance
      hasFilter
      hasFullScreen
      filterKey={filterKey}
      isFocused
      useFlat={useFlat}
      columns={shown}
      dataSource={[{ id: 1, name: '一号楼' }]}
    />,
  );

/** Opens the list of columns, ticks some and answers. */
async function choose(names: string[], answer: string) {
  await fireEventAsync.press(screen.getByLabelText('选择显示的列'));
  for (const name of names) await fireEventAsync.press(screen.getByRole('checkbox', { name }));
  await fireEventAsync.press(screen.getByText(answer));
}

test('columns that were hidden stay hidden on the next visit', async () => {
  await open(false);
  await screen.findByText('人工');
  await choose(['项目', '收入', '材料'], '确认');
  await waitFor(() => expect(screen.queryByText('收入')).toBeNull());
  for (const text of ['项目', '支出', '人工', '备注']) expect(screen.getByText(text)).toBeTruthy();
  expect(await getItem('table_filter_key_report/1')).toEqual({ hidden: ['income', 'material'] });

  await screen.unmountAsync();
  await open(true);
  await screen.findByText('人工');
  expect(screen.queryByText('收入')).toBeNull();

  await choose(['人工'], '取消');
  expect(screen.getByText('人工')).toBeTruthy();
  await choose(['人工'], '确认');
  await waitFor(() => expect(screen.queryByText('支出')).toBeNull());
});

test('a column that has come since is shown, and what was hidden stays hidden', async () => {
  await open(false, columns, 'report/2');
  await screen.findByText('人工');
  await choose(['收入'], '确认');
  await screen.unmountAsync();
  await open(false, [...columns, { title: '税金', dataIndex: 'tax', width: 90, hasFilter: true }], 'report/2');
  await screen.findByText('税金');
  expect(screen.queryByText('收入')).toBeNull();
});

test('the table comes back once the screen has turned', async () => {
  await open(true);
  await screen.findByText('一号楼');
  await fireEventAsync.press(screen.getByLabelText('全屏'));
  expect(screen.queryByText('一号楼')).toBeNull();
  expect(await screen.findByLabelText('退出全屏')).toBeTruthy();
  await fireEventAsync.press(await screen.findByLabelText('退出全屏'));
  expect(await screen.findByLabelText('全屏')).toBeTruthy();
  expect(await screen.findByText('一号楼')).toBeTruthy();
});

test.each([
  ['turned', 1],
  ['turned back', 2],
])('leaving a table that was %s gives the phone back as the host had it', async (_, times) => {
  const giveBack = jest.spyOn(Director, 'resetSupportedInterfaceOrientations');
  await open(true);
  await fireEventAsync.press(await screen.findByLabelText('全屏'));
  await screen.findByLabelText('退出全屏');
  if (times > 1) {
    await fireEventAsync.press(screen.getByLabelText('退出全屏'));
    await screen.findByLabelText('全屏');
  }
  await screen.unmountAsync();
  expect(giveBack).toHaveBeenCalledTimes(1);
});
