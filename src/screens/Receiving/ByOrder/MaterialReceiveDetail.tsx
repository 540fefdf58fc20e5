import { useMemo } from 'react';
import { ActionBar } from '~/components/controls/ActionBar';
import { SchemaForm } from '~/components/form/SchemaForm';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { NativeShare } from '~/native/NativeShare';
import { closeScreen, push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { MaterialReceiptRecord } from '~/services/Receiving/receiving';
import { useStores } from '~/stores/useStores';
import { dangerColor } from '~/theme/colors';
import { confirm } from '~/utils/feedback';
import { formatNumber } from '~/utils/number';
import { isEmpty } from '~/utils/objects';
import { detailFields } from './receiptFields';
import { valuesOfReceipt } from './receiptForm';

/** One recorded delivery, from where it is shared, edited or deleted. */
export default function MaterialReceiveDetail({ route: { key, params } }: ScreenProps<'MaterialReceiveDetail'>) {
  const { receiptOrderId, onRefresh } = params;
  const { receivingMaterialStore: store, root } = useStores();
  const { data, loading, reload } = useLoaded(() => store.fetchReceiveDetail({ receiptOrderId }), receiptOrderId);
  const fields = useMemo(() => detailFields(receiptOrderId), [receiptOrderId]);

  const remove = async () => {
    await confirm('删除收料单?', undefined, { isDanger: true });
    await store.fetchReceiveDelete({ receiptOrderId });
    onRefresh?.();
    closeScreen(key);
  };
  useHeaderButton(data?.canDelete && '删除', remove, { color: dangerColor });
  const share = () =>
    data?.shareUrl && NativeShare.shareWeb(`来自${root.orgName ?? ''}的分享`, data.shareUrl, '收料单');
  const edit = () =>
    push('MaterialReceiveCreate', {
      receiptOrderId,
      onRefresh: () => {
        onRefresh?.();
        reload();
      },
    });

  return (
    <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
      {() => (
        <>
          <SchemaForm hasScroll noMargin formItems={fields} data={data && shownOf(data)} />
          <ActionBar
            actions={[{ text: '分享', onPress: share }, Boolean(data?.canEdit) && { text: '修改', onPress: edit }]}
          />
        </>
      )}
    </LoadState>
  );
}

const shownOf = (receipt: MaterialReceiptRecord) => ({
  ...valuesOfReceipt(receipt),
  amountText: isEmpty(receipt.deliverOrderAmount) ? undefined : `${formatNumber(receipt.deliverOrderAmount)}元`,
});
