import { useState } from 'react';
import { ScrollView } from 'react-native';
import { act, fireEvent, openAlone, screen } from '~/test/openModule';
import { WheelColumns } from './WheelColumns';

const data = [['甲', '乙', '丙'].map((label) => ({ label, value: label }))];
const ROW = 40;

test('a wheel tells where it stops, not what it passes or while it is held', async () => {
  const told = jest.fn();
  function Field() {
    const [value, setValue] = useState(['甲']);
    const turn = (to: string[]) => {
      told(...to);
      // 丙 can't be had.
      if (to[0] !== '丙') setValue(to);
    };
    return <WheelColumns data={data} value={value} onChange={turn} />;
  }
  await openAlone(<Field />);
  await screen.findByText('乙');
  const wheel = screen.UNSAFE_getByType(ScrollView);
  const roll = (rows: number) => fireEvent.scroll(wheel, { nativeEvent: { contentOffset: { x: 0, y: rows * ROW } } });
  const wait = () => act(async () => new Promise((resolve) => setTimeout(resolve, 250)));

  fireEvent(wheel, 'scrollBeginDrag');
  roll(2);
  await wait();
  expect(told).not.toHaveBeenCalled();
  roll(1.2);
  fireEvent(wheel, 'scrollEndDrag');
  await wait();
  roll(2);
  await wait();
  await wait();
  expect(told.mock.calls).toEqual([['乙'], ['丙']]);
});
