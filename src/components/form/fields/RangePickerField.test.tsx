import { openForm } from '~/test/openForm';
import { fireEventAsync, screen } from '~/test/openModule';
import { tap } from '~/test/tap';

const pick = async (row: string, day: string, half: string) => {
  await tap(row);
  await fireEventAsync.press(await screen.findByLabelText(day));
  await tap(half);
  await tap('确定');
};

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 4, 15, 9, 5), advanceTimers: true }));
afterEach(() => jest.useRealTimers());

test('a range needs both ends, in their order, and tells its length', async () => {
  const { submit } = await openForm([
    {
      dataKey: 'leave',
      type: 'rangePicker',
      required: true,
      comConfig: { unitType: 1, label1: '开始', label2: '结束', isCalculate: true, totalTitle: '请假天数' },
    },
  ]);
  await pick('开始', '2024-05-10', '下午');
  expect(await submit()).toMatchObject({ message: '请输入' });
  await pick('结束', '2024-05-10', '上午');
  expect(await screen.findByText('结束须晚于开始')).toBeTruthy();
  await pick('结束', '2024-05-12', '上午');
  expect(screen.getByText('2 天')).toBeTruthy();
  expect(await submit()).toEqual({
    leave: { startTime: '2024-05-10 下午', endTime: '2024-05-12 上午', duration: 2 },
  });

  await pick('开始', '2024-05-13', '上午');
  expect(screen.queryByText('2024-05-12 上午')).toBeNull();
  expect(await submit()).toMatchObject({ message: '请输入' });
});
