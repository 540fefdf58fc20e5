import { PagedListView } from '~/components/lists/PagedListView';
import { onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { companyPersonRow, GroupHeaderBar, Page } from './rows';

/** The people of one department. */
export default function CompanyAddressBookPeople({ navigation, route }: ScreenProps<'CompanyAddressBookPeople'>) {
  const { addressBookPeopleStore } = useStores().addressBookStore;
  const { title, sum, manageDepartmentId } = route.params;
  return (
    <Page>
      <GroupHeaderBar name={title} sum={sum} onBack={() => onBack(navigation)} />
      <PagedListView
        store={addressBookPeopleStore}
        params={{ manageDepartmentId }}
        rowKey="userId"
        renderRow={companyPersonRow}
      />
    </Page>
  );
}
