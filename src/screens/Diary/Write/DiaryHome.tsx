import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useStable } from '~/components/hooks/useStable';
import { DateStrip } from '~/components/pickers/DateStrip';
import { LoadState } from '~/components/states/LoadState';
import { navigate, push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { renderDiaryDay } from '~/screens/Diary/shared/DiaryDayDot';
import { useStores } from '~/stores/useStores';
import { backgroundColor } from '~/theme/colors';
import { getToday } from '~/utils/date';
import { DayDiaries } from './DayDiaries';
import { SubmittedLine } from './SubmittedLine';

/** A project's diaries, one day at a time: who has written, who hasn't, and what there is to write. */
export default function DiaryHome({ route }: ScreenProps<'DiaryHome'>) {
  const { diaryStore } = useStores();
  const { projectId, projectName } = useFormProject(route.params);
  const [date, setDate] = useState(getToday);
  const day = useLoaded(() => diaryStore.fetchProjectDiaryData({ projectId, date }), { projectId, date });
  const [writes, setWrites] = useState(0);

  // A diary can be moved to another day, and be changed after that.
  const refresh = useStable((written: string = date) => {
    setWrites((count) => count + 1);
    setDate(written);
    if (written === date) day.reload();
  });
  return (
    <View style={styles.page}>
      <DateStrip
        light
        value={date}
        onChange={setDate}
        cardHeight={400}
        api={(months) => diaryStore.fetchHeaderDatesData({ projectId, months })}
        renderItemStatus={renderDiaryDay}
        refreshData={writes}
      />
      {day.isLoaded && <SubmittedLine day={day.data} />}
      {day.isLoaded ? (
        <DayDiaries
          day={day}
          onWrite={() => push('DiaryCreateOrEdit', { date, projectId, projectName, onRefresh: refresh })}
          onRead={({ id, recorderName }) =>
            navigate('DiaryPersonalDetail', { id, userName: recorderName ?? undefined, projectId, onRefresh: refresh })
          }
        />
      ) : (
        <LoadState loading={day.loading} onRefresh={day.reload} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor } });
