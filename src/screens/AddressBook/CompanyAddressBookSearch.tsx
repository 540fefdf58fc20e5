import { onBack } from '../../navigation/navigate';
import type { ScreenProps } from '../../navigation/ScreenProps';
import { useStores } from '../../stores/useStores';
import { PeopleSearch } from './PeopleSearch';
import { companyPersonRow } from './rows';

export default function CompanyAddressBookSearch({ navigation }: ScreenProps<'CompanyAddressBookSearch'>) {
  const store = useStores().addressBookStore.addressBookPeopleSearchStore;
  return (
    <PeopleSearch
      store={store}
      searchKey="name"
      placeholder="搜索姓名"
      renderRow={companyPersonRow}
      onCancel={() => onBack(navigation)}
    />
  );
}
