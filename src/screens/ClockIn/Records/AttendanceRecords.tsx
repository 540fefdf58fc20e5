import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderButtons } from '~/components/headers/HeaderButtons';
import { NavigationBar } from '~/components/headers/NavigationBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { RefreshList } from '~/components/lists/RefreshList';
import { navigate, onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { MonthBar, thisMonth } from '~/screens/ClockIn/shared/MonthBar';
import { useAttendanceChange } from '~/screens/ClockIn/shared/useAttendanceChange';
import { useStores } from '~/stores/useStores';
import { brightBlueColor, newBackgroundColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { AttendanceRecordRow } from './AttendanceRecordRow';

/** The person's punches of a month, day by day. */
export default function AttendanceRecords({ navigation }: ScreenProps<'AttendanceRecords'>) {
  const { attendanceStore } = useStores();
  const [month, setMonth] = useState(thisMonth);
  const days = useLoaded(() => attendanceStore.fetchAttendanceRecords({ month }), month);
  useAttendanceChange(days.reload);

  return (
    <View style={styles.page}>
      <NavigationBar
        style={styles.clear}
        statusBar={{ barStyle: 'dark-content', backgroundColor: whiteColor }}
        leftButton={HeaderButtons.getBlackLeftBackButton(() => onBack(navigation))}
        rightButton={HeaderButtons.getRightButton('打卡月历', () => navigate('AttendanceCalendar'), brightBlueColor)}
      />
      <MonthBar title="考勤记录" month={month} onChange={setMonth} />
      <RefreshList
        load={days}
        data={days.data}
        keyExtractor={(day, i) => day.attendanceDateText ?? String(i)}
        renderRow={({ item, index }) => <AttendanceRecordRow day={item} index={index} count={days.data?.length ?? 0} />}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  clear: { backgroundColor: 'transparent' },
  content: { flexGrow: 1, paddingVertical: spaces.s },
});
