import { StyleSheet, View } from 'react-native';
import type { DiaryDayMark } from '~/services/Diary/diary';

/** Under a day with diaries: red while one is missing. */
export const DiaryDayDot = ({ status }: Pick<DiaryDayMark, 'status'>) =>
  typeof status === 'number' && status >= 0 ? <View style={[styles.dot, status === 0 && styles.missing]} /> : null;

/** For `DateStrip` and `MonthCalendarPopup`. */
export const renderDiaryDay = ({ status }: DiaryDayMark) => <DiaryDayDot status={status} />;

const styles = StyleSheet.create({
  dot: { width: 5, height: 5, borderRadius: 2.5, backgroundColor: '#33C669' },
  missing: { backgroundColor: '#FF1515' },
});
