/*
 * Shows a project's logs by month around a single piece of state, the chosen day; the month, both
 * requests and the panel's contents follow from it. Picking a month or a cell of the grid changes
 * that day. The month's list gives the days their status, while the day's own record fills the
 * panel, which leads on to the writing screen and hands it a callback for refreshing.
 */
import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useToday } from '~/components/hooks/useToday';
import { SectionGap } from '~/components/layout/Dividers';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor, primaryColor } from '~/theme/colors';
import { getToday } from '~/utils/date';
import { LogDayPanel } from './LogDayPanel';
import { LogMonthBar } from './LogMonthBar';
import { LogMonthGrid } from './LogMonthGrid';
import { VacantLine } from './VacantLine';

/** Where a recorder keeps the logs of a project: what is missing in a month, and the log of the chosen day. */
export default function ConstructionLogCalendar({ route: { params } }: ScreenProps<'ConstructionLogCalendar'>) {
  const { diaryStore } = useStores();
  const project = useFormProject(params);
  const { projectId } = project;
  const [day, setDay] = useState(getToday);
  // Cutting 2026-12-27 to 2026-12 keeps the month from ever disagreeing with the day.
  const month = day.slice(0, 7);
  const isToday = day === useToday();

  const monthLoad = useLoaded(() => diaryStore.fetchDailyRecordCalendarList({ month, projectId }), [month, projectId]);
  const logLoad = useLoaded(
    () => diaryStore.fetchDailyRecordCalendarDetail({ date: day, projectId }),
    [day, projectId],
  );
  // Keyed by date for direct lookup by grid and panel; until data arrives the map is empty, and of
  // two entries with one date the later wins.
  const days = useMemo(
    () => Object.fromEntries((monthLoad.data?.dailyList ?? []).map((one) => [one.date, one])),
    [monthLoad.data],
  );
  // A saved log can alter both the day's status in the month and the log itself, so both are
  // fetched again.
  const callback = () => {
    monthLoad.reload();
    logLoad.reload();
  };

  return (
    <ScrollView style={styles.page}>
      <FocusStatusBar barStyle="light-content" backgroundColor={primaryColor} />
      <LogMonthBar month={month} pattern="YYYY年M月" onChange={(chosen) => setDay(`${chosen}-01`)} />
      <SectionGap />
      <VacantLine label="本月缺写： " load={monthLoad} />
      <LogMonthGrid day={day} days={days} onChoose={setDay} />
      <SectionGap />
      <LogDayPanel
        day={day}
        isToday={isToday}
        status={days[day]?.status}
        month={monthLoad}
        log={logLoad}
        onWrite={() => push('DiaryCreateOrEditOld', { ...project, date: day, isToday, isEdit: false, callback })}
        onChange={(id) => push('DiaryCreateOrEditOld', { ...project, date: day, isToday, isEdit: true, id, callback })}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: newBackgroundColor } });
