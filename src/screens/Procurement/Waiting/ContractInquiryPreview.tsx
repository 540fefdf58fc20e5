import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { TwoButtonBar } from '~/components/controls/TwoButtonBar';
import { useHere } from '~/components/hooks/useHere';
import { useRunning } from '~/components/hooks/useRunning';
import { EmptyView } from '~/components/states/EmptyView';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { hostModule } from '~/native/host';
import { MaterialNameCell } from '~/screens/Material/shared/MaterialNameCell';
import type { MaterialRow } from '~/services/Material/material';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { Page } from './parts';
import { PurchaseCountCell } from './shared/PurchaseCountCell';
import { useShareLines } from './useShareLines';

/** The lines that are ticked in the waiting list, as suppliers get them. */
export default observer(function ContractInquiryPreview() {
  const { selectedList, waitProcurementStore } = useStores().procurementWaitStore;
  const sheet = useRef<View>(null);
  const share = useShareLines(selectedList);
  const [, run] = useRunning();
  const here = useHere();
  if (!selectedList.length) return <EmptyView code="content" title="请先在待采购材料中选择材料" />;

  const save = async () => {
    const picture = await here(captureRef(sheet, { format: 'jpg', quality: 0.9, result: 'base64' }).catch(() => ''));
    if (picture) hostModule('ReactShareModule')?.navigateToSaveBaseString?.(picture);
    else Toast.show('图片没有生成，请重试');
  };
  const columns: TableColumn<MaterialRow>[] = [
    {
      title: `材料名称(${waitProcurementStore.total}种)`,
      flex: 1,
      render: (_, row) => <MaterialNameCell data={row} />,
    },
    {
      title: '待采购量',
      width: 92,
      align: 'center',
      render: (_, row) => <PurchaseCountCell count={row.applyCount} record={row} />,
    },
    { title: '进场时间', width: 116, align: 'center', render: (_, row) => <ArrivalRangeTag data={row} /> },
  ];

  return (
    <Page>
      <ScrollView>
        <View ref={sheet} collapsable={false} style={styles.sheet}>
          <Text bold style={styles.title}>{`已选择 ${selectedList.length} 种材料`}</Text>
          <DataTable scrollX={false} columns={columns} dataSource={selectedList} />
        </View>
      </ScrollView>
      <TwoButtonBar leftText="存入相册" rightText="发给供应商" onLeft={() => run(save)} onRight={() => run(share)} />
    </Page>
  );
});

function ArrivalRangeTag({ data }: { data: MaterialRow }) {
  const { arrivalStartDate: start, arrivalEndDate: end, overdueText } = data as Record<string, string | undefined>;
  return (
    <View style={styles.range}>
      <Text style={styles.day}>{start ?? '-'}</Text>
      {end && end !== start ? <Text style={styles.day}>至{end}</Text> : null}
      {overdueText ? (
        <Text bold style={[styles.badge, overdueText === '已超期' ? styles.overdue : styles.due]}>
          {overdueText}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: whiteColor },
  title: { padding: spaces.edge },
  range: { alignSelf: 'stretch', gap: 2 },
  day: { fontSize: fontSizes.note, textAlign: 'center' },
  badge: { fontSize: fontSizes.small, textAlign: 'center' },
  overdue: { color: 'rgba(255, 21, 21, 1)', backgroundColor: 'rgba(255, 21, 21, 0.2)' },
  due: { color: 'rgba(239, 136, 57, 1)', backgroundColor: 'rgba(239, 136, 57, 0.2)' },
});
