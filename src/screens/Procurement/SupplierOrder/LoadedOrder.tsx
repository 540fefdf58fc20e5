import type { ReactNode } from 'react';
import { useLoaded } from '~/components/hooks/useLoaded';
import { GoneView } from '~/components/states/GoneView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import type { SupplierOrder } from '~/services/Procurement/supplierOrder';
import { useStores } from '~/stores/useStores';

interface LoadedOrderProps {
  id: string;
  children: (order: SupplierOrder, reload: () => unknown) => ReactNode;
}

/** Loads the order that a screen was opened for. */
export function LoadedOrder({ id, children }: LoadedOrderProps) {
  const { orderStore } = useStores();
  const { data, loading, reload } = useLoaded(() => orderStore.fetchOrderDetail(id), id);
  if (loading !== 0) return <LoadState loading={loading} onRefresh={reload} />;
  return data && !isEmptyRecord(data) ? children(data, reload) : <GoneView />;
}
