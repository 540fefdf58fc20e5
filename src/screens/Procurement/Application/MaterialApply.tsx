import { useEffect, useRef } from 'react';
import { useLoaded } from '~/components/hooks/useLoaded';
import { GoneView } from '~/components/states/GoneView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { applyMaterialDetail, getMaterialCountList } from '~/services/materialApply';
import { getMaterialOrigin } from '~/services/procurement';
import { useStores } from '~/stores/useStores';
import { ApplicationForm } from './ApplicationForm';
import { ApplicationPage } from './ApplicationPage';
import { ApplicationTable } from './ApplicationTable';
import { countQueries } from './applicationRules';
import type { ApplicationParams } from './routes';

/** A material application: a new one, a draft, the copy of an earlier one, or one that is only read. */
export default function MaterialApply({ route: { key, params } }: ScreenProps<'MaterialApply' | 'MaterialApplyApply'>) {
  return params.id && params.isDetail ? <Reading id={params.id} /> : <Writing routeKey={key} {...params} />;
}

function Writing({ routeKey, id, projectId, projectName, ...params }: ApplicationParams & { routeKey: string }) {
  const stores = useStores();
  const { materialInfo, procurement } = stores;
  const draftId = id ? undefined : params.draftId;
  const isLeft = useRef(false);

  const { data, isLoaded, loading, reload } = useLoaded(async () => {
    if (projectId) materialInfo.setProject({ projectId, projectName });
    if (!draftId) materialInfo.detachDraft();
    const application = id || draftId ? await materialInfo.getDetail(id || draftId, Boolean(id)) : undefined;
    // A late answer has begun its project's flow once more.
    if (isLeft.current) return void materialInfo.endFlow();
    const flowProjectId = materialInfo.project?.projectId ?? (await stores.getProjectId());
    // The form can be filled without either.
    procurement.getMaterialOrigin(flowProjectId).catch(() => {});
    materialInfo.getMaterialCountList(countQueries(materialInfo.selectedList, flowProjectId)).catch(() => {});
    return application;
  }, [id, draftId, projectId]);
  useEffect(() => {
    isLeft.current = false;
    return () => {
      isLeft.current = true;
      materialInfo.endFlow();
    };
  }, [materialInfo]);

  if (!isLoaded) return <LoadState loading={loading} onRefresh={reload} />;
  if ((id || draftId) && isEmptyRecord(data)) return <GoneView />;
  return <ApplicationForm routeKey={routeKey} draftId={draftId} stored={data} />;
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
