import { DeviceEventEmitter } from 'react-native';
import { openForm } from '~/test/openForm';
import { act, fireEventAsync, screen } from '~/test/openModule';

const write = (label: string, text: string, at = 0) =>
  fireEventAsync.changeText(screen.getAllByLabelText(label)[at], text);
const texts = (label: string) => screen.getAllByLabelText(label).map((input) => input.props.value);

const child = [
  { dataKey: 'name', label: '姓名', required: true },
  { dataKey: 'phone', label: '电话' },
];
const rows = { dataKey: 'people', type: 'cardArray', label: '联系人', child, children: child };

test('rows are added and removed, and what was typed moves with its row', async () => {
  const { submit } = await openForm([rows]);
  expect(await screen.findByText('联系人')).toBeTruthy();
  expect(screen.queryByText('删除')).toBeNull();
  await fireEventAsync.press(screen.getByText('+增加'));
  await fireEventAsync.press(screen.getByText('+增加'));
  expect(screen.getByText('联系人3')).toBeTruthy();
  await write('姓名', '张建国', 0);
  await write('姓名', '李红', 1);
  await write('姓名', '王强', 2);
  await write('电话', '138', 2);

  await fireEventAsync.press(screen.getAllByText('删除')[0]);
  expect(texts('姓名')).toEqual(['李红', '王强']);
  expect(await submit()).toEqual({ people: [{ name: '李红' }, { name: '王强', phone: '138' }] });

  await write('姓名', '', 1);
  expect(await submit()).toMatchObject({ message: '请输入' });
});

test('saved rows come back filled, from the record and from a draft', async () => {
  const saved = [
    { id: 'p1', name: '张建国' },
    { id: 'p2', name: '李红' },
  ];
  const { form, submit, rerender } = await openForm([rows], { data: {} });
  await screen.findByText('+增加');
  await rerender({ data: { people: saved } });
  expect(texts('姓名')).toEqual(['张建国', '李红']);
  await write('电话', '139', 1);
  await rerender({ data: { people: [...saved] } });
  expect(await submit()).toEqual({ people: [saved[0], { ...saved[1], phone: '139' }] });

  await act(() => form.setFieldsValue({ people: [{ name: '王强' }] }));
  expect(texts('姓名')).toEqual(['王强']);
});

test('a card puts its values beside the others, a suite card under its own name', async () => {
  const { form, submit } = await openForm(
    [
      {
        id: 'c',
        type: 'card',
        label: '卡片',
        required: true,
        children: [{ label: '品牌', config: { initialValue: '宝钢' } }],
      },
      { id: 's', type: 'suiteCard', label: '证件', comConfig: { deletable: true }, children: child },
    ],
    { data: { s: { phone: '138' } } },
  );
  await screen.findByText('卡片');
  await screen.findByText('证件');
  await write('姓名', '张建国');
  expect(await submit()).toMatchObject({ 品牌: '宝钢', s: { name: '张建国', phone: '138' } });

  await act(() => form.setFieldsValue({ s: { name: '李红' } }));
  expect(texts('姓名')).toEqual(['李红']);
  const answered = jest.fn();
  const subscription = DeviceEventEmitter.addListener('submitFormSuiteArray', answered);
  await act(async () => DeviceEventEmitter.emit('submitFormSuiteCard'));
  expect(answered).toHaveBeenCalledTimes(1);
  subscription.remove();

  await fireEventAsync.press(screen.getByText('删除'));
  expect(texts('姓名')).toEqual(['']);
});

test('certificates are added and removed, and numbered once there were several', async () => {
  await openForm([{ id: 'c', type: 'certificateSuite' }]);
  expect(await screen.findByText('证件')).toBeTruthy();
  await fireEventAsync.press(screen.getByText('继续添加证件'));
  expect(screen.getByText('证件2')).toBeTruthy();
  await fireEventAsync.press(screen.getAllByText('删除')[0]);
  expect(screen.getByText('证件1')).toBeTruthy();
  expect(screen.queryByText('删除')).toBeNull();
});
