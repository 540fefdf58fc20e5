import { useFormProject } from '~/components/hooks/useFormProject';
import { useStores } from '~/stores/useStores';
import { SubitemForm } from './SubitemForm';

export default function ProjectsSubItemsAdd() {
  const { projectSubitems } = useStores();
  const { projectId } = useFormProject();
  return <SubitemForm projectId={projectId} onSave={(record) => projectSubitems.addSubitem(record)} />;
}
