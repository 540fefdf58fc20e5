import dayjs from 'dayjs';
import ChevronDownIcon from 'lucide-react-native/icons/chevron-down';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { SectionGap } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { DataTable } from '~/components/table/DataTable';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { LoadedPart } from '~/screens/DataCenter/shared/LoadedPart';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, primaryColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { isMissing } from '~/utils/amounts';
import { getToday } from '~/utils/date';
import { BoardHeading, BoardPage } from './BoardPage';
import { columnsDynamic, columnsWaitWork } from './boardColumns';
import { type DateRange, DateRangeSheet } from './DateRangeSheet';
import { openDynamic } from './dynamics';
import { useBoard } from './useBoard';

const lastDays = (): DateRange => ({
  startDate: dayjs().subtract(3, 'day').format('YYYY-MM-DD'),
  endDate: getToday(),
});

const waitWorkColumns = columnsWaitWork();

/** One project: how long it will take, what happened lately, what waits for somebody, and its money. */
export default function ProjectDetails({ route }: ScreenProps<'ProjectDetails'>) {
  const { projectId, title = '项目看板', isHidden } = route.params;
  const { companyBoardStore } = useStores();
  const [range, setRange] = useState(lastDays);
  const [isChoosing, setChoosing] = useState(false);
  const dynamics = useLoaded(() => companyBoardStore.fetchProjectDynamic({ projectId, ...range }), {
    projectId,
    ...range,
  });
  const works = useLoaded(() => companyBoardStore.fetchProjectWaitWork({ projectId }), projectId);
  // An approval may have been decided meanwhile.
  useShownAgain(works.reload);
  const board = useBoard({ projectId, isHidden, title, profitLabel: '项目利润' });
  const choose = (chosen: DateRange) => {
    setRange(chosen);
    setChoosing(false);
  };

  return (
    <BoardPage hasProfitInFullScreen board={board}>
      <Row style={styles.days}>
        <Days count={dynamics.data?.openDays} label="已施工(天)" />
        <View style={styles.between} />
        <Days count={dynamics.data?.remainDays} label="剩余工期(天)" />
      </Row>
      <SectionGap />

      <BoardHeading title="项目动态">
        <TouchableOpacity style={styles.pillArea} onPress={() => setChoosing(true)} accessibilityRole="button">
          <Row style={styles.pill}>
            <Text style={styles.range}>
              {range.startDate || '最早'}至{range.endDate || '今天'}
            </Text>
            <ChevronDownIcon size={14} color={primaryColor} />
          </Row>
        </TouchableOpacity>
      </BoardHeading>
      <LoadedPart load={dynamics}>
        <DataTable
          rowKey={rowKey}
          columns={columnsDynamic}
          dataSource={dynamics.data?.detail?.slice(0, 10)}
          onRow={(row) => ({ onPress: () => openDynamic(row, projectId) })}
        />
        {!dynamics.data?.detail?.length && <Text style={styles.nothing}>抱歉！您近期暂无任何项目动态</Text>}
      </LoadedPart>
      <SectionGap />

      <BoardHeading title="待处理工作：" count={works.data?.count} onMore={() => push('WaitDealWork', { projectId })} />
      <LoadedPart load={works}>
        <DataTable
          rowKey={rowKey}
          columns={waitWorkColumns}
          dataSource={works.data?.data?.slice(0, 8)}
          onRow={({ processId }) => (processId ? { onPress: () => push('ApprovalDetail', { processId }) } : null)}
        />
        {!works.data?.data?.length && <Text style={styles.nothing}>抱歉！您近期暂无任何待处理工作</Text>}
      </LoadedPart>
      <SectionGap />

      <DateRangeSheet
        visible={isChoosing}
        value={range}
        onClose={() => setChoosing(false)}
        onReset={() => choose(lastDays())}
        onConfirm={choose}
      />
    </BoardPage>
  );
}

const rowKey = (_: unknown, index: number) => index;

const Days = ({ count, label }: { count?: number | string | null; label: string }) => (
  <View style={styles.figure}>
    <Text style={styles.count}>{isMissing(count) ? '--' : count}</Text>
    <Text style={styles.label}>{label}</Text>
  </View>
);

const styles = StyleSheet.create({
  days: { alignItems: 'center', paddingVertical: 16 },
  between: { width: 1, height: 36, backgroundColor: dividerColor },
  figure: { flex: 1, alignItems: 'center', gap: 4 },
  count: { fontSize: 24, fontWeight: 'bold' },
  label: { fontSize: 13, color: grayTextColor },
  pillArea: { minHeight: touchSize, justifyContent: 'center', paddingHorizontal: 12 },
  pill: {
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 14,
    backgroundColor: '#EAF1FE',
  },
  range: { fontSize: 13, color: primaryColor },
  nothing: { paddingVertical: 24, textAlign: 'center', color: grayTextColor },
});
