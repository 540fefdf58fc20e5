import { openForm } from '~/test/openForm';
import { act, screen } from '~/test/openModule';
import { tap } from '~/test/tap';
import type { FormFieldSchema } from '../types';
import FormDateField from './FormDateField';

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 4, 15, 9, 5), advanceTimers: true }));
afterEach(() => jest.useRealTimers());

const placeholder = '请选择';

test.each<[string, FormFieldSchema, unknown, string, string, string]>([
  ['an empty day at today', { type: 'selectDate' }, undefined, placeholder, '16日', '2024-05-16'],
  ['a time stamp at its day', { type: 'selectDate' }, new Date(2024, 0, 31), '2024-01-31', '2月', '2024-02-29'],
  [
    'a day within its bounds',
    { type: 'selectDate', comConfig: { maxDate: '2024-05-20' } },
    '2024-05-10',
    '2024-05-10',
    '20日',
    '2024-05-20',
  ],
  ['an empty time at now', { type: 'selectTime' }, undefined, placeholder, '06', '09:06'],
  ['a time', { type: 'selectTime' }, '08:05', '08:05', '07', '08:07'],
  ['the day of a business form', { component: FormDateField }, '2024-03-01', '2024-03-01', '2日', '2024-03-02'],
])('opens %s; only a confirmed choice is kept', async (_, schema, value, shown, row, picked) => {
  const { form, submit } = await openForm(
    [{ ...schema, dataKey: 'date', label: '日期', comConfig: { placeholder, ...schema.comConfig } }],
    { data: { date: value } },
  );
  await tap(shown);
  await tap(row);
  await tap('取消');
  expect(await submit()).toEqual({ date: value });

  await tap(shown);
  await tap(row);
  await tap('确定');
  expect(await submit()).toEqual({ date: picked });
  expect(screen.getByText(picked)).toBeTruthy();

  await act(() => form.setFieldsValue({ date: null }));
  expect(screen.getByText(placeholder)).toBeTruthy();
});
