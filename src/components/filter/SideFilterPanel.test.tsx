import { useState } from 'react';
import { fireEventAsync, openAlone, screen } from '~/test/openModule';
import { type SideFilterChoices, SideFilterPanel } from './SideFilterPanel';

const onConfirm = jest.fn();
const press = (text: string) => fireEventAsync.press(screen.getByText(text));

const groups = [
  {
    key: 'status',
    title: '状态',
    multiple: true,
    list: ['待整改', '已完成'].map((label, i) => ({ label, value: i + 1 })),
  },
  { key: 'level', title: '等级', noAll: true, list: [{ label: '重大', value: 'major' }] },
];

function Screen() {
  const [value, setValue] = useState<SideFilterChoices>({});
  const confirm = (choices: SideFilterChoices) => {
    onConfirm(choices);
    if (Object.keys(choices).length === 0) setValue(choices);
  };
  return <SideFilterPanel visible list={groups} value={value} onConfirm={confirm} onClose={() => {}} />;
}

test('choices of a group add up, 全部 takes them back, and 重置 clears all even when the owner had none', async () => {
  await openAlone(<Screen />);
  for (const text of ['待整改', '已完成', '待整改', '重大', '确定']) await press(text);
  expect(onConfirm).toHaveBeenLastCalledWith({ status: [2], level: 'major' });
  for (const text of ['全部', '确定']) await press(text);
  expect(onConfirm).toHaveBeenLastCalledWith({ level: 'major' });
  for (const text of ['重置', '确定']) await press(text);
  expect(onConfirm.mock.calls.slice(-2)).toEqual([[{}], [{}]]);
});

test('closing gives up what was chosen', async () => {
  await openAlone(<Screen />);
  await press('重大');
  await fireEventAsync.press(screen.getByLabelText('关闭'));
  await press('确定');
  expect(onConfirm).toHaveBeenLastCalledWith({});
});
