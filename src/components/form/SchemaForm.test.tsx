import { memo } from 'react';
import { openForm } from '~/test/openForm';
import { act, fireEvent, fireEventAsync, screen, waitFor } from '~/test/openModule';
import InputRow, { type InputRowProps } from './fields/InputRow';
import type { FormFieldSchema } from './types';

const text = (name: string, more?: FormFieldSchema): FormFieldSchema => ({ dataKey: name, label: name, ...more });
const suite = (name: string, ...children: FormFieldSchema[]) => ({ id: name, comType: 'suite', children });
const write = (label: string, value: string) => fireEventAsync.changeText(screen.getByLabelText(label), value);

test('values are collected by nested names, from the record and as typed', async () => {
  const { submit } = await openForm([text('title'), suite('s', text('x'), text('y')), text('a[0].b')], {
    data: { title: '钢筋', s: { x: '1' }, unused: 1 },
  });
  await write('y', '2');
  await write('a[0].b', '3');
  expect(await submit()).toEqual({ title: '钢筋', s: { x: '1', y: '2' }, a: [{ b: '3' }] });
});

test('a failed submit tells the first message and keeps what was typed', async () => {
  const { submit } = await openForm([
    suite('s', text('x', { required: true, comConfig: { placeholder: '请输入规格' } })),
    text('y', { required: true }),
    text('z'),
  ]);
  await write('z', '备注');
  expect(await submit()).toMatchObject({
    message: '请输入规格',
    errors: { s: { x: { errors: [{ message: '请输入规格' }] } }, y: { errors: [{ message: '请输入' }] } },
  });
  expect(screen.getByText('请输入规格')).toBeTruthy();
  expect(screen.getByPlaceholderText('请输入')).toBeTruthy();

  await write('x', 'HRB400');
  await write('y', '吨');
  expect(await submit()).toEqual({ s: { x: 'HRB400' }, y: '吨', z: '备注' });
});

test('what changes while a submit checks the form is checked and sent as well', async () => {
  const { submit } = await openForm([text('x', { required: true })], { data: { x: '1' } });
  const change = (value: string) => fireEvent.changeText(screen.getByLabelText('x'), value);
  const [values] = await Promise.all([submit(), change('2')]);
  expect(values).toEqual({ x: '2' });
  const [failure] = await Promise.all([submit(), change('')]);
  expect(failure).toMatchObject({ message: '请输入' });
});

test.each([
  [undefined, false],
  ['', false],
  ['  ', false],
  [[], false],
  [0, true],
  [false, true],
])('a required field takes %j: %p', async (value, isTaken) => {
  const { submit } = await openForm([text('x', { required: true, component: () => null })], { data: { x: value } });
  expect((await submit()) instanceof Error).toBe(!isTaken);
});

test('the first field that is refused is marked until it is changed', async () => {
  const { form, submit } = await openForm([
    text('x'),
    text('y', { required: true }),
    text('a[0].b', { required: true }),
  ]);
  await submit();
  expect(form.refused).toBe('y');
  await write('y', '1');
  expect(form.refused).toBeUndefined();
  await submit();
  expect(form.refused).toBe('a[0].b');
  // As when the choice in another field brings its value.
  await act(async () => form.setFieldsValue({ x: '1' }));
  expect(form.refused).toBe('a[0].b');
  await act(async () => form.setFieldsValue({ a: [{ b: '1' }] }));
  expect(form.refused).toBeUndefined();
});

test('what a choice brings later fills only the fields that nobody has touched since', async () => {
  const { form } = await openForm([text('bank'), text('account'), text('phone')], {
    data: { bank: '旧', account: '旧', phone: '旧' },
  });
  const begin = (...names: string[]) => act(async () => form.awaitValues(names));
  const first = await begin('bank', 'account');
  expect(form.getFieldsValue()).toEqual({ bank: undefined, account: undefined, phone: '旧' });
  const second = await begin('account');
  await write('bank', '工商银行');
  await act(async () => first({ bank: '甲', account: '甲', phone: '甲' }));
  await act(async () => second({ account: '乙' }));
  expect(form.getFieldsValue()).toEqual({ bank: '工商银行', account: '乙', phone: '旧' });
});

test('a field shows the present initial value until the person or code changes it', async () => {
  const ask = jest.fn();
  const formItems = [text('x'), text('y'), text('z')];
  const { form, rerender } = await openForm(formItems, { data: { x: '1', y: '1', z: '1' }, onChange: ask });
  await write('x', '5');
  await act(() => form.setFieldsValue({ y: '1' }));
  expect(ask).toHaveBeenCalledTimes(1);
  expect(ask).toHaveBeenLastCalledWith(expect.objectContaining({ formItems }), { x: '5' }, { x: '5', y: '1', z: '1' });

  await rerender({ data: { x: '2', y: '2', z: '2' } });
  expect(form.getFieldsValue()).toEqual({ x: '5', y: '1', z: '2' });
  expect(screen.getByLabelText('z').props.value).toBe('2');
  await act(() => form.resetFields(['x']));
  expect(form.getFieldsValue()).toEqual({ x: '2', y: '1', z: '2' });
});

test('typing redraws one field of a hundred', async () => {
  const drawn: string[] = [];
  const Counted = memo(function Counted(props: InputRowProps) {
    drawn.push(props.label ?? '');
    return <InputRow {...props} />;
  });
  const names = Array.from({ length: 100 }, (_, i) => `f${i}`);
  await openForm(names.map((name) => text(name, { component: Counted })));
  drawn.length = 0;
  await write('f7', '1');
  expect(new Set(drawn)).toEqual(new Set(['f7']));
});

test('a value shows the fields that belong to it; hidden ones are collected but not required', async () => {
  const source = text('kind', { association: { 1: ['A', 'S'], 2: ['B'] } });
  const { form, submit } = await openForm(
    [
      source,
      text('a', { id: 'A', required: true }),
      text('b', { id: 'B', required: true }),
      text('A', { id: 'other' }),
      { ...suite('S', text('inner', { required: true }), text('deep', { id: 'B' })), label: 'S' },
    ],
    { data: { a: '1' } },
  );
  const shown = () => ['a', 'b', 'A', 'inner', 'deep'].filter((label) => screen.queryByLabelText(label));
  expect(shown()).toEqual(['A']);
  expect(await submit()).toMatchObject({ a: '1' });
  await act(() => form.setFieldsValue({ kind: 1 }));
  expect(shown()).toEqual(['a', 'A', 'inner']);
  await act(() => form.setFieldsValue({ kind: 2 }));
  expect(shown()).toEqual(['b', 'A']);
  expect(await submit()).toMatchObject({ message: '请输入' });
});

test('a template with gaps and unknown types still draws', async () => {
  const broken = () => {
    throw new Error('no such record');
  };
  jest.spyOn(console, 'error').mockImplementation();
  const report = jest.fn();
  ErrorUtils.setGlobalHandler(report);
  await openForm(
    [
      null,
      { id: 'x', label: '未知', type: 'hologram', comConfig: null, config: null, children: null, association: null },
      { id: 'y', label: '空套件', comType: 'suite', children: null },
      { id: 'z', label: '坏字段', component: broken },
      { id: 'r', label: '无来源', relations: ['nowhere'], relationConfig: { nowhere: null } },
    ] as unknown as FormFieldSchema[],
    { data: null },
  );
  await write('未知', '1');
  expect(screen.getByText('空套件')).toBeTruthy();
  expect(screen.getByText('坏字段')).toBeTruthy();
  expect(screen.getAllByText('此项暂时无法显示')).toHaveLength(2);
  expect(screen.getByLabelText('无来源')).toBeTruthy();
  await waitFor(() => expect(report).toHaveBeenCalledWith(new Error('no such record'), false));
  jest.restoreAllMocks();
});
