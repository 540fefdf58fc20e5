import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { FormRow } from '~/components/form/FormRow';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { SectionGap } from '~/components/layout/Dividers';
import { PagedListView } from '~/components/lists/PagedListView';
import { GoneView } from '~/components/states/GoneView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { closeScreen, navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { MaterialRow } from '~/services/Material/material';
import { useStores } from '~/stores/useStores';
import { spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { quietly } from '~/utils/quietly';
import { dayOf, NameAndDay, Page } from './parts';
import { AbortReasonModal } from './shared/AbortReasonModal';
import { PurchaseCountCell } from './shared/PurchaseCountCell';

const columns: TableColumn<MaterialRow>[] = [
  { title: '进场时间', dataIndex: 'arrivalDate', flex: 1, render: dayOf },
  {
    title: '待采购量',
    flex: 1,
    align: 'center',
    render: (_, row) => <PurchaseCountCell count={row.applyCount} record={row} isInquired={row.isInquired} />,
  },
  { title: '记录人/时间', flex: 1, render: (_, row) => <NameAndDay name={row.applyUserName} date={row.gmtCreate} /> },
];

/** How much of one material waits, who applied for it, and the way to give it up. */
export default function ProcurementWaitDetail({ route }: ScreenProps<'ProcurementWaitDetail'>) {
  const { id, projectId, onRefresh } = route.params;
  const { procurementWaitStore: waiting } = useStores();
  const query = { supplierMaterial: id, projectId };
  const { data, isLoaded, loading, reload } = useLoaded(() => waiting.fetchWaitDetailInfo(query), query);
  const [isAsking, setAsking] = useState(false);
  const confirmed = useRef<{ id: string; remark?: string }>(undefined);
  const [, run] = useRunning();

  if (!isLoaded) return <LoadState loading={loading} onRefresh={reload} />;
  if (isEmptyRecord(data)) return <GoneView />;
  const { materialName, specification, unitName, purchaseCount, waitPurchaseCount, appliedCount } = data ?? {};

  const refresh = () => {
    reload();
    quietly(waiting.appliedListStore.refreshList());
    onRefresh?.();
  };
  const abort = (remark?: string) =>
    run(async () => {
      confirmed.current = { id, remark };
      setAsking(false);
      const material = { materialName, specification, unitName, purchaseCount, quantity: appliedCount };
      if (!(await waiting.fetchAddAbort({ ...query, ...material, remark }))) return Toast.show('终止失败，请稍后再试');
      if (onRefresh) {
        waiting.clearSelected(projectId);
        onRefresh();
        quietly(waiting.abortStore.initList({ projectId }));
      }
      Toast.show('终止成功');
      closeScreen(route.key);
    });

  return (
    <Page>
      <FormRow
        label="材料名称"
        noBorder={false}
        value={`${materialName ?? '-'}${specification ? `(${specification})` : ''}`}
      />
      <FormRow
        label="已采购"
        noBorder={false}
        hasArrow
        value={`${purchaseCount || 0} ${unitName ?? ''}`}
        onPress={() =>
          navigate('ProcurementedDetail', { id: data?.supplierMaterial ?? id, projectId, onRefresh: refresh })
        }
      />
      <FormRow label="待采购" isSpace value={`${waitPurchaseCount || 0} ${unitName ?? ''}`} valueStyle={styles.bold} />
      <SectionGap />
      <Text bold style={styles.title}>
        待采购明细
      </Text>
      <Page>
        <PagedListView store={waiting.appliedListStore} params={query} columns={columns} scrollX={false} />
      </Page>
      <FooterButton
        text="终止采购"
        onPress={() => (confirmed.current?.id === id ? abort(confirmed.current.remark) : setAsking(true))}
      />
      <AbortReasonModal visible={isAsking} onSure={abort} onClose={() => setAsking(false)} />
    </Page>
  );
}

const styles = StyleSheet.create({ bold: { fontWeight: 'bold' }, title: { padding: spaces.edge } });
