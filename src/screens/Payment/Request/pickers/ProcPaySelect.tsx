import { useLoaded } from '~/components/hooks/useLoaded';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { DocumentSelect } from './DocumentSelect';
import { purchaseColumns } from './documentColumns';

const rules = ['采购单只可关联使用一次。', '支持多选采购单。'];

export default function ProcPaySelect({ route }: ScreenProps<'ProcPaySelect'>) {
  const { supplierId, projectId, applyId } = route.params;
  const { paymentRequestStore } = useStores();
  const query = { supplierId, projectId, applyPaymentId: applyId };
  const documents = useLoaded(() => paymentRequestStore.fetchPayPurchaseList(query), query);
  return (
    <DocumentSelect
      route={route}
      documents={documents}
      columns={purchaseColumns}
      amountKey="totalPrice"
      rules={rules}
    />
  );
}
