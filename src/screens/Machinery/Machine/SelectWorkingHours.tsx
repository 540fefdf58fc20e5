import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TwoButtonBar } from '~/components/controls/TwoButtonBar';
import { FieldRow } from '~/components/form/FieldRow';
import { useRunning } from '~/components/hooks/useRunning';
import { pickerTime } from '~/components/pickers/picker';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ClearButton } from '~/screens/Machinery/shared/SheetRows';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { dayParts, faultOfPeriods, type WorkTimes } from './dayParts';

export default function SelectWorkingHours({ route }: ScreenProps<'SelectWorkingHours'>) {
  const [times, setTimes] = useState(route.params.data ?? {});
  const [, run] = useRunning();
  const pick = async (key: keyof WorkTimes, hours: string[]) =>
    setTimes({
      ...times,
      [key]: await pickerTime({ selectedValue: times[key], hours, pickerTitleText: '请选择时间' }),
    });
  const finish = () => {
    const fault = faultOfPeriods(times);
    if (fault) return Toast.show(fault);
    route.params.onSelect?.(times);
    closeScreen(route.key);
  };
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.rows}>
        {dayParts.flatMap(({ name, start, end, from, to }) => {
          const hours = Array.from({ length: to - from + 1 }, (_, i) => String(from + i).padStart(2, '0'));
          return [start, end].map((key) => {
            const label = `${name}${key === start ? '开始' : '结束'}时间`;
            return (
              <View key={key} style={styles.row}>
                <FieldRow
                  hasArrow
                  label={label}
                  value={times[key]}
                  placeholder="请选择"
                  extraStyle={styles.time}
                  onPress={() => run(() => pick(key, hours))}
                />
                {times[key] ? (
                  <ClearButton title={label} onPress={() => setTimes({ ...times, [key]: undefined })} />
                ) : null}
              </View>
            );
          });
        })}
      </ScrollView>
      <TwoButtonBar leftText="返回" rightText="确定" onLeft={() => closeScreen(route.key)} onRight={finish} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  rows: { paddingHorizontal: spaces.m },
  row: { flexDirection: 'row', alignItems: 'center' },
  time: { flex: 1 },
});
