import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DetailDialog } from '~/components/dialogs/DetailDialog';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Divider } from '~/components/layout/Dividers';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { DiaryProblemList } from '~/screens/Diary/shared/DiaryProblemList';
import { EmptyHint } from '~/screens/Diary/shared/EmptyHint';
import { AttendanceLines, detailTitle } from '~/screens/Diary/shared/PersonnelDetailDialog';
import type { PlanActualRow } from '~/services/Diary/diary';
import type { DiaryContentItem, PlanActualChange } from '~/services/Diary/diarySummary';
import { useStores } from '~/stores/useStores';
import { fontSizes, spaces } from '~/theme/sizes';
import { DiaryContentBlock } from './DiaryContentBlock';
import { PlanActualBlock } from './PlanActualBlock';
import { SummaryPaper } from './SummaryPaper';
import { SummaryTitle } from './SummaryTitle';
import { useRowDetail } from './useRowDetail';

/** A day's summary with what it said before one of its diaries was changed, struck through. */
export default function DiaryModifyRecord({ route }: ScreenProps<'DiaryModifyRecord'>) {
  const { id } = route.params;
  const { diaryStore } = useStores();
  const { data: day, loading, isLoaded, reload } = useLoaded(() => diaryStore.fetchDiaryRecord({ id }), id);
  const [shown, show] = useRowDetail(day, (row: PlanActualRow) =>
    diaryStore.fetchDiaryPersonneModRecordlList({
      projectId: row.projectId ?? day?.projectId,
      name: row.name,
      date: row.date ?? day?.date,
      searchType: 1,
    }),
  );
  if (!isLoaded || !day || isEmptyRecord(day)) {
    return <LoadState loading={loading} onRefresh={reload} isGone={isLoaded} />;
  }

  const people = { title: '人员问题', kind: 'people', rowHeight: 73, onPressName: show } as const;
  const machines = { title: '机械问题', kind: 'machines', unit: '条', rowHeight: 73, onPressName: show } as const;
  return (
    <SummaryPaper summary={day}>
      <Contents items={day.constructionDiaryVOS} />
      {day.oldConstructionDiaryVOS && <Contents items={day.oldConstructionDiaryVOS} isOld />}
      <SummaryTitle isRuled text="现场问题" />
      <PlanActualBlock {...people} totals={day.workerProblem} />
      {day.oldWorkerProblem && <PlanActualBlock {...people} totals={day.oldWorkerProblem} isOld />}
      <PlanActualBlock {...machines} totals={day.machineryProblem} />
      {day.oldMachineryProblem && <PlanActualBlock {...machines} totals={day.oldMachineryProblem} isOld />}
      <DiaryProblemList value={day.otherProblem?.problemList} />
      <DetailDialog visible={Boolean(shown)} title={detailTitle(shown?.row.type)} onCancel={() => show(undefined)}>
        {shown && <Change change={shown.answer} unit={shown.row.type === 1 ? '人' : '台'} />}
      </DetailDialog>
    </SummaryPaper>
  );
}

const Contents = ({ items, isOld }: { items?: readonly DiaryContentItem[] | null; isOld?: boolean }): ReactNode => (
  <>
    <SummaryTitle isOld={isOld} text="施工内容" />
    {items?.length ? (
      items.map((item, index) => (
        <DiaryContentBlock
          key={index}
          item={item}
          time={item.gmtCreate ? `${item.gmtCreate} 提交` : ''}
          isOld={isOld}
        />
      ))
    ) : (
      <EmptyHint content="今日无施工内容数据" />
    )}
  </>
);

/** Where the people or machines of a row were, and where they were said to be before. */
const Change = ({ change: { after, before }, unit }: { change: PlanActualChange; unit: string }) => (
  <ScrollView style={styles.change}>
    {after && <AttendanceLines detail={after} total={after.count} unit={unit} />}
    {before && (
      <View style={styles.before}>
        <Divider />
        <Text style={styles.title}>修改前:</Text>
        <AttendanceLines detail={before} total={before.count} unit={unit} color="#12121299" />
      </View>
    )}
  </ScrollView>
);

const styles = StyleSheet.create({
  change: { flexGrow: 0, flexShrink: 1, marginBottom: 20 },
  before: { marginTop: spaces.m, gap: 15 },
  title: { paddingHorizontal: spaces.m, fontSize: fontSizes.body, fontWeight: 'bold' },
});
