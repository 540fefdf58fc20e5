import { StyleSheet, View } from 'react-native';
import { grayTextColor, normalColor } from '~/theme/colors';
import { type DateValue, formatDate } from '~/utils/date';
import { Text } from '../text/Text';

/** Day and month above the year, for narrow columns. */
export function TwoLineDateCell({ date }: { date?: DateValue }) {
  const [day, year] = String(formatDate(date, 'DD-MM YYYY') || '').split(' ');
  return (
    <View>
      <Text style={styles.day}>{day}</Text>
      <Text style={styles.year}>{year}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  day: { fontSize: 14, color: normalColor },
  year: { marginTop: 8, fontSize: 12, color: grayTextColor },
});
