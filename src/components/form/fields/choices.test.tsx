import { openForm } from '~/test/openForm';
import { act, fireEventAsync, openAlone, screen } from '~/test/openModule';
import { tap } from '~/test/tap';
import CheckListRow from './CheckListRow';

const options = [
  { label: '整机', value: 'a' },
  { label: '台班', value: 'b' },
  { label: '材料', value: { id: 3 } },
];
const field = (type: string, comConfig?: object) => [
  { dataKey: 'kind', type, label: '类型', comConfig: { options, ...comConfig } },
];
const ticked = () =>
  screen
    .getAllByRole('checkbox')
    .map((box) => box.props.accessibilityState.checked)
    .map(Number)
    .join('');

test('a choice is made on the wheel, and a record set by code shows its label', async () => {
  const { form, submit } = await openForm(field('select'), { data: { kind: 'b' } });
  await tap('台班');
  expect(await screen.findByText('选择类型')).toBeTruthy();
  await tap('整机');
  await tap('确定');
  expect(await submit()).toEqual({ kind: 'a' });

  await act(() => form.setFieldsValue({ kind: { id: 3 } }));
  expect(screen.getByText('材料')).toBeTruthy();
});

test.each([
  [{ options: [] }, '无选项'],
  [{ options: null, empty: '请先选择合同' }, '请先选择合同'],
])('with %p a press says %s', async (comConfig, message) => {
  await openForm(field('select', comConfig));
  await tap('请选择');
  expect(await screen.findByText(message)).toBeTruthy();
});

test('a choice that others depend on changes only when these may be cleared', async () => {
  const { submit } = await openForm(field('radioButton', { isRule: true, ruleText: '是否清空明细?' }), {
    data: { kind: 'a' },
  });
  await tap('台班');
  expect(await screen.findByText('是否清空明细?')).toBeTruthy();
  await tap('不清空');
  expect(await submit()).toEqual({ kind: 'a' });

  await tap('台班');
  await tap('清空');
  expect(await submit()).toEqual({ kind: 'b' });
});

test('ticks wait until they are confirmed, and "取消" takes back those made since the list opened', async () => {
  const { form, submit } = await openForm(field('checkbox'), { data: { kind: ['b', 'x', 'a'] } });
  await tap('整机，台班');
  await tap('材料');
  await fireEventAsync.press(screen.getAllByLabelText('关闭').slice(-1)[0]);
  expect(await submit()).toEqual({ kind: ['a', 'b'] });

  await tap('整机，台班');
  expect(ticked()).toBe('111');
  await tap('整机');
  await tap('取消');
  await tap('整机，台班');
  expect(ticked()).toBe('111');
  await tap('确定');
  expect(await submit()).toEqual({ kind: ['a', 'b', { id: 3 }] });

  await act(() => form.setFieldsValue({ kind: [{ id: 3 }] }));
  await tap('材料');
  expect(ticked()).toBe('001');
});

test('a list of ticked records follows its value, and keeps a choice of its own without one', async () => {
  const list = [
    { id: 1, title: '增加' },
    { id: -1, title: '减少' },
  ];
  const onChange = jest.fn();
  await openAlone(
    <>
      <CheckListRow label="甲" list={list} value={1} onChange={onChange} />
      <CheckListRow label="乙" list={list} />
    </>,
  );
  for (const box of screen.getAllByText('减少')) await fireEventAsync.press(box);
  expect(onChange).toHaveBeenCalledWith(-1);
  expect(screen.getAllByRole('radio').map((one) => one.props.accessibilityState.checked)).toEqual([
    true,
    false,
    false,
    true,
  ]);
});
