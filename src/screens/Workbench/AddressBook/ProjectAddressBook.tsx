import NetworkIcon from 'lucide-react-native/icons/network';
import { useLoaded } from '~/components/hooks/useLoaded';
import { RefreshList } from '~/components/lists/RefreshList';
import { onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { StructureDepartment } from '~/services/Workbench/addressBook';
import { useStores } from '~/stores/useStores';
import { GroupHeaderBar, GroupRow, openDepartment, Page } from './rows';

/** The departments of one project. */
export default function ProjectAddressBook({ navigation, route }: ScreenProps<'ProjectAddressBook'>) {
  const { addressBookStore } = useStores();
  const { projectId, projectName, sum } = route.params;
  const departments = useLoaded<readonly StructureDepartment[]>(
    () => addressBookStore.fetchProjectAddressBook({ projectId }),
    projectId,
  );
  return (
    <Page>
      <GroupHeaderBar name={projectName} sum={sum} onBack={() => onBack(navigation)} />
      <RefreshList
        load={departments}
        data={departments.data}
        rowKey="departmentId"
        renderRow={({ item, last }) => (
          <GroupRow
            icon={NetworkIcon}
            name={item.departmentName}
            sum={item.sum}
            last={last}
            onPress={() => openDepartment(item)}
          />
        )}
      />
    </Page>
  );
}
