import { ScrollView, StyleSheet, View } from 'react-native';
import { HeaderButtons } from '~/components/headers/HeaderButtons';
import { NavigationBar } from '~/components/headers/NavigationBar';
import { useHere } from '~/components/hooks/useHere';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { pickerType } from '~/components/pickers/picker';
import { RetryLine } from '~/components/states/RetryLine';
import { onBack, push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { MonthBar } from '~/screens/ClockIn/shared/MonthBar';
import { useAttendanceChange } from '~/screens/ClockIn/shared/useAttendanceChange';
import type { PunchRecord } from '~/services/ClockIn/attendance';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { refuse } from '~/utils/feedback';
import { DayDetail } from './DayDetail';
import { MonthMarks } from './MonthMarks';
import { useMonthOfDays } from './useMonthOfDays';

/** The person's month, and the punches of a day of it. A missed one can be asked for here. */
export default function AttendanceCalendar({ navigation, route }: ScreenProps<'AttendanceCalendar'>) {
  const { attendanceStore, loading } = useStores();
  const { day, select, step, marks, ...month } = useMonthOfDays(route.params.attendanceDateText);
  const detail = useLoaded(
    () => attendanceStore.fetchAttendanceDetail({ attendanceDate: day.replaceAll('-', '') }),
    day,
  );
  const reload = () => {
    month.reload();
    detail.reload();
  };
  useAttendanceChange(reload);
  const [, run] = useRunning();
  const here = useHere();

  const applyFor = ({ shouldPunchClock }: PunchRecord) =>
    run(async () => {
      const asking = attendanceStore.fetchAttendanceApprovalList();
      loading.setFullLoading(asking);
      const flows = await here(asking);
      if (!flows.length) refuse('公司还没有设置补卡的审批流程，请联系管理员');
      const flow = await pickerType({ pickerData: flows });
      if (!flow) return;
      const onSubmitted = () => {
        attendanceStore.changes += 1;
      };
      push('ApprovalApply', { flowId: flow.value, dateText: `${day} ${shouldPunchClock ?? ''}`.trim(), onSubmitted });
    });

  return (
    <View style={styles.page}>
      <NavigationBar
        style={styles.clear}
        statusBar={{ barStyle: 'dark-content', backgroundColor: whiteColor }}
        leftButton={HeaderButtons.getBlackLeftBackButton(() => onBack(navigation))}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <MonthBar title="打卡月历" month={day.slice(0, 7)} onChange={(next) => select(`${next}-01`)} />
        <MonthMarks day={day} marks={marks} onSelect={select} onSwipe={step} />
        {/* Details that may be out of date would offer to apply for the same punch twice. */}
        {detail.loading === 0 ? (
          <>
            <RetryLine loading={month.loading} onRetry={month.reload} />
            <DayDetail date={day} day={detail.data ?? {}} onRepair={applyFor} />
          </>
        ) : (
          <RetryLine loading={detail.loading} onRetry={reload} />
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  clear: { backgroundColor: 'transparent' },
  content: { gap: spaces.s, paddingBottom: spaces.l },
});
