import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { closeScreen, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { RootStore } from '~/stores/RootStore';
import { useStores } from '~/stores/useStores';
import { RequestForm } from './form/RequestForm';
import { type RequestStart, requestFromOrder } from './form/requestValues';
import type { PayRequestCreateParams } from './routes';

/** Saves a payment request: a new one, one for a purchase order, or a change to a saved one. */
export default function PayRequestCreate({ route: { key, params } }: ScreenProps<'PayRequestCreate'>) {
  const { type, id, orderId, projectId, onRefresh } = params;
  const stores = useStores();
  const entered = useFormProject(params);
  const load = useLoaded(() => loadStart(stores, params, entered.projectId), [type, id, orderId, projectId]);
  const { data: start, loading, reload } = load;
  // A saved request stays in its own.
  const project = useFormProject(id ? start?.loaded : params, start?.loaded, entered);

  const leave = (savedId: string) =>
    id && onRefresh ? closeScreen(key) : replaceScreen(key, 'PayRequestDetail', { id: savedId });

  if (!start) return <LoadState loading={loading} onRefresh={reload} isGone />;
  return <RequestForm start={start} project={project} onSaved={onRefresh} onLeave={leave} />;
}

/** Nothing where the request or order is no more. */
async function loadStart(
  stores: RootStore,
  params: PayRequestCreateParams,
  projectId?: string,
): Promise<RequestStart | undefined> {
  const { id, orderId } = params;
  // A link gives it as text.
  const type = Number(params.type);
  if (id) {
    const loaded = await stores.paymentRequestStore.fetchPayRequestDetail({ id });
    if (isEmptyRecord(loaded)) return undefined;
    return { type: loaded?.type ?? type, id, loaded };
  }
  const [defaults, order] = await Promise.all([
    stores.paymentRequestStore.fetchDefault({ type, projectId }).catch(() => undefined),
    orderId ? stores.procurementStore.fetchProcDetail({ id: orderId }) : undefined,
  ]);
  if (orderId && isEmptyRecord(order)) return undefined;
  return { type, defaults, loaded: order && requestFromOrder(order) };
}
