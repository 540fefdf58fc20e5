import { useState } from 'react';
import { useLoaded } from '~/components/hooks/useLoaded';
import { GoneView } from '~/components/states/GoneView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { getMaterialOrigin } from '~/services/Material/material';
import { applyMaterialDetail, getMaterialCountList } from '~/services/Procurement/materialApply';
import { MaterialInfoStore } from '~/stores/Material/MaterialInfoStore';
import { useStores } from '~/stores/useStores';
import { ApplicationForm } from './ApplicationForm';
import { ApplicationPage } from './ApplicationPage';
import { ApplicationTable } from './ApplicationTable';
import { countQueries } from './applicationRules';
import type { ApplicationParams } from './routes';

/** A material application: a new one, a draft, the copy of an earlier one, or one that is only read. */
export default function MaterialApply({ route: { key, params } }: ScreenProps<'MaterialApply' | 'MaterialApplyApply'>) {
  const { id, isDetail, draftId, projectId } = params;
  if (id && isDetail) return <Reading id={id} />;
  return <Writing key={[id, draftId, projectId].join()} routeKey={key} {...params} />;
}

function Writing({ routeKey, id, projectId, projectName, ...params }: ApplicationParams & { routeKey: string }) {
  const stores = useStores();
  const draftId = id ? undefined : params.draftId;
  const storedId = id ?? draftId;
  const [cart] = useState(() => {
    if (!storedId && !projectId) return stores.materialInfo;
    const own = new MaterialInfoStore(stores, { endsWithScreen: true });
    own.setProject({ projectId, projectName });
    return own;
  });
  const { data, isLoaded, loading, reload } = useLoaded(async () =>
    storedId ? cart.getDetail(storedId, Boolean(id)) : null,
  );

  if (!isLoaded) return <LoadState loading={loading} onRefresh={reload} />;
  if (storedId && isEmptyRecord(data)) return <GoneView />;
  return <ApplicationForm routeKey={routeKey} draftId={draftId} cart={cart} />;
}

/** Loads for itself: the cart may hold an application that is being put together. */
function Reading({ id }: { id: string }) {
  const { data, isLoaded, loading, reload } = useLoaded(() => applyMaterialDetail({ id }), id);
  const projectId = data?.projectId ?? undefined;
  const figures = useLoaded(async () => {
    const itemList = countQueries(data?.itemList, projectId);
    const [origin, counts] = await Promise.all([
      projectId ? getMaterialOrigin({ projectId }) : null,
      itemList.length ? getMaterialCountList({ itemList }) : null,
    ]);
    const byMaterial = (counts ?? []).map((count) => [count.supplierMaterial, count]);
    return { isInner: String(origin) === '1', counts: Object.fromEntries(byMaterial) };
  }, data);

  if (!isLoaded) return <LoadState loading={loading} onRefresh={reload} />;
  if (isEmptyRecord(data)) return <GoneView />;
  return (
    <ApplicationPage
      remark={data?.remark}
      files={data?.files}
      table={<ApplicationTable rows={data?.itemList ?? []} isInner={false} counts={{}} {...figures.data} />}
    />
  );
}
