import dayjs from 'dayjs';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { type FormProject, useFormProject } from '~/components/hooks/useFormProject';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useRunning } from '~/components/hooks/useRunning';
import { PagedListView } from '~/components/lists/PagedListView';
import { DateRangeSheet } from '~/components/pickers/DateRangeSheet';
import { Text } from '~/components/text/Text';
import { chooseProject } from '~/native/projectDialog';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { getToday } from '~/utils/date';
import { Toast } from '~/utils/feedback';
import { DailyReport } from './DailyReport';

const dotted = (day: string) => day.replaceAll('-', '.');

type Props = ScreenProps<'ProjectDailyList'>;

/** What happened in a project's business, day by day. */
export default function ProjectDailyList({ route: { params }, navigation }: Props) {
  const project = useFormProject(params);
  // A link can lead on to another project.
  return <DailyReports key={project.projectId} opened={project} navigation={navigation} />;
}

function DailyReports({ opened, navigation }: Pick<Props, 'navigation'> & { opened: FormProject }) {
  const { dailyNewSpaperStore } = useStores();
  const [project, setProject] = useState(opened);
  /** The days that were last chosen; another project's list begins without them. */
  const [range, setRange] = useState({ start: '', end: '', isOn: false });
  const [isOpen, setOpen] = useState(false);
  const [, run] = useRunning();

  const title = range.isOn ? `${dotted(range.start)}-${dotted(range.end)}` : '更多项目日报';
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  useHeaderButton('选择查看日期', () => setOpen(true), { icon: CalendarDays, color: whiteColor });

  const switchProject = async () => {
    const chosen = await chooseProject(project.projectId);
    if (!chosen) return;
    setProject({ projectId: chosen.projectId, projectName: chosen.fullName || chosen.projectName });
    setRange((last) => ({ ...last, isOn: false }));
  };

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="light-content" backgroundColor={primaryColor} />
      <TouchableOpacity style={styles.project} onPress={() => run(switchProject)} accessibilityRole="button">
        <Text style={styles.name} numberOfLines={2}>
          {project.projectName || '选择项目'}
        </Text>
        <View style={styles.triangle} />
      </TouchableOpacity>
      <PagedListView
        store={dailyNewSpaperStore.dailyListStore}
        params={{
          projectId: project.projectId,
          ...(range.isOn ? { startDate: range.start, endDate: range.end } : null),
        }}
        emptyTitle="暂无日报数据"
        renderRow={({ item }) => <DailyReport report={item} />}
        ListFooterComponent={<View style={styles.end} />}
      />
      <DateRangeSheet
        key={range.start}
        visible={isOpen}
        title="选择查看日期"
        type="day"
        hasOwnCheck
        isClean
        startDateText="开始时间"
        endDateText="截止时间"
        startDate={range.start || dayjs().subtract(1, 'day').format('YYYY-MM-DD')}
        endDate={range.end || getToday()}
        onSubmit={(start, end) => {
          if (end < start) Toast.show('完成时间需大于开始时间', { position: Toast.positions.TOP });
          else setRange({ start, end, isOn: Boolean(start) });
        }}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  project: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.s,
    minHeight: touchSize,
    paddingVertical: spaces.s,
    paddingHorizontal: spaces.edge,
    backgroundColor: whiteColor,
  },
  name: { flexShrink: 1, fontSize: fontSizes.title, fontWeight: 'bold', textAlign: 'center' },
  triangle: {
    borderTopWidth: 5,
    borderBottomWidth: 5,
    borderLeftWidth: 7,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
    borderLeftColor: normalColor,
  },
  end: { height: 100 },
});
