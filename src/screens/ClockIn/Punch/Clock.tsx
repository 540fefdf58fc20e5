import { useEffect, useState } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { whiteColor } from '~/theme/colors';
import { DINProBoldFont } from '~/theme/sizes';
import { getFormatDate, getWeekDay } from '~/utils/calendar';

/** The time and the day, as of the last half minute. */
export function Clock() {
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    const read = () => setNow(new Date());
    const timer = setInterval(read, 30_000);
    // In the background the phone stops the clock.
    const app = AppState.addEventListener('change', read);
    return () => {
      clearInterval(timer);
      app.remove();
    };
  }, []);

  return (
    <View style={styles.clock}>
      <View style={styles.box}>
        <Text style={styles.time}>{getFormatDate(now, 'hh:mm')}</Text>
      </View>
      <Text style={styles.date}>
        {getFormatDate(now, 'yyyy年MM月dd日')} {getWeekDay(now)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  clock: { alignItems: 'center', gap: 12 },
  box: {
    width: 160,
    height: 50,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#3BA0FF',
  },
  time: { fontSize: 40, lineHeight: 48, fontFamily: DINProBoldFont, color: whiteColor },
  date: { fontSize: 15, color: whiteColor },
});
