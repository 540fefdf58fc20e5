import { useState } from 'react';
import { AppState } from 'react-native';
import { act, fireEventAsync, openAlone, screen, waitFor, within } from '~/test/openModule';
import { Text } from '../text/Text';
import { DateStrip, type DateStripProps } from './DateStrip';

interface Sheet {
  jobDate?: string;
  quantity: number;
}

let sheets: Sheet[];
const api = jest.fn(async (months: string[]) =>
  sheets.filter(({ jobDate }) => months.includes(`${jobDate}`.slice(0, 7))),
);
const onChange = jest.fn();

function Strip(props: Partial<DateStripProps<Sheet>>) {
  const [day, setDay] = useState('2026-05-20');
  const [count, setCount] = useState(0);
  return (
    <>
      <DateStrip
        light
        value={day}
        api={api}
        dateKey="jobDate"
        refreshData={count}
        renderItemStatus={({ quantity }) => <Text>{quantity}单</Text>}
        renderDefaultStatus={({ isSelected }) => <Text>{isSelected ? '未登记' : '0单'}</Text>}
        onChange={(...args) => {
          onChange(...args);
          setDay(args[0]);
        }}
        {...props}
      />
      <Text onPress={() => setCount(count + 1)}>刷新</Text>
      <Text
        onPress={() => {
          setCount(count + 1);
          setDay('2026-03-02');
        }}
      >
        移到三月
      </Text>
      <Text onPress={() => setDay('2026-05-18')}>移回五月</Text>
    </>
  );
}

const dayCell = (date: string) => within(screen.getByLabelText(date));
const tap = (text: string) => fireEventAsync.press(screen.getByText(text));

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 4, 20, 9), doNotFake: ['setImmediate', 'queueMicrotask'] });
  jest.clearAllMocks();
  sheets = [{ jobDate: '2026-05-18 07:00:00', quantity: 3 }, { jobDate: '2026-04-30', quantity: 2 }, { quantity: 9 }];
});
afterEach(() => jest.useRealTimers());

test('shows what each day holds, and asks for a month again when told to', async () => {
  await openAlone(<Strip />);
  expect(await screen.findByText('3单')).toBeTruthy();
  expect(api.mock.calls).toEqual([[['2026-03', '2026-04', '2026-05']]]);
  expect(dayCell('2026-05-18').getByText('3单')).toBeTruthy();
  expect(dayCell('2026-05-20').getByText('未登记')).toBeTruthy();

  // The last sheet of the 18th was deleted.
  sheets = [{ jobDate: '2026-05-19', quantity: 1 }];
  await tap('刷新');
  expect(api.mock.lastCall).toEqual([['2026-05']]);
  expect(await screen.findByText('1单')).toBeTruthy();
  expect(screen.queryByText('3单')).toBeNull();
  expect(screen.getByText('2单')).toBeTruthy();
});

test('a tapped day is chosen where it stands, one of the calendar moves the strip', async () => {
  await openAlone(<Strip />);
  await fireEventAsync.press(screen.getByLabelText('2026-04-21'));
  expect(onChange.mock.lastCall).toEqual(['2026-04-21', expect.objectContaining({ weekDay: '周二', status: -1 })]);
  expect(screen.getByLabelText('2026-05-20')).toBeTruthy();

  await fireEventAsync.press(screen.getByLabelText('选择日期'));
  expect(screen.getByText('2026年04月')).toBeTruthy();
  await fireEventAsync.press(screen.getByLabelText('2026-04-02'));
  expect(onChange.mock.lastCall).toEqual(['2026-04-02']);
  expect(screen.queryByText('2026年04月')).toBeNull();
  expect(screen.getByLabelText('2026-03-19')).toBeTruthy();
  expect(screen.queryByLabelText('2026-05-20')).toBeNull();
  await waitFor(() => expect(api.mock.lastCall).toEqual([['2026-02']]));
});

test('shows and marks a day that its owner sets, and asks anew for both months', async () => {
  await openAlone(<Strip />);
  await fireEventAsync.press(screen.getByLabelText('2026-05-18'));
  await tap('移到三月');
  expect(screen.getByLabelText('2026-03-02').props.accessibilityState).toEqual({ selected: true });
  expect(api).toHaveBeenCalledWith(['2026-05', '2026-03']);
  await tap('移回五月');
  expect(screen.getByLabelText('2026-05-18').props.accessibilityState).toEqual({ selected: true });
});

test('who opens the phone the next morning finds the new day beside the one that was shown', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
  await openAlone(<Strip />);
  expect(dayCell('2026-05-20').getByText('今天')).toBeTruthy();
  jest.setSystemTime(new Date(2026, 4, 21, 7));
  await act(async () => {
    for (const [, hear] of listen.mock.calls) hear('active');
  });
  expect(dayCell('2026-05-20').getByText('周三')).toBeTruthy();
  expect(screen.getByLabelText('2026-05-20').props.accessibilityState).toEqual({ selected: true });
  await fireEventAsync.press(screen.getByLabelText('2026-05-21'));
  expect(onChange.mock.lastCall?.[1]).toMatchObject({ weekDay: '今天' });
});

test('days to come can not be chosen', async () => {
  await openAlone(<Strip />);
  await fireEventAsync.press(screen.getByLabelText('选择日期'));
  await fireEventAsync.press(screen.getByLabelText('2026-05-21'));
  expect(onChange).not.toHaveBeenCalled();
  await tap('取消');
  expect(screen.queryByText('2026年05月')).toBeNull();
});

test('months that failed to load are asked for at the next occasion', async () => {
  api.mockRejectedValueOnce(new Error('网络错误'));
  await openAlone(<Strip />);
  await tap('刷新');
  expect(api).toHaveBeenCalledTimes(1);
  await fireEventAsync.press(screen.getByLabelText('选择日期'));
  await fireEventAsync.press(screen.getByLabelText('2026-04-15'));
  expect(api.mock.lastCall).toEqual([['2026-03', '2026-04', '2026-05']]);
  expect(await screen.findByText('2单')).toBeTruthy();
});
