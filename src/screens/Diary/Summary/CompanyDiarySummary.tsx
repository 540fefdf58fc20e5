import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import machine from '~/assets/empty/pic_default_machine.png';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { RefreshList } from '~/components/lists/RefreshList';
import { DateStrip } from '~/components/pickers/DateStrip';
import { EmptyView } from '~/components/states/EmptyView';
import { navigate } from '~/navigation/navigate';
import { renderDiaryDay } from '~/screens/Diary/shared/DiaryDayDot';
import type { CompanyDiaryProject, DiaryReporter } from '~/services/Diary/diarySummary';
import { useStores } from '~/stores/useStores';
import { backgroundColor, blackColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { getToday } from '~/utils/date';
import { ProjectDayCard } from './ProjectDayCard';
import { ReportersDialog, type ShownReporters } from './ReportersDialog';

/** The diaries of all projects, one day at a time. */
export default function CompanyDiarySummary() {
  const { diaryStore } = useStores();
  const [date, setDate] = useState(getToday);
  const load = useLoaded(() => diaryStore.fetchCompanyDiaryData({ date }), date);
  const [changes, setChanges] = useState(0);
  const [shown, setShown] = useState<ShownReporters>();

  const onRefresh = () => {
    setChanges((count) => count + 1);
    load.reload();
  };
  const openDiary = ({ projectId }: CompanyDiaryProject, { userId, userName }: DiaryReporter) => {
    if (!userId || !projectId) return;
    navigate('DiaryPersonalDetail', {
      projectId,
      recorderId: userId,
      date,
      userName: userName ?? undefined,
      onRefresh,
    });
  };
  const isMade = load.data?.isShow;
  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <DateStrip
        light
        value={date}
        onChange={setDate}
        cardHeight={400}
        api={(months) => diaryStore.fetchCompanyDiaryHeaderDatesData({ months })}
        renderItemStatus={renderDiaryDay}
        refreshData={changes}
      />
      <RefreshList
        load={load}
        data={isMade ? load.data?.records : []}
        contentContainerStyle={styles.list}
        ListEmptyComponent={
          <EmptyView
            source={machine}
            imgStyle={styles.empty}
            note={isMade ? ' ' : '汇总日志将于每日20:00自动生成\n请稍等'}
            nodeStyle={styles.note}
          />
        }
        renderRow={({ item }) => (
          <ProjectDayCard project={item} onShow={setShown} onReporter={(reporter) => openDiary(item, reporter)} />
        )}
      />
      <ReportersDialog shown={shown} onClose={() => setShown(undefined)} onReporter={openDiary} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor },
  list: { flexGrow: 1, padding: spaces.edge, gap: spaces.edge },
  empty: { width: 186, height: 186 },
  note: { marginHorizontal: spaces.edge, fontSize: 18, lineHeight: 32, color: blackColor },
});
