import { later } from '~/framework/later';
import { write } from '~/test/fill';
import { openForm } from '~/test/openForm';
import { act, fireEventAsync, openAlone, screen } from '~/test/openModule';
import { Cancelled } from '~/utils/feedback';
import DetailRow from './fields/DetailRow';
import InputRow from './fields/InputRow';
import type { FieldComponentProps, FormFieldSchema } from './types';

const needed = (dataKey: string): FormFieldSchema => ({ dataKey, required: true, comConfig: { placeholder: dataKey } });
const shownWhenYes = (field: FormFieldSchema): FormFieldSchema[] => [
  { dataKey: 'choice', association: { yes: ['it'] } },
  { ...field, id: 'it' },
];

test.each([undefined, 'numberInput', 'moneyInput'])(
  'an input of type %s shows the value that is put back',
  async (kind) => {
    const { form } = await openForm([{ dataKey: 'rate', label: '比例', type: kind }], {
      data: { rate: 100 },
      onChange: (_, { rate }) => rate > 100 && form.setFieldsValue({ rate: 100 }),
    });
    await write('比例', '1000');
    expect(screen.getByLabelText('比例')).toHaveDisplayValue('100');
  },
);

const range = { startTime: '2026-03-05 08:00:00', endTime: '2026-03-06 17:30:00', duration: 16 };

test.each<[string, FormFieldSchema[], object, object]>([
  [
    'a hidden list',
    shownWhenYes({ dataKey: 'rows', type: 'cardArray', children: [needed('name')] }),
    {},
    { rows: [{}] },
  ],
  ['a card', [{ id: 'card', type: 'card', children: [{ dataKey: 'name' }] }], { name: '张' }, { name: '张' }],
  ['a saved range', [{ dataKey: 'range', type: 'rangePicker' }], { range }, { range }],
])('%s is sent as it stands', async (_, fields, inputData, values) => {
  const { submit } = await openForm(fields, { approvalStore: { inputData } });
  expect(await submit()).toEqual(values);
});

test.each(['personSelect', 'fileUpload', 'imagePicker', 'checkbox'])('an empty text is an empty %s', async (kind) => {
  await openForm([{ dataKey: 'it', label: '此项', type: kind }], { data: { it: '' } });
  expect(await screen.findByText('此项')).toBeTruthy();
  expect(screen.queryByText(/暂时无法显示/)).toBeNull();
});

describe('a field that depends on another', () => {
  const fields: FormFieldSchema[] = [
    { dataKey: 'project' },
    { dataKey: 'team', label: '班组', relations: ['project'], relationConfig: { project: { init: true } } },
    { dataKey: 'sum' },
  ];

  test('starts afresh when that one changes through the data', async () => {
    const { form, rerender } = await openForm(fields, { data: { project: 'p1' } });
    await write('班组', '木工');
    await rerender({ data: { project: 'p2' } });
    expect(form.getFieldValue('team')).toBeUndefined();
  });

  test("keeps a draft's value when the screen derives another", async () => {
    const { form } = await openForm(fields, { data: { project: 'p1' } });
    await act(async () => {
      form.setFieldsValue({ project: 'p2', team: '木工' });
      form.setFieldsValue({ sum: 3 });
    });
    expect(form.getFieldValue('team')).toBe('木工');
  });
});

test('a field that is not drawn is reset too', async () => {
  const { form, rerender } = await openForm([{ dataKey: 'name', label: '名称' }], { data: { name: '张' } });
  await write('名称', '李');
  await rerender({ formItems: [] });
  await act(async () => form.resetFields());
  expect(form.getFieldValue('name')).toBe('张');
});

test('the topmost field is refused first and once, also by a footer without a handler', async () => {
  const card = { dataKey: 'title' };
  const { rerender } = await openForm([card, needed('下')], { hasFooter: true });
  await rerender({ formItems: [card, needed('上'), needed('下')] });
  await fireEventAsync.press(screen.getByText('确定'));
  expect(await screen.findAllByText('上')).toHaveLength(1);
  expect(screen.queryByText('下')).toBeNull();
});

test('a schema may listen, and check by a pattern or a callback', async () => {
  const onChange = jest.fn();
  const { submit } = await openForm([
    {
      dataKey: 'phone',
      label: '电话',
      config: {
        onChange,
        rules: [
          { pattern: /^\d+$/, message: '只能是数字' },
          { validator: (_, value, end) => end(value === '0' ? '不能是零' : undefined) },
        ],
      },
    },
  ]);
  for (const [text, answer] of [
    ['a', { message: '只能是数字' }],
    ['0', { message: '不能是零' }],
    ['1', { phone: '1' }],
  ] as const) {
    await write('电话', text);
    expect(onChange).toHaveBeenLastCalledWith(text);
    expect(await submit()).toMatchObject(answer);
  }
});

test('an element that a field binds itself still hears its own changes', async () => {
  const onChange = jest.fn();
  const Pair = ({ getFieldDecorator }: FieldComponentProps) =>
    getFieldDecorator?.('phone')(<InputRow label="电话" onChange={onChange} />);
  const { form } = await openForm([{ dataKey: 'pair', component: Pair }]);
  await write('电话', '139');
  expect([form.getFieldValue('phone'), onChange.mock.calls]).toEqual(['139', [['139']]]);
});

test('a read-only row draws its value in the style it is given', async () => {
  await openAlone(<DetailRow label="状态" value="已作废" valueStyle={{ color: 'red' }} />);
  expect(screen.getByText('已作废')).toHaveStyle({ color: 'red' });
});

test('a form is not sent while the code of a field is on its way', async () => {
  let arrive = (_: { default: typeof InputRow }) => {};
  const component = later(() => new Promise<{ default: typeof InputRow }>((resolve) => (arrive = resolve)));
  const { submit } = await openForm([{ dataKey: 'name', component }]);
  expect(await submit()).toBeInstanceOf(Cancelled);
  await act(async () => arrive({ default: InputRow }));
  expect(await submit()).toEqual({});
});
