import { useEffect } from 'react';
import { MonthCalendarPopup } from '~/components/pickers/MonthCalendarPopup';
import { useDayStatuses } from '~/components/pickers/useDayStatuses';
import { useStores } from '~/stores/useStores';
import { renderDiaryDay } from './DiaryDayDot';

interface DiaryCalendarPickerProps {
  visible: boolean;
  /** The chosen day, 2024-05-10. */
  current?: string;
  projectId?: string;
  /** Whose days are marked: 1 the project's diaries, 2 the summaries of all projects. */
  calendarType?: 1 | 2;
  cardHeight?: number;
  onConfirm: (day: string) => void;
  onCancel: () => void;
}

/** Chooses a day among those that have diaries and those that lack them. */
export const DiaryCalendarPicker = (props: DiaryCalendarPickerProps) => (
  // Another project has other days.
  <DiaryCalendar key={props.projectId} {...props} />
);

function DiaryCalendar({ projectId, calendarType = 1, ...calendar }: DiaryCalendarPickerProps) {
  const { diaryStore } = useStores();
  const { visible, current } = calendar;
  const { statuses, loadAround, reload } = useDayStatuses(
    (months) =>
      calendarType === 1
        ? diaryStore.fetchHeaderDatesData({ projectId, months })
        : diaryStore.fetchCompanyDiaryHeaderDatesData({ months }),
    'date',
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
      renderItemStatus={renderDiaryDay}
      onChangeMonth={(months) => loadAround(months.map(({ dateString }) => dateString))}
    />
  );
}
