import { Platform, UIManager } from 'react-native';
import { fireEventAsync, openAlone, screen } from '~/test/openModule';
import { tap } from '~/test/tap';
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
