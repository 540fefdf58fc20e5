import { FlatList, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { HeaderWithCancelTitle } from '~/components/dialogs/HeaderWithCancelTitle';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Chevron } from '~/components/layout/Chevron';
import { Row } from '~/components/layout/Row';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { failureOf } from '~/framework/loading';
import { isIOS } from '~/native/platform';
import { navigate } from '~/navigation/navigate';
import type { Lessor, StatisticDetailItem } from '~/services/Machinery/leaseStatistics';
import type { LeasesStore } from '~/stores/Machinery/LeasesStore';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, newBackgroundColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { Total } from './parts';

interface SheetType {
  heading: string;
  /** What the total is of. */
  subject: 'materialName' | 'supplierName';
  date: [title: string, field: 'date' | 'jobDate'];
  figure: [title: string, field: 'count' | 'workingHours' | 'totalPrice'];
  name: 'name' | 'content';
  load: (store: LeasesStore, query: object) => Promise<readonly StatisticDetailItem[] | null>;
  open: (id: string) => void;
}

const scaffold = (nature: number, heading: string, dateTitle: string, figureTitle: string): SheetType => ({
  heading,
  subject: 'materialName',
  date: [dateTitle, 'date'],
  figure: [figureTitle, 'count'],
  name: 'name',
  load: (store, query) => store.fetchLeaseStatisticDetailList({ ...query, nature }),
  open: (id) => navigate('OtherLeasesDetail', { id, noEditButton: true }),
});

const sheetTypes = {
  machine: {
    heading: '统计明细',
    subject: 'materialName',
    date: ['使用日期', 'jobDate'],
    figure: ['数量', 'workingHours'],
    name: 'name',
    load: (store, query) => store.fetchMechanicalStatisticDetailList(query),
    open: (id) => navigate('MachineDetail', { id }),
  },
  leaseIn: scaffold(1, '租货明细', '进场日期', '租货数量'),
  leaseOut: scaffold(2, '退租明细', '退租日期', '退租数量'),
  leaseRepair: scaffold(3, '维修/丢失明细', '登记日期', '数量'),
  other: {
    heading: '统计明细',
    subject: 'supplierName',
    date: ['登记日期', 'jobDate'],
    figure: ['费用金额(元)', 'totalPrice'],
    name: 'content',
    load: (store, query) => store.fetchOtherStatisticDetailList(query),
    open: (id) => navigate('OtherFeesDetail', { id, noEditButton: true }),
  },
} satisfies Record<string, SheetType>;

export interface OpenedTotal {
  type: keyof typeof sheetTypes;
  /** The row that was tapped; it is the query. */
  params: Lessor & { materialName?: string | null; type?: unknown };
}

/** The sheets or documents behind a total. It is there as long as it is drawn, so each opening asks anew. */
export function StatisticsDetailSheet({ type, params, onClose }: OpenedTotal & { onClose: () => void }) {
  const { heading, subject, date, figure, name, load, open }: SheetType = sheetTypes[type];
  const { supplierId, supplierName, materialName } = params;
  const { leasesStore } = useStores();
  const { height } = useWindowDimensions();
  const { data, loading, reload } = useLoaded(
    async () => (supplierId ? load(leasesStore, { ...params, isApp: 1 }) : null),
    [type, params],
  );

  return (
    <SheetPopWindow
      isVisible
      notSetOnDismiss
      dismissCallBack={onClose}
      appendViewStyles={[styles.sheet, { maxHeight: height - (isIOS() ? 380 : 280) }]}
    >
      <HeaderWithCancelTitle title={heading} dismissCallBack={onClose} />
      {params[subject] ? <Text numberOfLines={2} style={styles.subject}>{`（${params[subject]}）`}</Text> : null}
      <Row style={styles.band}>
        <Text style={styles.note}>{date[0]}</Text>
        <Text style={styles.note}>{figure[0]}</Text>
      </Row>
      <FlatList
        style={styles.list}
        data={data}
        keyExtractor={(_, index) => String(index)}
        ListEmptyComponent={
          failureOf(loading) ? (
            <RetryLine loading={loading} onRetry={reload} />
          ) : (
            <Text style={[styles.note, styles.empty]}>{loading ? '加载中…' : '暂无明细'}</Text>
          )
        }
        renderItem={({ item }) => (
          <StatisticsDetailRow
            name={item[name] || `${materialName ?? ''}台班登记单`}
            date={item[date[1]]}
            num={item[figure[1]]}
            unit={item.periodTypeUnit}
            onPress={() => open(item.id)}
          />
        )}
      />
      {type === 'leaseRepair' && supplierId ? (
        <Button
          primary
          bordered
          large
          block
          style={styles.button}
          onPress={() => navigate('RepairClassStatisticList', { supplierId, supplierName })}
        >
          出租商维修内容分类统计
        </Button>
      ) : null}
    </SheetPopWindow>
  );
}

interface StatisticsDetailRowProps {
  name: string;
  date?: string | null;
  num?: number | string | null;
  unit?: string | null;
  onPress: () => void;
}

const StatisticsDetailRow = ({ name, date, num, unit, onPress }: StatisticsDetailRowProps) => (
  <TouchableOpacity style={styles.row} onPress={onPress} accessibilityRole="button">
    <View style={styles.names}>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      <Text style={styles.note}>{String(formatDate(date) || '-')}</Text>
    </View>
    <Total>{num ?? '-'}</Total>
    {unit ? <Text style={styles.note}>{unit}</Text> : null}
    <Chevron />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  subject: {
    paddingHorizontal: spaces.m,
    paddingBottom: spaces.s,
    fontSize: fontSizes.note,
    color: grayTextColor,
    textAlign: 'center',
  },
  band: {
    justifyContent: 'space-between',
    paddingHorizontal: spaces.m,
    paddingVertical: spaces.s,
    backgroundColor: newBackgroundColor,
  },
  note: { fontSize: fontSizes.note, color: grayTextColor },
  list: { flexGrow: 0, minHeight: 130 },
  empty: { paddingTop: 56, textAlign: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.xs,
    marginHorizontal: spaces.m,
    paddingVertical: spaces.edge,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  names: { flex: 1, gap: spaces.xs },
  name: { fontSize: fontSizes.body },
  button: { margin: spaces.m },
});
