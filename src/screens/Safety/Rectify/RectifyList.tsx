import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FilterBar } from '~/components/filter/FilterBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { PagedListView } from '~/components/lists/PagedListView';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { RectificationForm, RectifyMonthSummary } from '~/services/Safety/rectify';
import { useStores } from '~/stores/useStores';
import { containerBackgroundColor, dangerColor, dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';
import { getMatchGroupItem, listFilters } from './listRules';
import { getDate, getStatusTextColor } from './shared/orderStatus';

/** All orders, month by month: of the current project, or of the whole company. */
export default observer(function RectifyList({ route }: ScreenProps<'RectifyList'>) {
  const { isCompany, onRefresh } = route.params;
  const { rectifyStore } = useStores();
  const { rectificationFormListStore: store } = rectifyStore;
  const current = useFormProject();
  const projectId = isCompany ? undefined : current.projectId;
  const [chosen, setChosen] = useState<object>({});
  const question = { projectId, ...chosen };
  const months = useLoaded(() => rectifyStore.fetchRectificationFormMonth(question), question);
  const fields = useMemo(() => listFilters(projectId), [projectId]);
  const reload = () => {
    onRefresh?.();
    quietly(store.refreshList(), months.reload());
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, so that the caller counts the same orders
  useEffect(() => void onRefresh?.(), []);

  return (
    <View style={styles.page}>
      <FilterBar fields={fields} onConfirm={setChosen} style={styles.filters} />
      <View style={[styles.row, styles.columns]}>
        {['检查人', '整改人', '发起时间', '整改状态'].map((title) => (
          <Text key={title} style={[styles.cell, styles.column]}>
            {title}
          </Text>
        ))}
      </View>
      <PagedListView
        store={store}
        params={question}
        onRefresh={months.reload}
        extraData={months.data}
        groupOf={({ month }) => (month ? String(month) : undefined)}
        renderGroupHeader={(_, row) => <MonthHeader summary={getMatchGroupItem(months.data, row)} />}
        renderRow={({ item }) => <OrderRow order={item} onRefresh={reload} />}
        ListFooterComponent={<View style={styles.end} />}
      />
    </View>
  );
});

const MonthHeader = ({ summary }: { summary?: RectifyMonthSummary }) =>
  summary ? (
    <View style={styles.month}>
      <Text style={styles.monthName}>{`${summary.month}月`}</Text>
      <Text style={styles.count}>{`共计${summary.totalCount ?? 0}张`}</Text>
      <Text style={[styles.count, styles.open]}>{`未整改${summary.unrectifiredCount ?? 0}张`}</Text>
    </View>
  ) : null;

const OrderRow = ({ order, onRefresh }: { order: RectificationForm; onRefresh: () => void }) => (
  <TouchableOpacity
    style={styles.row}
    onPress={() => navigate('RectifyDetails', { id: order.id, onRefresh })}
    accessibilityRole="button"
  >
    <Text style={styles.cell}>{order.proposerName || '-'}</Text>
    <Text style={styles.cell}>{order.rectifierName || '-'}</Text>
    <Text style={styles.cell}>{getDate(order.createTime)}</Text>
    <Text style={[styles.cell, { color: getStatusTextColor(order.status) }]}>{order.statusText || '-'}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: containerBackgroundColor },
  filters: { marginBottom: 1 },
  row: {
    minHeight: touchSize,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spaces.s,
    paddingVertical: spaces.s,
    backgroundColor: whiteColor,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  columns: { minHeight: 36 },
  cell: { flex: 1, paddingHorizontal: 2, fontSize: fontSizes.body, textAlign: 'center' },
  column: { fontSize: fontSizes.note, color: grayTextColor },
  month: { flexDirection: 'row', alignItems: 'center', gap: spaces.s, padding: spaces.edge },
  monthName: { flex: 1, fontSize: fontSizes.body, fontWeight: 'bold' },
  count: { fontSize: fontSizes.note, color: grayTextColor },
  open: { color: dangerColor },
  end: { height: 48 },
});
