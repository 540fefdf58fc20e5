import { useLayoutEffect } from 'react';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { NativeShare } from '~/native/NativeShare';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { DiaryProblemList } from '~/screens/Diary/shared/DiaryProblemList';
import { PersonnelDetailDialog } from '~/screens/Diary/shared/PersonnelDetailDialog';
import type { PlanActualRow } from '~/services/Diary/diary';
import type { DiaryDaySummary } from '~/services/Diary/diarySummary';
import { useStores } from '~/stores/useStores';
import { Toast } from '~/utils/feedback';
import { DiaryContentBlock } from './DiaryContentBlock';
import { PlanActualBlock } from './PlanActualBlock';
import { SummaryMenu } from './SummaryMenu';
import { SummaryPaper } from './SummaryPaper';
import { SummaryTitle } from './SummaryTitle';
import { useRowDetail } from './useRowDetail';

/** What all recorders of a project wrote of one day. */
export default function DiaryDetail({ route: { params }, navigation }: ScreenProps<'DiaryDetail'>) {
  const { diaryStore } = useStores();
  const { id, date } = params;
  const { projectId } = useFormProject(params);
  const query = date && projectId ? { projectId, date } : { id };
  const { data, loading, isLoaded, reload } = useLoaded(() => diaryStore.fetchDiaryCollectDetail(query), query);
  const summary = data ?? undefined;
  useLayoutEffect(
    () => navigation.setOptions({ headerRight: () => (summary ? <SummaryMenu actions={actionsOf(summary)} /> : null) }),
    [navigation, summary],
  );
  const [shown, show] = useRowDetail(summary, (row: PlanActualRow) =>
    diaryStore.fetchDiaryPersonnelList({
      projectId: row.projectId ?? summary?.projectId,
      searchType: 1,
      type: row.type,
      name: row.name,
      date: row.date ?? summary?.date,
    }),
  );
  if (!isLoaded || !summary || isEmptyRecord(summary)) {
    return <LoadState loading={loading} onRefresh={reload} isGone={isLoaded} />;
  }

  return (
    <SummaryPaper summary={summary}>
      <SummaryTitle text="施工内容" />
      {summary.constructionDiaryVOS?.map((item, index) => (
        <DiaryContentBlock key={index} item={item} time={item.gmtCreate ? `提交于${item.gmtCreate}` : ''} />
      ))}
      <SummaryTitle isRuled text="现场问题" />
      <PlanActualBlock title="现场人员" kind="people" totals={summary.workerProblem} onPressName={show} />
      <PlanActualBlock title="现场机械" kind="machines" totals={summary.machineryProblem} onPressName={show} />
      <DiaryProblemList value={summary.otherProblem?.problemList} />
      <PersonnelDetailDialog
        item={shown && { detail: shown.answer, type: shown.row.type, unit: shown.row.type === 1 ? '人' : '台' }}
        onClose={() => show(undefined)}
      />
    </SummaryPaper>
  );
}

const actionsOf = ({ id, projectId, projectName, date }: DiaryDaySummary) => ({
  share: () => {
    if (!projectId || !date) return Toast.show('这份日志缺少项目或日期，无法分享');
    NativeShare.share(
      `${projectName ?? ''}${date}施工日志.pdf`,
      `/diary.html?projectId=${projectId}&date=${date}`,
      '',
      0,
    );
  },
  modifyRecord: () => {
    if (id) navigate('DiaryModifyRecord', { id });
  },
});
