import { ScrollView } from 'react-native';
import DetailRow from '~/components/form/fields/DetailRow';
import { useLoaded } from '~/components/hooks/useLoaded';
import { SectionCard } from '~/components/layout/SectionCard';
import { GoneView } from '~/components/states/GoneView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { NativeShare } from '~/native/NativeShare';
import { closeScreen, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { MaterialSpecColumn } from '~/screens/Approval/Views/shared/MaterialSpecTable';
import MaterialSpecTable from '~/screens/Approval/Views/shared/MaterialSpecTable';
import { useStores } from '~/stores/useStores';
import { formatDate } from '~/utils/date';
import { confirm, Toast } from '~/utils/feedback';
import { ON_ACCOUNT, settlementText } from './rules';
import BlockTextRow from './shared/BlockTextRow';
import { PurchaseAbortFooter } from './shared/PurchaseAbortFooter';

const QUESTION = '删除本条零星采购记录后，相关数据将清空，是否确认删除本条记录';

export default function PiecemealDetail({
  route: { key, params },
}: ScreenProps<'PiecemealDetail' | 'CashProcurementDetail'>) {
  const { piecemealStore } = useStores();
  const { id, projectId, projectName, onRefresh, type } = params;
  const {
    data: purchase,
    isLoaded,
    loading,
    reload,
  } = useLoaded(() => piecemealStore.fetchCashProcurementDetail({ id }), id);
  if (!isLoaded) return <LoadState loading={loading} onRefresh={reload} />;
  if (!purchase || isEmptyRecord(purchase)) return <GoneView />;

  const remove = async () => {
    await confirm(QUESTION, '温馨提示', { cancel: '我再想想', confirm: '确认删除', isDanger: true });
    await piecemealStore.fetchDeleteProcurement({ id });
    if (type === 'result') replaceScreen(key, 'PurchaseRecords', { projectId, projectName });
    else closeScreen(key);
    Toast.show('删除成功');
    onRefresh?.();
  };

  const isOpen = purchase.status === 1;
  const edit = {
    buttonText: '修改',
    bordered: true,
    onPress: () => replaceScreen(key, 'PiecemealCreate', { id, projectId, projectName, onRefresh }),
  };
  const share = {
    buttonText: '分享',
    onPress: () => NativeShare.share('采购单.jpg', `/bill.html?id=${encodeURIComponent(id)}&type=piecemeal`, ''),
  };

  return (
    <>
      <ScrollView>
        <SectionCard>
          <DetailRow label="供应商名称" value={purchase.supplierName} />
        </SectionCard>
        <SectionCard>
          <MaterialSpecTable isDetail label="材料明细" value={purchase.itemsList} columns={columns} />
        </SectionCard>
        <SectionCard>
          <DetailRow
            noBorder={false}
            isSpace={false}
            label="结算方式"
            value={settlementText(purchase.settlementMethod)}
          />
          {purchase.settlementMethod === ON_ACCOUNT && (
            <DetailRow
              noBorder={false}
              isSpace={false}
              label="进场时间"
              placeholder=""
              value={formatDate(purchase.approachDate) as string}
            />
          )}
          <BlockTextRow isDetail label="备注" value={purchase.remark} />
        </SectionCard>
      </ScrollView>
      <PurchaseAbortFooter
        isAbort={isOpen}
        abortText="取消采购"
        onAbort={remove}
        buttonList={isOpen ? [edit, share] : [share]}
      />
    </>
  );
}

const columns: MaterialSpecColumn[] = [
  { label: '品牌', dataIndex: 'brand' },
  { label: '采购数量', dataIndex: 'calledCount', type: 'numeric', width: 90 },
  { label: '材料照片', dataIndex: 'images', type: 'imagePicker' },
];
