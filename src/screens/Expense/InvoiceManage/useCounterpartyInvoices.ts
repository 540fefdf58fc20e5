import { useLoaded } from '~/components/hooks/useLoaded';
import { useStores } from '~/stores/useStores';
import type { InvoiceManageRouteParams } from './routes';

/** The invoices of one counterparty that wait (`bindContract` 0) or are handled. `refresh` also tells the list below. */
export function useCounterpartyInvoices(
  { counterParty, onRefresh }: InvoiceManageRouteParams['InvoiceConnectionList'],
  bindContract: 0 | 1,
) {
  const { invoiceStore } = useStores();
  const load = useLoaded(() => invoiceStore.fetchInvoiceConnectionList({ counterParty, bindContract }), counterParty);
  const refresh = () => {
    onRefresh?.();
    return load.reload();
  };
  return { load, invoices: load.data ?? [], refresh };
}
