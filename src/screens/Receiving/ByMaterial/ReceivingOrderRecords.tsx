import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Row } from '~/components/layout/Row';
import { TabView } from '~/components/layout/TabView';
import { GroupHeader } from '~/components/lists/GroupHeader';
import { PagedListView } from '~/components/lists/PagedListView';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { type ReceivingOrderRecord, ReceivingOrderStatus } from '~/services/Receiving/receiving';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { isVoided, statusOf } from './status';

const ENTERED_AFTERWARDS = 1;
const DAY = 86_400_000;
const tabs = { 全部: null, 已提交: ReceivingOrderStatus.COMMITTED, 已作废: ReceivingOrderStatus.DISCARD };

/** A project's receiving orders, by status and day. */
export default function ReceivingOrderRecords({ route: { params } }: ScreenProps<'MaterialReceipt'>) {
  const pages = Object.entries(tabs).map(([heading, status]) => ({
    heading,
    content: (isActive: boolean) => (
      <ReceivingOrderRecordTab status={status} projectId={params.projectId} isActive={isActive} />
    ),
  }));
  return <TabView key={params.projectId} pages={pages} />;
}

interface TabProps {
  status: number | null;
  projectId?: string;
  isActive: boolean;
}

const ReceivingOrderRecordTab = observer(function ReceivingOrderRecordTab({ status, projectId, isActive }: TabProps) {
  const { receivingMaterialStore: store } = useStores();
  const [orders] = useState(() => store.getMaterialPageStore(projectId));
  const refreshAll = () => store.refreshType(store.currentType + 1);
  return (
    <PagedListView
      store={orders}
      params={{ status, type: store.currentType }}
      frozen={!isActive}
      emptyTitle="没有收料单"
      groupOf={({ signTime }) => signTime}
      renderGroupHeader={(day) => <RecordDayHeader day={day} />}
      renderRow={({ item }) => <ReceivingOrderRecordRow order={item} onRefresh={refreshAll} />}
    />
  );
});

function RecordDayHeader({ day }: { day: string }) {
  const daysAgo = [0, 1].findIndex((days) => day === formatDate(Date.now() - days * DAY));
  return <GroupHeader title={['今天', '昨天'][daysAgo] ?? day} />;
}

function ReceivingOrderRecordRow({ order, onRefresh }: { order: ReceivingOrderRecord; onRefresh: () => void }) {
  const { text, color } = statusOf(order);
  const faded = isVoided(order) && { color };
  const open = () =>
    navigate('MaterialReceiptDetail', { id: order.id as string, onRefresh, isShowInvalid: !isVoided(order) });
  return (
    <TouchableOpacity style={styles.row} onPress={open} accessibilityRole="button">
      <Row style={styles.line}>
        <Text style={[styles.supplier, faded]} numberOfLines={1}>
          {order.supplierName || '-'}
        </Text>
        <Text style={{ color }}>{text}</Text>
        {order.source === ENTERED_AFTERWARDS && <Text style={[styles.badge, { backgroundColor: color }]}>补</Text>}
      </Row>
      <Row style={styles.line}>
        <Text style={[styles.note, styles.fill, faded]} numberOfLines={1}>
          {`${order.itemTypeNumber ?? '-'}种材料（${order.signer ?? '-'}）`}
        </Text>
        <Text style={[styles.note, faded]}>{`收料时间: ${order.signTime ?? '-'}`}</Text>
      </Row>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: spaces.s,
    padding: spaces.edge,
    backgroundColor: whiteColor,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: dividerColor,
  },
  line: { alignItems: 'center', gap: spaces.s },
  fill: { flex: 1 },
  supplier: { flex: 1, fontSize: fontSizes.body, fontWeight: 'bold' },
  note: { fontSize: fontSizes.note, color: grayTextColor },
  badge: {
    width: 18,
    lineHeight: 18,
    borderRadius: 9,
    overflow: 'hidden',
    textAlign: 'center',
    fontSize: 11,
    color: whiteColor,
  },
});
