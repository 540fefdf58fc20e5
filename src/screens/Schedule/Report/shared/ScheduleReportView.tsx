import Bell from 'lucide-react-native/icons/bell';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Row } from '~/components/layout/Row';
import { LoadState } from '~/components/states/LoadState';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import { NoProject, NoSchedule } from '~/screens/Schedule/shared/NoSchedule';
import { PLAN_UNREAD } from '~/stores/Schedule/ScheduleStore';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { ReportNoticeCard } from './ReportNoticeCard';
import { ReportOverviewCard } from './ReportOverviewCard';
import { ReportProgressCard } from './ReportProgressCard';

interface ScheduleReportViewProps {
  /** Without it the report is about the current project. */
  projectId?: string;
  projectName?: string;
  /** Stands as a tab in another screen. */
  isTab?: boolean;
}

/** How a project's plan is going. It loads anew whenever the person returns to it. */
export function ScheduleReportView({ isTab, ...named }: ScheduleReportViewProps) {
  const { scheduleStore } = useStores();
  const project = useFormProject(named);
  const { projectId } = project;
  const { data, isLoaded, loading, reload } = useLoaded(async () => {
    if (!projectId) return undefined;
    const [detail, reportData] = await Promise.all([
      scheduleStore.getDetail(projectId),
      scheduleStore.fetchScheduleReportData({ projectId }),
    ]);
    return { detail, reportData };
  }, projectId);
  useShownAgain(reload);

  if (!projectId) return <NoProject />;
  if (!isLoaded || !data) return <LoadState loading={loading} message={PLAN_UNREAD} onRefresh={reload} />;
  if (data.detail.hasSchedule !== 1) return <NoSchedule />;
  const { reportData } = data;
  const hasNotices = Boolean(reportData.overdueList?.length || reportData.abnormalStatusList?.length);
  return (
    <View style={styles.page}>
      {hasNotices && (
        <Row style={[styles.notice, isTab && styles.inTab]}>
          <Bell size={16} color="#FF7F3C" />
          <Text style={styles.noticeText}>存在较多超时情况，可能因负责人未及时提交</Text>
        </Row>
      )}
      {loading !== 1 && <RetryLine loading={loading} onRetry={reload} />}
      <ScrollView contentContainerStyle={styles.cards}>
        <ReportOverviewCard reportData={reportData} onShowDetail={() => push('ScheduleDetail', project)} />
        <ReportProgressCard reportData={reportData} />
        {hasNotices && (
          <ReportNoticeCard
            reportData={reportData}
            onShowDetail={(type) =>
              type === 1
                ? push('ScheduleDetail', { ...project, filterValue: '2' })
                : push('ScheduleOperationRecords', { ...project, showRevise: true })
            }
          />
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  notice: {
    minHeight: 40,
    alignItems: 'center',
    gap: spaces.xs,
    paddingHorizontal: spaces.edge,
    backgroundColor: whiteColor,
  },
  inTab: { marginTop: 10 },
  noticeText: { flex: 1, fontSize: fontSizes.note, color: '#FF7F3C' },
  cards: { padding: spaces.edge, paddingBottom: spaces.l, gap: spaces.edge },
});
