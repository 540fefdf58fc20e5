import { fireEventAsync, openAlone, screen } from '~/test/openModule';
import { getMonthData } from '~/utils/calendar';
import { Cancelled } from '~/utils/feedback';
import { Text } from '../text/Text';
import { picker, pickerDate, pickerMonth, pickerTime, pickerType } from './picker';

/** Opens a wheel as a person does, taps its rows and buttons, and tells what came of it. */
async function choose<T>(open: () => Promise<T>, ...taps: string[]) {
  const settled = jest.fn();
  const start = () => {
    open().then(
      (value) => settled({ value }),
      (error) => settled({ error }),
    );
  };
  await openAlone(<Text onPress={start}>打开</Text>);
  for (const tap of ['打开', ...taps]) await fireEventAsync.press((await screen.findAllByText(tap)).slice(-1)[0]);
  return settled.mock.lastCall?.[0];
}

const people = [
  { label: '张建国', id: 1 },
  { label: '李娜', id: 2 },
  { label: '张建国', id: 3 },
];

test.each<[string, () => Promise<unknown>, string[], unknown]>([
  ['a day', () => pickerDate({ selectedValue: '2024-01-31' }), ['2月'], '2024-02-29'],
  ['the day of a moment', () => pickerDate({ selectedValue: '2026-03-05 00:00:00' }), [], '2026-03-05'],
  [
    'a day whose year comes before its day as bound',
    () => pickerDate({ minYear: 2020, minDate: '2019-05-01', maxYear: 2021, maxDate: '2030-01-01' }),
    [],
    '2020-01-01',
  ],
  ['no day after now', () => pickerDate({ maxDate: Date.now(), selectedValue: '2999-12-31' }), [], today()],
  ['no day where there is none', () => pickerDate({ minDate: '2025-01-01', maxDate: '2024-01-01' }), [], ''],
  ['a month', () => pickerMonth({ selectedValue: '2024-05' }), ['2023年'], '2023-05'],
  ['the first month without a value', () => pickerMonth(), [], '2010-01'],
  ['a time', () => pickerTime({ hours: ['12', '13'], selectedValue: '13:30' }), ['45'], '13:45'],
  ['a record', () => pickerType({ pickerData: people, selectedValue: '李娜' }), [], people[1]],
  ['no record of an empty list', () => pickerType({ pickerData: [] }), [], undefined],
  ['labels', () => picker({ pickerData: ['甲', '乙'], selectedValue: ['乙'] }), [], ['乙']],
  [
    'labels that follow each other',
    () => picker({ pickerData: getMonthData(2020, 2022) }),
    ['2022年'],
    ['2022年', '1月'],
  ],
])('completes with %s', async (_, open, taps, value) => {
  expect(await choose(open, ...taps, '确定')).toEqual({ value });
  expect(screen.queryByText('确定')).toBeNull();
});

test('completes with the tapped one of two records of the same name', async () => {
  expect(await choose(() => pickerType({ pickerData: people }), '张建国', '确定')).toEqual({ value: people[2] });
});

test('a cancelled choice fails quietly with what the wheels stood at', async () => {
  const onPickerCancel = jest.fn();
  const { error } = await choose(() => pickerTime({ selectedValue: '08:00', onPickerCancel }), '取消');
  expect(error).toBeInstanceOf(Cancelled);
  expect(error.labels).toEqual(['08', '00']);
  expect(onPickerCancel.mock.calls[0][0]).toEqual(['08', '00']);
});

test('a second wheel takes the place of the first, which then never answers', async () => {
  const first = jest.fn();
  const openTwo = () => {
    picker({ pickerData: ['甲'] }).then(first, first);
    return picker({ pickerData: ['乙'] });
  };
  expect(await choose(openTwo, '确定')).toEqual({ value: ['乙'] });
  expect(first).not.toHaveBeenCalled();
  expect(screen.queryByText('甲')).toBeNull();
});

function today() {
  const now = new Date();
  return [now.getFullYear(), now.getMonth() + 1, now.getDate()].map((part) => String(part).padStart(2, '0')).join('-');
}
