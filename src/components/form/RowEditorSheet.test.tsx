import { useState } from 'react';
import { fireEventAsync, openAlone, screen, waitFor } from '~/test/openModule';
import { tap } from '~/test/tap';
import { Button } from '../controls/Button';
import { RowEditorSheet, type RowEditorSheetProps } from './RowEditorSheet';
import type { FormValues } from './types';

const columns = [
  { dataKey: 'name', label: '名称', required: true, comConfig: { placeholder: '请输入名称' } },
  { dataKey: 'count', label: '数量' },
  { dataKey: 'total', label: '小计' },
];

let row: FormValues;

/** The fifth row of a table, in its sheet. */
async function openRow(props: Partial<RowEditorSheetProps> = {}) {
  function Table() {
    const [info, setInfo] = useState<FormValues>({ id: 'r5', name: '水泥', price: 3 });
    const [isOpen, setOpen] = useState(false);
    row = info;
    return (
      <>
        <Button onPress={() => setOpen(true)}>打开</Button>
        <RowEditorSheet
          title="填写材料明细"
          columns={columns}
          index={4}
          info={info}
          visible={isOpen}
          onClose={() => setOpen(false)}
          onSave={setInfo}
          {...props}
        />
      </>
    );
  }
  await openAlone(<Table />);
  await tap('打开');
}

const input = (label: string) => screen.findByLabelText(label);
const write = async (label: string, text: string) => fireEventAsync.changeText(await input(label), text);

test('a row is saved with its other members, and only when it is complete', async () => {
  await openRow();
  expect(await screen.findByText('当前正在编辑 第 5 行')).toBeTruthy();
  await write('名称', '');
  await tap('保存');
  expect(await screen.findByText('请输入名称')).toBeTruthy();
  await write('名称', '白水泥');
  await tap('保存');
  await waitFor(() => expect(screen.queryByText('保存')).toBeNull());
  expect(row).toMatchObject({ id: 'r5', name: '白水泥', price: 3 });
});

test('cancelling gives up what was typed', async () => {
  await openRow();
  await write('名称', '白水泥');
  await tap('取消');
  await tap('打开');
  expect((await input('名称')).props.value).toBe('水泥');
});

test('a derived value shows at once and is saved, also where the person typed another before', async () => {
  await openRow({ derive: (changed, { count }) => ('count' in changed ? { total: count * 3 } : undefined) });
  await write('小计', '1');
  await write('数量', '5');
  expect((await input('小计')).props.value).toBe('15');
  await tap('保存');
  await waitFor(() => expect(row).toMatchObject({ count: '5', total: 15 }));
});

test('a refused row stays open as it was typed', async () => {
  await openRow({ onSave: async () => false });
  await write('名称', '白水泥');
  await tap('保存');
  expect((await input('名称')).props.value).toBe('白水泥');
});
