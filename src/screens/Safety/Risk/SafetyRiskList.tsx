import { StyleSheet, View } from 'react-native';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { RefreshList } from '~/components/lists/RefreshList';
import { NoContentView } from '~/components/states/NoContentView';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { OpenRectification, OverdueCheck } from '~/services/Safety/safety';
import { useStores } from '~/stores/useStores';
import { grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { OverdueCheckRow, RectificationRow } from './riskRows';

type Risk =
  | { section: '待整改'; count: number; key: string; record: OpenRectification }
  | { section: '检查超时'; count: number; key: string; record: OverdueCheck };

/** What is open or late in a project's safety checks. */
export default function SafetyRiskList({ route }: ScreenProps<'SafetyRiskList'>) {
  const { safetyStore } = useStores();
  const { projectId } = useFormProject(route.params);
  const risk = useLoaded(() => safetyStore.fetchSafetyRiskList({ projectId }), projectId);
  const { rectifyRiskNum, rectifyTimeoutNum, checkTimeoutNum, recordVOS, checkItemVOS } = risk.data ?? {};
  const open = recordVOS ?? [];
  const late = checkItemVOS ?? [];
  const rows: Risk[] = [
    ...open.map((record) => ({ section: '待整改' as const, count: open.length, key: `r${record.id}`, record })),
    ...late.map((record) => ({ section: '检查超时' as const, count: late.length, key: `c${record.id}`, record })),
  ];

  return (
    <RefreshList
      load={risk}
      data={rows}
      rowKey="key"
      contentContainerStyle={styles.list}
      ListEmptyComponent={<NoContentView textTips="暂无数据" />}
      renderHeader={
        <>
          <Text style={styles.heading}>安全风险</Text>
          <View style={styles.counts}>
            <RiskCountCell title="待整改" content={rectifyRiskNum} contentColor="#EF8839" />
            <RiskCountCell title="整改超时" content={rectifyTimeoutNum} contentColor="#FF1515" />
            <RiskCountCell title="检查超时" content={checkTimeoutNum} contentColor="#FF1515" />
          </View>
        </>
      }
      groupOf={({ section }) => section}
      renderGroupHeader={(section, { count }) => (
        <View style={styles.section}>
          <Text style={styles.sectionTitle}>{section}</Text>
          <Text style={styles.count}>{`共${count}条`}</Text>
        </View>
      )}
      renderRow={({ item }) =>
        item.section === '待整改' ? (
          <RectificationRow record={item.record} onPress={() => navigate('SafetyRiskDetail', { id: item.record.id })} />
        ) : (
          <OverdueCheckRow
            record={item.record}
            onPress={() => navigate('SafetyRiskCheckDetail', { id: item.record.id })}
          />
        )
      }
    />
  );
}

interface RiskCountCellProps {
  title: string;
  content?: number | null;
  contentColor: string;
}

const RiskCountCell = ({ title, content, contentColor }: RiskCountCellProps) => (
  <View style={styles.cell}>
    <Text style={styles.cellTitle}>{title}</Text>
    <Text style={[styles.figure, { color: contentColor }]}>{content ?? 0}</Text>
  </View>
);

const styles = StyleSheet.create({
  list: { padding: spaces.edge },
  heading: { marginBottom: spaces.s, fontSize: fontSizes.title, fontWeight: 'bold' },
  counts: { flexDirection: 'row', paddingVertical: spaces.m, borderRadius: 8, backgroundColor: whiteColor },
  cell: { flex: 1, alignItems: 'center', gap: spaces.xs },
  cellTitle: { fontSize: 15, color: grayTextColor },
  figure: { fontSize: 19, fontWeight: 'bold' },
  section: { flexDirection: 'row', alignItems: 'center', paddingTop: spaces.m, paddingBottom: spaces.s },
  sectionTitle: { flex: 1, fontSize: fontSizes.title, fontWeight: 'bold' },
  count: { fontSize: fontSizes.note, color: grayTextColor },
});
