import { useStores } from '~/stores/useStores';
import { SubitemForm } from './SubitemForm';

export default function ProjectsSubItemsAdd() {
  const { projectSubitems } = useStores();
  return <SubitemForm onSave={(record) => projectSubitems.addSubitem(record)} />;
}
