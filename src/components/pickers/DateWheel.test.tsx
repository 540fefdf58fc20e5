import { useState } from 'react';
import { Platform } from 'react-native';
import { fireEventAsync, openAlone, screen } from '~/test/openModule';
import { Text } from '../text/Text';
import { DateWheel, type DateWheelProps } from './DateWheel';

const turned = jest.fn();

function Field({ value: start, ...props }: DateWheelProps) {
  const [value, setValue] = useState(start);
  return (
    <>
      <DateWheel
        {...props}
        value={value}
        onChange={(text) => {
          turned(text);
          setValue(text);
        }}
      />
      <Text onPress={() => setValue(undefined)}>清空</Text>
    </>
  );
}

const turnTo = async (label: string) => fireEventAsync.press(await screen.findByText(label));

beforeEach(() => {
  turned.mockClear();
  jest.useFakeTimers({ now: new Date(2026, 2, 31, 15, 20), doNotFake: ['setImmediate', 'queueMicrotask'] });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

describe.each(['ios', 'android'] as const)('on %s', (os) => {
  beforeEach(() => {
    jest.replaceProperty(Platform, 'OS', os);
  });

  test.each<[DateWheelProps['type'], DateWheelProps['value'], string, string]>([
    ['day', '2026-01-31', '2月', '2026-02-28'],
    ['day', undefined, '2月', '2026-02-28'],
    ['month', '2024-05', '2023年', '2023-05'],
    ['halfDay', undefined, '上午', '上午'],
    ['time', '08:30', '45', '08:45'],
  ])('a %s wheel at %s turned to %s reports %s', async (type, value, label, text) => {
    await openAlone(<Field type={type} value={value} />);
    await turnTo(label);
    expect(turned.mock.calls).toEqual([[text]]);
  });

  test('turned by hand, then moved by its owner, it goes on from there', async () => {
    await openAlone(<Field value="2024-01-31" />);
    await turnTo('12月');
    await fireEventAsync.press(screen.getByText('清空'));
    await turnTo('4月');
    expect(turned.mock.calls).toEqual([['2024-12-31'], ['2026-04-30']]);
  });
});

test('an empty wheel fills itself once if it has a default, on iOS alone', async () => {
  await openAlone(<Field hasDefault type="month" />);
  await turnTo('4月');
  expect(turned.mock.calls).toEqual([['2026-03'], ['2026-04']]);
});
