import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { fireEventAsync, openAlone, screen } from '~/test/openModule';
import { SelectListSheet } from '../pickers/SelectListSheet';
import { DataTable } from '../table/DataTable';
import { Text } from '../text/Text';
import { DataList } from './DataList';

const columns = [{ title: '名称', dataIndex: 'name' }];
const sections = [null, { title: '空' }, { data: [{ id: '1', name: '钢筋' }] }] as never[];

test.each([
  [
    'sections with gaps in a list',
    <DataList<{ name: string }> key="" isGroup data={sections} renderRow={({ item }) => <Text>{item.name}</Text>} />,
    '钢筋',
  ],
  ['sections with gaps in a table', <DataTable key="" isSection columns={columns} dataSource={sections} />, '钢筋'],
  [
    'a list in a cell',
    <DataTable key="" columns={columns} dataSource={[{ name: ['钢筋', null, '水泥'] }]} />,
    '钢筋、水泥',
  ],
  [
    'a choice without records',
    <SelectListSheet key="" data={null}>
      <Text>仓库</Text>
    </SelectListSheet>,
    '仓库',
  ],
])('%s can be drawn', async (_, element, text) => {
  await openAlone(element);
  expect(await screen.findByText(text)).toBeTruthy();
});

test.each([false, true])('cells are drawn again for other extra data (flat: %s)', async (useFlat) => {
  let unit = '吨';
  const rows = [{ id: '1' }];
  const units = [{ render: () => unit }];
  function Table() {
    const [round, setRound] = useState(0);
    return (
      <>
        <Text onPress={() => setRound(1)}>换单位</Text>
        <DataTable useFlat={useFlat} columns={units} dataSource={rows} extraData={round} />
      </>
    );
  }
  await openAlone(<Table />);
  unit = '千克';
  await fireEventAsync.press(screen.getByText('换单位'));
  expect(screen.getByText('千克')).toBeTruthy();
});

test('a row has the height of the cell that reaches over it, its own background and the alignment of its column', async () => {
  const spanning = (_: unknown, __: unknown, index: number) => ({
    children: '主体',
    props: { rowSpan: index ? 0 : 2 },
  });
  await openAlone(
    <DataTable
      columns={[{ render: spanning }, { dataIndex: 'name', style: { alignItems: 'center' } }]}
      dataSource={[{ name: '钢筋' }, { name: '水泥' }]}
      onRow={() => ({ style: { backgroundColor: 'yellow' } })}
    />,
  );
  for (const name of ['钢筋', '水泥']) {
    const boxes = [];
    for (let box = screen.getByText(name).parent; box; box = box.parent) {
      if (String(box.type) === 'View') boxes.push(StyleSheet.flatten(box.props.style));
    }
    expect(boxes.slice(0, 2)).toMatchObject([{ alignItems: 'center' }, { height: 44, backgroundColor: 'yellow' }]);
  }
});
