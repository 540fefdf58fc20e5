import { Platform } from 'react-native';
import type { RouteName } from '~/navigation/RouteParams';
import { openForm } from '~/test/openForm';
import { act, fireEventAsync, openModule, screen } from '~/test/openModule';
import { tap } from '~/test/tap';
import MakeUpDatePickerField from './MakeUpDatePickerField';

const field = (comConfig: object, type = 'datePicker') => [{ dataKey: 'date', type, label: '日期', comConfig }];
const tapDay = async (day: string) => fireEventAsync.press(await screen.findByLabelText(day));

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 4, 15, 9, 5), advanceTimers: true }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

describe.each(['ios', 'android'] as const)('on %s', (os) => {
  beforeEach(() => {
    jest.replaceProperty(Platform, 'OS', os);
  });

  test.each<[string, object, string | undefined, string[], string]>([
    ['a tapped day', { hiddenHour: true }, undefined, ['2024-05-12'], '2024-05-12'],
    ['today', { hiddenHour: true }, undefined, ['确定'], '2024-05-15'],
    ['this half day', { unitType: 1 }, undefined, ['确定'], '2024-05-15 上午'],
    ['the half day it had', { unitType: 1 }, '2024-05-10 下午', ['确定'], '2024-05-10 下午'],
    ['another half day', { unitType: 1 }, '2024-05-10 下午', ['2024-05-11', '上午', '确定'], '2024-05-11 上午'],
    ['another day at the same time', {}, '2024-05-10 18:30', ['2024-05-12', '确定'], '2024-05-12 18:30'],
    ['another time', {}, '2024-05-10 18:30', ['2024-05-10', '45', '确定'], '2024-05-10 18:45'],
    ['now, after a text that is no date', {}, '待定', ['确定'], '2024-05-15 09:05'],
  ])('picks %s', async (_, comConfig, date, taps, picked) => {
    const { submit } = await openForm(field(comConfig), { data: { date } });
    await tap('日期');
    for (const one of taps) await (one.startsWith('2024') ? tapDay(one) : tap(one));
    expect(await submit()).toEqual({ date: picked });
    expect(screen.queryByText('确定')).toBeNull();
  });
});

test('days outside the bounds are refused, also the one at which the calendar opens', async () => {
  const { submit } = await openForm(field({ hiddenHour: true, minDate: '2024-05-10', maxDate: '2024-05-14' }));
  await tap('日期');
  for (const day of ['2024-05-09', '2024-05-15']) await tapDay(day);
  await tap('确定');
  expect(await screen.findByText('这一天不能选，请选择其他日期')).toBeTruthy();
  expect(await submit()).toEqual({ date: undefined });
  await tapDay('2024-05-14');
  expect(await submit()).toEqual({ date: '2024-05-14' });
});

test('the calendar opens at a date set by code', async () => {
  const { form, submit } = await openForm(field({ hiddenHour: true }));
  await act(() => form.setFieldsValue({ date: '2023-11-01' }));
  await tap('2023-11-01');
  expect(await screen.findByText('11月')).toBeTruthy();
  await tap('确定');
  expect(await submit()).toEqual({ date: '2023-11-01' });
});

test('a date that is there from the start is told once', async () => {
  const onChange = jest.fn();
  await openForm(field({ onChange }), { data: { date: '2024-05-10 18:30' } });
  expect(await screen.findByText('2024-05-10 18:30')).toBeTruthy();
  expect(onChange.mock.calls).toEqual([['2024-05-10 18:30']]);
});

test('a forgotten clock-in starts at the time its screen was opened for', async () => {
  const onChange = jest.fn();
  const MakeUp = () => <MakeUpDatePickerField label="补卡时间" onChange={onChange} />;
  await openModule('Alone' as RouteName, { dateText: '2024-05-13 08:00' }, { routes: { Alone: { screen: MakeUp } } });
  expect(await screen.findByText('2024-05-13 08:00')).toBeTruthy();
  expect(onChange.mock.calls).toEqual([['2024-05-13 08:00']]);
});
