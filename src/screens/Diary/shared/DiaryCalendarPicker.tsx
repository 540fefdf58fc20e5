import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { type DayFlags, MonthCalendarPopup } from '~/components/pickers/MonthCalendarPopup';
import { useDayStatuses } from '~/components/pickers/useDayStatuses';
import { Text } from '~/components/text/Text';
import type { DiaryDayMark } from '~/services/Diary/diary';
import type { RegisterDayRecord } from '~/services/Machinery/machinery';
import { useStores } from '~/stores/useStores';
import { dangerColor, noteColor, whiteColor } from '~/theme/colors';
import { renderDiaryDay } from './DiaryDayDot';

interface DiaryCalendarPickerProps {
  visible: boolean;
  /** The chosen day, 2024-05-10. */
  current?: string;
  projectId?: string;
  /** Whose days are marked: 1 the project's diaries, 2 the summaries of all projects, 3 the project's machinery. */
  calendarType?: 1 | 2 | 3;
  cardHeight?: number;
  onConfirm: (day: string) => void;
  onCancel: () => void;
}

type DayRecord = DiaryDayMark & RegisterDayRecord;

/** Chooses a day among those that have diaries and those that lack them. */
export const DiaryCalendarPicker = (props: DiaryCalendarPickerProps) => (
  // Another project has other days.
  <DiaryCalendar key={props.projectId} {...props} />
);

function DiaryCalendar({ projectId, calendarType = 1, ...calendar }: DiaryCalendarPickerProps) {
  const { diaryStore, machineTeamStore } = useStores();
  const { visible, current } = calendar;
  const { statuses, loadAround, reload } = useDayStatuses<DayRecord>(
    (months) => {
      if (calendarType === 3) return machineTeamStore.fetchCalendarData({ projectId, months });
      if (calendarType === 2) return diaryStore.fetchCompanyDiaryHeaderDatesData({ months });
      return diaryStore.fetchHeaderDatesData({ projectId, months });
    },
    calendarType === 3 ? 'jobDate' : 'date',
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: each time it opens
  useEffect(() => {
    if (!visible || !current) return;
    reload([current.slice(0, 7)]);
    loadAround([current]);
  }, [visible]);
  return (
    <MonthCalendarPopup
      {...calendar}
      dateStatuses={statuses}
      renderItemStatus={calendarType === 3 ? renderMachineDay : renderDiaryDay}
      onChangeMonth={(months) => loadAround(months.map(({ dateString }) => dateString))}
    />
  );
}

const renderMachineDay = ({ quantity, statusText }: RegisterDayRecord, { isSelected }: DayFlags) => (
  <>
    <Text style={[styles.count, isSelected && styles.selected]}>{quantity ?? 0}单</Text>
    {statusText ? <Text style={[styles.status, isSelected && styles.selected]}>{statusText}</Text> : null}
  </>
);

const styles = StyleSheet.create({
  count: { fontSize: 10, color: noteColor },
  status: { fontSize: 10, color: dangerColor },
  selected: { color: whiteColor },
});
