/*
 * Loads the plan of the current project together with the person's right to manage it, and shows
 * one of several outcomes. A manager whose project has a plan is sent on to ScheduleManage in
 * place of this screen, and a manager without one gets the offer to create it. Without the right
 * NoSchedule is shown, even where a plan exists. Creation starts at CreatNodeList, which gets the
 * key of this route so that the stored plan can take its place.
 */
import Monitor from 'lucide-react-native/icons/monitor';
import Smartphone from 'lucide-react-native/icons/smartphone';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Row } from '~/components/layout/Row';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { navigate, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { NoProject, NoSchedule } from '~/screens/Schedule/shared/NoSchedule';
import { getHasPermission, isGranted } from '~/services/Organization/permission';
import { PLAN_UNREAD } from '~/stores/Schedule/ScheduleStore';
import { useStores } from '~/stores/useStores';
import { backgroundColor, grayTextColor, primaryColor, warningColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { consoleHost, copyConsoleHost } from '~/utils/consoleAddress';
import { Toast } from '~/utils/feedback';

/** Leads to the plan of the current project, or offers to make one. */
export default function ScheduleEntry({ route }: ScreenProps<'ScheduleEntry'>) {
  const { scheduleStore } = useStores();
  const project = useFormProject();
  const { projectId } = project;
  const { data, isLoaded, loading, reload } = useLoaded(async () => {
    if (!projectId) return undefined;
    // Both requests run side by side, and if either one fails the whole load fails, so a plan is
    // never judged without the right that goes with it.
    const [detail, right] = await Promise.all([
      scheduleStore.getDetail(projectId),
      getHasPermission({ code: 'progress_manage', projectId }),
    ]);
    return { detail, isManager: isGranted(right) };
  }, projectId);
  useShownAgain(reload);

  // False until the data has come, so nothing is replaced on a guess.
  const isPlanned = Boolean(data?.isManager && data.detail.hasSchedule === 1);
  // Replacing the screen is a side effect and has to wait until rendering is over.
  useEffect(() => {
    if (isPlanned) replaceScreen(route.key, 'ScheduleManage', project);
  }, [isPlanned, route.key, project]);

  // Stands below the hooks, because React needs them to run in the same order at each render.
  if (!projectId) return <NoProject />;
  // A planned project stays in the loading state until the replacement happens; otherwise the
  // creation offer would flash up for a manager who already has a plan.
  if (!isLoaded || isPlanned)
    return <LoadState loading={isPlanned ? 1 : loading} message={PLAN_UNREAD} onRefresh={reload} />;
  if (!data?.isManager) return <NoSchedule />;
  // From here on the person is a manager and the project has no plan.
  const create = () =>
    navigate('CreatNodeList', { ...project, projectPeriod: data.detail.projectPeriod, entryKey: route.key });
  return <CreationOffer onCreate={create} />;
}

const copyAddress = async () =>
  Toast.show((await copyConsoleHost()) ? `已将${consoleHost}复制到剪切板` : '复制失败，请手动输入网址');

const CreationOffer = ({ onCreate }: { onCreate: () => void }) => (
  <ScrollView style={styles.page}>
    <Text style={styles.lead}>通过进度管理，可直观查看项目事项进展、延期等情况，及时发现问题进行纠偏。</Text>
    <View style={styles.band} />
    <Row style={styles.way}>
      <Monitor size={52} strokeWidth={1.2} color={primaryColor} />
      <Text style={styles.heading}>电脑快速导入进度计划表</Text>
    </Row>
    <Text style={styles.hint} onPress={copyAddress} accessibilityRole="button">
      通过电脑版Vorrim可快速导入计划进度表，方便快捷请访问{' '}
      <Text style={[styles.hintText, styles.address]}>{`https://${consoleHost}`}</Text> 进行创建
    </Text>
    <View style={styles.line} />
    <Row style={styles.way}>
      <Smartphone size={52} strokeWidth={1.2} color={primaryColor} />
      <Text style={styles.heading}>通过手机创建项目计划</Text>
    </Row>
    <Button large rounded block style={styles.start} textStyle={styles.startText} onPress={onCreate}>
      开始
    </Button>
  </ScrollView>
);

/**
 * Used twice: `hint` adds the margin for the outer text, while the nested address takes the bare
 * style.
 */
const hintText = { fontSize: 15, lineHeight: 22, color: grayTextColor };

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  lead: { margin: spaces.m, fontSize: 15, lineHeight: 22, color: warningColor },
  band: { height: 10, backgroundColor },
  way: { alignItems: 'center', gap: spaces.m, padding: spaces.m },
  heading: { flexShrink: 1, fontSize: 20, fontWeight: 'bold', color: '#262B44' },
  hint: { ...hintText, marginHorizontal: spaces.m },
  hintText,
  address: { color: primaryColor },
  line: { height: 1, marginTop: 27, backgroundColor },
  start: { height: 50, marginHorizontal: spaces.m, marginTop: spaces.m, marginBottom: 32 },
  startText: { fontSize: 18 },
});
