import { useLoaded } from '~/components/hooks/useLoaded';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { DocumentSelect } from './DocumentSelect';
import { invoiceColumns } from './documentColumns';

const rules = ['发票仅可关联一次（已关联过的发票不再显示）。', '支持多选发票。'];

export default function InvoicePaySelect({ route }: ScreenProps<'InvoicePaySelect'>) {
  const { projectId, applyId } = route.params;
  const { paymentRequestStore } = useStores();
  const query = { projectId, applyId };
  const documents = useLoaded(() => paymentRequestStore.fetchPayInvoiceList(query), query);
  return (
    <DocumentSelect route={route} documents={documents} columns={invoiceColumns} amountKey="taxAmount" rules={rules} />
  );
}
