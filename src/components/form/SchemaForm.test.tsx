import { memo } from 'react';
import { openForm } from '../../../test/openForm';
import { act, fireEventAsync, screen } from '../../../test/openModule';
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

test.each([
  [undefined, false],
  ['', false],
  [[], false],
  [0, true],
  [false, true],
])('a required field takes %j: %p', async (value, isTaken) => {
  const { submit } = await openForm([text('x', { required: true, component: () => null })], { data: { x: value } });
  expect((await submit()) instanceof Error).toBe(!isTaken);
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
