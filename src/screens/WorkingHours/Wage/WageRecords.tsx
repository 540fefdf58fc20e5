import { useRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useTagRefresh } from '~/components/hooks/tagRefresh';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { type PagedListHandle, PagedListView } from '~/components/lists/PagedListView';
import { LoadState } from '~/components/states/LoadState';
import { FormatNumber } from '~/components/text/FormatNumber';
import { FormatStatus } from '~/components/text/FormatStatus';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { WageApplyRecord } from '~/services/WorkingHours/wage';
import { useStores } from '~/stores/useStores';
import { grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { DINProBoldFont, fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';

interface WageRecordsProps {
  /** Empty for all. */
  approvalState: string | number;
  isHidden: boolean;
}

/** The project's applications for wages, under the sum of what has been approved. */
export function WageRecords({ approvalState, isHidden }: WageRecordsProps) {
  const { wage } = useStores();
  const list = useRef<PagedListHandle>(null);
  const { data, isLoaded, loading, reload } = useLoaded(() => wage.getApplyTotal());
  const refresh = async () => {
    await reload();
    await list.current?.handleRefresh();
  };
  useTagRefresh('WageApplyTotalTag', refresh, isHidden);
  if (!isLoaded) return <LoadState loading={loading} onRefresh={reload} />;

  return (
    <View style={styles.page}>
      <Row style={styles.totals}>
        <Total value={data?.approvalSuccessTotal} label="累计通过总工资(元)" />
        <Total value={data?.approvalSuccessBase} label="累计通过基本工资(元)" />
        <Total value={data?.approvalSuccessMerit} label="累计确认绩效奖金(元)" />
      </Row>
      <PagedListView
        ref={list}
        store={wage.applyRecordStore}
        params={{ approvalState }}
        frozen={isHidden}
        emptyCode="content"
        emptyTitle="暂无工资数据"
        renderRow={({ item }) => <RecordCard record={item} onChanged={refresh} />}
      />
    </View>
  );
}

const Total = ({ value, label }: { value?: number | string | null; label: string }) => (
  <View style={styles.total}>
    <FormatNumber value={value} noneText="0" style={styles.figure} />
    <Text style={[styles.caption, styles.label]}>{label}</Text>
  </View>
);

const RecordCard = ({ record, onChanged }: { record: WageApplyRecord; onChanged: () => unknown }) => {
  const { id, processId, paymentType } = record;
  const open = () =>
    processId
      ? navigate('ApprovalDetail', { processId, type: 3, title: '工资审批详情', onDetailChanged: onChanged })
      : navigate('WageLaborDetail', { id, type: paymentType ?? undefined });
  return (
    <TouchableOpacity style={styles.card} onPress={open} accessibilityRole="button">
      <Row style={styles.head}>
        <Text style={styles.name}>{record.applyName || '-'}</Text>
        <FormatStatus isBadge types="approvalStates" type={record.approvalState}>
          {record.approvalStateText}
        </FormatStatus>
      </Row>
      <Text style={styles.caption}>{String(formatDate(record.applyTime, 'YYYY-MM-DD HH:mm:ss') ?? '')}</Text>
      <FormatNumber value={record.applyTotal} noneText="-" style={styles.amount} />
      <Text style={styles.caption}>申请金额（元）</Text>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  totals: { paddingVertical: spaces.edge, backgroundColor: whiteColor },
  total: { flex: 1, alignItems: 'center' },
  figure: { fontFamily: DINProBoldFont, fontSize: 17, lineHeight: 24 },
  // Leaves "(元)" a line of its own on any phone.
  label: { maxWidth: 100, textAlign: 'center' },
  caption: { fontSize: fontSizes.small, color: grayTextColor },
  card: { margin: spaces.edge, marginBottom: 0, padding: spaces.m, borderRadius: 8, backgroundColor: whiteColor },
  head: { alignItems: 'center', justifyContent: 'space-between' },
  name: { flex: 1, marginRight: spaces.s, fontSize: 16, fontWeight: 'bold' },
  amount: { marginTop: spaces.s, fontFamily: DINProBoldFont, fontSize: 24, lineHeight: 32, color: primaryColor },
});
