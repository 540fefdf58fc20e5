import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useStores } from '~/stores/useStores';
import type { InvoiceManageRouteParams } from './routes';

/** The invoices of one counterparty that wait (`bindContract` 0) or are handled. `refresh` also tells the list below. */
export function useCounterpartyInvoices(
  { counterParty, onRefresh }: InvoiceManageRouteParams['InvoiceConnectionList'],
  bindContract: 0 | 1,
) {
  const { invoiceStore } = useStores();
  const { projectId } = useFormProject();
  const load = useLoaded(
    () => invoiceStore.fetchInvoiceConnectionList({ counterParty, bindContract, projectId }),
    counterParty,
  );
  const refresh = () => {
    onRefresh?.();
    return load.reload();
  };
  return { projectId, load, invoices: load.data ?? [], refresh };
}
