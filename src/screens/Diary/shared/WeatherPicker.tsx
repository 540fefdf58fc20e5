import { useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { HeaderWithCancelTitle } from '~/components/dialogs/HeaderWithCancelTitle';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { containerBackgroundColor, noteColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { OptionWheels } from './OptionWheels';

/** Those of a diary; logs of the old form have their own. */
export const weatherOptions = [
  ...['晴', '多云', '阴', '雾', '霾', '雷阵雨', '小雨', '中雨', '大雨', '暴雨', '雨夹雪', '小雪', '中雪', '大雪'],
  ...['暴雪', '沙尘暴'],
];

const temperatureOptions = Array.from({ length: 100 }, (_, i) => `${i - 50}°C`);

export interface DayWeather {
  weather: string;
  /** Whole degrees, without the unit. */
  startTemperature: string;
  endTemperature: string;
}

interface WeatherPickerProps {
  title?: string;
  defaultWeather?: string | null;
  startTemperature?: string | number | null;
  endTemperature?: string | number | null;
  onSure: (weather: DayWeather) => void;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
}

/** What a day was like: the weather, and between which temperatures. */
export function WeatherPicker({
  title,
  defaultWeather,
  startTemperature,
  endTemperature,
  onSure,
  onClose,
  style,
}: WeatherPickerProps) {
  const [isTemperature, setTemperature] = useState(false);
  const [weather, setWeather] = useState(defaultWeather ?? '晴');
  const [range, setRange] = useState([startTemperature, endTemperature].map((one) => `${one || 0}°C`));
  const [start, end] = range;
  return (
    <View style={style}>
      <HeaderWithCancelTitle
        title={title}
        dismissCallBack={onClose}
        affirmCallBack={() =>
          onSure({ weather, startTemperature: start.replace('°C', ''), endTemperature: end.replace('°C', '') })
        }
      />
      <Row style={styles.tabs}>
        <Tab title="天气" value={weather || '选择天气'} isOpen={!isTemperature} onPress={() => setTemperature(false)} />
        <Tab title="温度" value={range.join('～')} isOpen={isTemperature} onPress={() => setTemperature(true)} />
      </Row>
      {isTemperature ? (
        <OptionWheels key="temperature" options={temperatureOptions} value={range} onChange={setRange} />
      ) : (
        <OptionWheels key="weather" options={weatherOptions} value={[weather]} onChange={([one]) => setWeather(one)} />
      )}
    </View>
  );
}

interface TabProps {
  title: string;
  value: string;
  isOpen: boolean;
  onPress: () => void;
}

const Tab = ({ title, value, isOpen, onPress }: TabProps) => (
  <TouchableOpacity
    style={[styles.tab, isOpen && styles.open]}
    onPress={onPress}
    accessibilityRole="tab"
    accessibilityState={{ selected: isOpen }}
  >
    <Text style={styles.tabTitle}>{title}</Text>
    <Text style={styles.tabValue}>{value}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  tabs: { gap: spaces.edge, padding: spaces.edge },
  tab: {
    flex: 1,
    gap: spaces.xs,
    padding: spaces.s,
    borderWidth: 1,
    borderColor: containerBackgroundColor,
    borderRadius: 4,
    alignItems: 'center',
    backgroundColor: containerBackgroundColor,
  },
  open: { borderColor: primaryColor },
  tabTitle: { fontSize: fontSizes.note, color: noteColor },
  tabValue: { fontSize: fontSizes.body },
});
