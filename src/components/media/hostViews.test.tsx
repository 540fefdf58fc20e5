import { Platform, UIManager } from 'react-native';
import { openAlone, screen } from '~/test/openModule';
import { DateWheel } from '../pickers/DateWheel';
import { NativeDateWheel } from '../pickers/NativeDateWheel';
import { BarChartView } from './BarChartView';

test("without the host's views, wheel and bars are our own", async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(UIManager, 'hasViewManagerConfig').mockReturnValue(false);
  await openAlone(
    <>
      <DateWheel type="halfDay" />
      <BarChartView data={[{ time: '三月', value: 12 }]} />
    </>,
  );
  expect(screen.UNSAFE_queryByType(NativeDateWheel)).toBeNull();
  for (const text of ['上午', '三月', '12']) expect(screen.getByText(text)).toBeTruthy();
});
