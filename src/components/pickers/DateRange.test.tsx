import { createRef } from 'react';
import { Platform } from 'react-native';
import { act, fireEventAsync, openAlone, screen } from '~/test/openModule';
import { DateRangeField, type DateRangeFieldRef } from './DateRangeField';
import { DateRangeSheet, type DateRangeSheetProps } from './DateRangeSheet';

const tap = async (...texts: string[]) => {
  for (const text of texts) await fireEventAsync.press(await screen.findByText(text));
};

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 2, 31), doNotFake: ['setImmediate', 'queueMicrotask'] });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

describe.each(['ios', 'android'] as const)('DateRangeSheet on %s', (os) => {
  beforeEach(() => {
    jest.replaceProperty(Platform, 'OS', os);
  });

  test.each<[string, Partial<DateRangeSheetProps>, string[], string[]]>([
    [
      'dates come back as they were given',
      { startDate: '2024-05-01', endDate: '2024-06-30' },
      [],
      ['2024-05-01', '2024-06-30'],
    ],
    [
      'an empty end begins where the wheel stands',
      { startDate: '2026-01-31' },
      ['完成时间', '2月'],
      ['2026-01-31', '2026-02-28'],
    ],
    ['an empty sheet begins today', {}, ['实际开始', '完成时间', '2027年'], ['2026-03-31', '2027-03-31']],
    ['turning fills an empty date whole', { isEmpty: true }, ['5月'], ['2026-05-31', '']],
    ['months', { type: 'month', startDate: '2024-05' }, ['完成时间', '12月'], ['2024-05', '2024-12']],
    ['years', { type: 'year', startDate: '2024' }, ['完成时间', '2025年'], ['2024', '2025']],
  ])('%s', async (_, props, taps, range) => {
    const [onSubmit, onClose] = [jest.fn(), jest.fn()];
    await openAlone(<DateRangeSheet visible type="day" {...props} onSubmit={onSubmit} onClose={onClose} />);
    await tap(...taps, '确定');
    expect(onSubmit.mock.calls).toEqual([range]);
    expect(onClose).toHaveBeenCalledTimes(1);
  });

  test('a missing date is asked for, and a cleared one is missing', async () => {
    const onSubmit = jest.fn();
    await openAlone(
      <DateRangeSheet visible type="day" startDate="2024-05-01" allowClear isClean onSubmit={onSubmit} />,
    );
    await tap('确定');
    expect(await screen.findByText('请完善结束时间')).toBeTruthy();
    expect(screen.getByText('请选择')).toHaveStyle({ color: '#FF3b30' });
    await fireEventAsync.press(screen.getByLabelText('清除日期'));
    await tap('确定');
    expect(await screen.findByText('请完善开始时间')).toBeTruthy();
    await tap('清空条件');
    for (const text of screen.getAllByText('请选择')) expect(text).not.toHaveStyle({ color: '#FF3b30' });
    expect(onSubmit).not.toHaveBeenCalled();
    await tap('确定');
    expect(onSubmit.mock.calls).toEqual([['', '']]);
  });
});

test('DateRangeField is read, set and cleared by its panel', async () => {
  const field = createRef<DateRangeFieldRef>();
  const range = () => [field.current?.getStartDate(), field.current?.getEndDate()];
  await openAlone(<DateRangeField ref={field} type="day" title="计划时间" startDate="2024-01-31" />);
  expect(range()).toEqual(['2024-01-31', '']);

  // A month leaves the day as it was, but for a day that the month lacks.
  await act(async () => field.current?.setStartDate('2024-02'));
  await act(async () => field.current?.setEndDate('2025-06-01'));
  await act(async () => field.current?.setEndDate(''));
  expect(range()).toEqual(['2024-02-29', '2025-06-01']);

  expect(screen.getByText('2026年')).toBeTruthy();
  expect(screen.queryByText('2027年')).toBeNull();

  await tap('清空');
  expect(range()).toEqual(['', '']);
});
