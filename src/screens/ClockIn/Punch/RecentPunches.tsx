/*
 * Draws a card whose header opens the page of all records, with up to three punches below it. They
 * are shown in the order given and not sorted here: the first is labelled as the last punch, so
 * the caller has to pass the newest first. Field work adds a tag to a row, and the status decides
 * the colour of its time.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { RecentPunch } from '~/services/ClockIn/attendance';
import { brightBlueColor, dangerColor, noteColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

/** The last three punches, which lead to all others. */
export const RecentPunches = ({ punches }: { punches: readonly RecentPunch[] }) => (
  <View style={styles.card}>
    <TouchableOpacity style={styles.head} onPress={() => navigate('AttendanceRecords')} accessibilityRole="button">
      <Text style={styles.title}>考勤记录</Text>
      <ChevronRight size={20} color={brightBlueColor} />
    </TouchableOpacity>
    {punches.slice(0, 3).map(({ id, weekText, isFieldWork, attendanceTime, status }, i) => (
      <Row key={id} style={styles.row}>
        <Text style={styles.label}>{i === 0 ? '上次打卡时间' : weekText || '-'}</Text>
        {isFieldWork === 1 && <Text style={styles.tag}>外勤</Text>}
        <Text
          style={[
            styles.time,
            isFieldWork === 1 && styles.beside,
            Boolean(attendanceTime) && status !== 1 && styles.odd,
          ]}
        >
          {attendanceTime || '-'}
        </Text>
      </Row>
    ))}
  </View>
);

/**
 * beside and odd override the alignment and the colour of time, so they have to follow it in the
 * row's style list. A time with a status other than 1, even a missing one, gets the danger colour;
 * a dash keeps the note colour.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    marginHorizontal: spaces.edge,
    paddingHorizontal: spaces.m,
    paddingBottom: spaces.s,
    borderRadius: 8,
    backgroundColor: whiteColor,
  },
  head: { minHeight: touchSize + 4, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 20, fontWeight: 'bold', color: brightBlueColor },
  row: { minHeight: 36, alignItems: 'center', gap: spaces.s },
  label: { fontSize: fontSizes.body },
  tag: {
    paddingHorizontal: 6,
    borderRadius: 3,
    fontSize: fontSizes.small,
    lineHeight: 18,
    color: whiteColor,
    backgroundColor: primaryColor,
  },
  time: { flex: 1, textAlign: 'right', fontSize: fontSizes.body, fontWeight: 'bold', color: noteColor },
  beside: { textAlign: 'left' },
  odd: { color: dangerColor },
});
