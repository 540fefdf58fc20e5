import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { LoadState } from '~/components/states/LoadState';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { SubitemForm } from './SubitemForm';

export default function ProjectsSubItemsEdit({ route: { params } }: ScreenProps<'ProjectsSubItemsEdit'>) {
  const { projectSubitems } = useStores();
  const { projectId } = useFormProject(params);
  const { data, isLoaded, loading, reload } = useLoaded(() => projectSubitems.getSubitemDetail(params.id), params.id);
  if (!isLoaded || !data) return <LoadState loading={loading} onRefresh={reload} isGone />;
  return (
    <SubitemForm
      key={data.id}
      data={data}
      projectId={projectId}
      onSave={(record) => projectSubitems.editSubitem(record)}
    />
  );
}
