import { Platform, UIManager } from 'react-native';
import { fireEventAsync, openAlone, screen } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { getToday } from '~/utils/date';
import { DiaryCalendarPicker } from './DiaryCalendarPicker';
import DiaryHeadField from './DiaryHeadField';
import { WheelPickerView } from './OptionWheels';

const head = { date: '2026-12-20', weather: '霾', lowTemperature: 3, highTemperature: '12' };

async function openWeather() {
  const onChange = jest.fn();
  await openAlone(<DiaryHeadField value={head} onChange={onChange} />);
  await fireEventAsync.press(screen.getByLabelText('天气'));
  return onChange;
}

test("the host's wheels are read as they stand, and one that says nothing changes nothing", async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(UIManager, 'hasViewManagerConfig').mockReturnValue(true);
  const onChange = await openWeather();
  const turn = (value?: string) =>
    fireEventAsync(screen.UNSAFE_getByType(WheelPickerView), 'selectValue', { nativeEvent: { value } });
  await turn();
  await tap('温度');
  expect(screen.UNSAFE_getByType(WheelPickerView).props.params).toMatchObject({ type: 2, defaultValue: '3°C～12°C' });
  await turn('-5°C～0°C');
  await turn('-5°C');
  await turn();
  await tap('确认');
  expect(onChange).toHaveBeenCalledWith({ ...head, lowTemperature: '-5', highTemperature: '0' });
});

test('a host without these wheels gets our own', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(UIManager, 'hasViewManagerConfig').mockReturnValue(false);
  const onChange = await openWeather();
  expect(screen.UNSAFE_queryByType(WheelPickerView)).toBeNull();
  await tap('小雪');
  await tap('确认');
  expect(onChange).toHaveBeenCalledWith({ ...head, weather: '小雪', lowTemperature: '3' });
});

test('the calendar can mark the days of the machinery register', async () => {
  const today = getToday();
  const sent = watchRequests({ 'workload/calendar': [{ jobDate: today, quantity: 2, statusText: '未提交' }] });
  const onConfirm = jest.fn();
  await openAlone(
    <DiaryCalendarPicker
      visible
      calendarType={3}
      projectId="p2"
      current={today}
      onConfirm={onConfirm}
      onCancel={() => {}}
    />,
  );
  await screen.findByText('未提交');
  expect(sent('workload/calendar')[0]).toMatchObject({ projectId: 'p2' });
  await tap('2单');
  expect(onConfirm).toHaveBeenCalledWith(today);
});
