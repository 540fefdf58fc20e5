import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { PopoverMenu } from '~/components/dialogs/PopoverMenu';
import { SortCaret } from '~/components/filter/SortCaret';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { Row } from '~/components/layout/Row';
import { DateRangeSheet } from '~/components/pickers/DateRangeSheet';
import { LoadState } from '~/components/states/LoadState';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { dayText, isReversed } from '~/screens/Schedule/shared/days';
import { NoProject, NoSchedule } from '~/screens/Schedule/shared/NoSchedule';
import { PeriodChangeRecordSheet } from '~/screens/Schedule/shared/PeriodChangeRecordSheet';
import { hasSameActualDates } from '~/screens/Schedule/shared/planRows';
import { useAsked } from '~/screens/Schedule/shared/useAsked';
import { useLateQuestion } from '~/screens/Schedule/shared/useLateQuestion';
import { usePlanProject } from '~/screens/Schedule/shared/usePlanProject';
import type { ProjectSchedule, ScheduleMatter } from '~/services/Schedule/schedule';
import { PLAN_UNREAD } from '~/stores/Schedule/ScheduleStore';
import { useStores } from '~/stores/useStores';
import { dangerColor, grayColor, normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { Cancelled, Toast } from '~/utils/feedback';
import { ChartGuide } from './ChartGuide';
import { ChartPlace } from './ChartPlace';
import { ScheduleChart } from './ScheduleChart';
import { scheduleFilterOptions } from './scheduleFilter';
import type { Scale } from './TimeAxis';

const scheduleScaleOptions: readonly { label: string; value: Scale }[] = [
  { label: '旬', value: 2 },
  { label: '日', value: 1 },
];

/** A project's plan as a chart, in which the people responsible enter when a matter really began and ended. */
export default function ScheduleDetail({ route, navigation }: ScreenProps<'ScheduleDetail'>) {
  const { scheduleStore } = useStores();
  const { projectId, projectName } = usePlanProject(route.params, navigation);
  const { data, isLoaded, loading, reload } = useLoaded(async () => {
    if (!projectId) return undefined;
    const [detail, place] = await Promise.all([scheduleStore.getDetail(projectId), ChartPlace.recall(projectId)]);
    return { detail, place };
  }, projectId);

  useHeaderButton('操作记录', () => push('ScheduleOperationRecords', { projectId, projectName }), {
    color: whiteColor,
  });

  if (!projectId) return <NoProject />;
  if (!isLoaded || !data) return <LoadState loading={loading} message={PLAN_UNREAD} onRefresh={reload} />;
  if (data.detail.hasSchedule !== 1) return <NoSchedule />;
  return (
    <View style={styles.page}>
      {loading !== 1 && <RetryLine loading={loading} onRetry={reload} />}
      <PlanChart
        projectId={projectId}
        detail={data.detail}
        firstPlace={data.place}
        firstFilter={route.params.filterValue}
        onReload={reload}
      />
    </View>
  );
}

interface PlanChartProps {
  projectId: string;
  detail: ProjectSchedule;
  firstPlace: ChartPlace;
  firstFilter?: string;
  onReload: () => void;
}

function PlanChart({ projectId, detail, firstPlace, firstFilter = '', onReload }: PlanChartProps) {
  const root = useStores();
  const { scheduleStore } = root;
  const [place] = useState(firstPlace);
  const [filterValue, setFilterValue] = useState(firstFilter);
  const [scale, changeScale] = useCoveredChange(place.scale);
  const [showsChanges, setShowsChanges] = useState(false);
  const dates = useAsked<string>();
  const [, run] = useRunning();
  const lateQuestion = useLateQuestion();
  const matter = (detail.scheduleNodeList ?? [])
    .flatMap(({ mattersBOS }) => mattersBOS ?? [])
    .find(({ id }) => id === dates.asked?.subject);

  const submit = async (shown: ScheduleMatter, start: string, finish: string) => {
    const id = shown.id as string;
    const fault = faultOfActualDates(start, finish);
    if (fault) {
      dates.refuse(id);
      Toast.show(fault, { position: 'top' });
      return;
    }
    const ask = lateQuestion();
    try {
      const theirs = await scheduleStore.findMatter(projectId, id);
      if (theirs && !hasSameActualDates(theirs, shown)) {
        onReload();
        await ask(`${entered(theirs)}，确定以您填写的为准吗？`);
      }
      await scheduleStore.submitMatters({ id, projectId, actualStartDate: start, actualFinishDate: finish });
      onReload();
    } catch (error) {
      // The dates chosen are still there at the next tap on the matter, unless the person prefers the others.
      if (!(error instanceof Cancelled)) dates.refuse(id);
      throw error;
    }
  };

  return (
    <>
      <PeriodLine detail={detail} onShowChanges={() => setShowsChanges(true)} />
      <Row style={styles.actions}>
        <Row style={styles.scales}>
          {scheduleScaleOptions.map(({ label, value }) => (
            <Button
              key={value}
              rounded
              transparent={value !== scale}
              style={styles.scale}
              textStyle={value !== scale && styles.otherScale}
              onPress={() => {
                if (value === scale) return;
                changeScale(value);
                ChartPlace.keepScale(value);
              }}
            >
              {label}
            </Button>
          ))}
        </Row>
        <PopoverMenu actions={scheduleFilterOptions} onSelect={(value) => setFilterValue(value ?? '')}>
          <Row style={styles.filter}>
            <Text style={styles.filterText}>
              {scheduleFilterOptions.find(({ value }) => value === filterValue)?.label ?? '查看全部'}
            </Text>
            <SortCaret unSelectStyle={styles.caret} />
          </Row>
        </PopoverMenu>
      </Row>
      <ScheduleChart
        key={`chart${scale}`}
        nodes={detail.scheduleNodeList}
        delayList={detail.delayList}
        filterValue={filterValue}
        scale={scale}
        place={place}
        onMatter={({ id }) => id && dates.open(id)}
      />
      {matter && (
        <DateRangeSheet
          key={`dates${dates.asked?.turn}`}
          visible={dates.asked?.isOpen}
          type="day"
          hasOwnCheck
          title={matter.name ?? ''}
          allowClear
          isEmpty
          defaultEndPlaceholder="完成后填写"
          startDate={dayText(matter.actualStartDate) || dayText(Date.now())}
          endDate={dayText(matter.actualFinishDate)}
          action={
            <Button
              transparent
              onPress={() => {
                dates.close();
                push('ScheduleOperationRecords', { projectId, mattersId: matter.id ?? undefined });
              }}
            >
              操作记录
            </Button>
          }
          onSubmit={(start, finish) => void run(() => submit(matter, start, finish))}
          onClose={dates.close}
        />
      )}
      <PeriodChangeRecordSheet
        visible={showsChanges}
        store={scheduleStore.projectScheduleDelayListStore}
        projectId={projectId}
        cancelCallBack={() => setShowsChanges(false)}
      />
      <ChartGuide />
    </>
  );
}

/** Tells what somebody else has entered meanwhile. */
const entered = ({ name, actualStartDate, actualFinishDate }: ScheduleMatter) =>
  `他人刚把「${name ?? '-'}」的实际时间改为：开始 ${dayText(actualStartDate) || '未填'}，完成 ${dayText(actualFinishDate) || '未填'}`;

/** What keeps actual dates from being sent. Either may be cleared, but nothing ends without having begun. */
export function faultOfActualDates(startDate: string, finishDate: string) {
  if (finishDate && !startDate) return '请先填写实际开始时间';
  return isReversed({ startDate, finishDate }) ? '完成时间需大于开始时间' : undefined;
}

/** State whose change takes long to draw: the module is covered until that is done, or the screen has been left. */
function useCoveredChange<Value>(first: Value) {
  const { loading } = useStores();
  const [value, setValue] = useState(first);
  const uncover = useRef(() => {});
  useEffect(() => () => uncover.current(), []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: it was drawn for this value
  useEffect(() => {
    const frame = requestAnimationFrame(() => uncover.current());
    return () => cancelAnimationFrame(frame);
  }, [value]);

  const change = (next: Value) => {
    uncover.current();
    loading.setFullLoading(
      new Promise<void>((resolve) => {
        uncover.current = resolve;
      }),
    );
    // A turn later, so that the cover is seen first.
    setTimeout(() => setValue(next));
  };
  return [value, change] as const;
}

function PeriodLine({ detail, onShowChanges }: { detail: ProjectSchedule; onShowChanges: () => void }) {
  const { projectPeriod, schedulePeriod, defermentDay } = detail;
  const isOver = Number(schedulePeriod) > Number(projectPeriod ?? Number.POSITIVE_INFINITY);
  return (
    <Row style={styles.periods}>
      <Text style={styles.period}>{`合同工期：${projectPeriod ?? '-'}天`}</Text>
      <View style={styles.divider} />
      <Text style={styles.period}>
        计划工期：<Text style={[styles.period, isOver && styles.danger]}>{`${schedulePeriod ?? '-'}天`}</Text>
      </Text>
      {defermentDay ? (
        <TouchableOpacity
          style={styles.extension}
          onPress={onShowChanges}
          accessibilityRole="button"
          accessibilityLabel="工期变更记录"
        >
          <Text style={[styles.period, styles.danger]}>{`+${defermentDay}天`}</Text>
          <CircleAlert size={16} color={dangerColor} />
        </TouchableOpacity>
      ) : null}
    </Row>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  periods: {
    minHeight: touchSize,
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    paddingTop: spaces.xs,
    paddingHorizontal: spaces.edge,
  },
  period: { fontSize: fontSizes.body },
  divider: { width: 1, height: 14, marginHorizontal: spaces.s, backgroundColor: '#121212' },
  danger: { color: dangerColor },
  extension: { minHeight: touchSize, flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: spaces.xs },
  actions: { alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: spaces.edge, paddingBottom: 4 },
  scales: { gap: spaces.xs },
  scale: { minHeight: 36, paddingHorizontal: spaces.m },
  otherScale: { color: normalColor },
  filterText: { fontSize: fontSizes.note },
  caret: { color: grayColor },
  filter: { minHeight: touchSize, alignItems: 'center', gap: spaces.xs, paddingHorizontal: spaces.s },
});
