import { onBack } from '../../navigation/navigate';
import type { ScreenProps } from '../../navigation/ScreenProps';
import { useStores } from '../../stores/useStores';
import { PeopleSearch } from './PeopleSearch';
import { colleagueRow } from './rows';

export default function AddressBookSearch({ navigation }: ScreenProps<'AddressBookSearch'>) {
  const store = useStores().addressBookStore.addressBookPeopleAllStore;
  return (
    <PeopleSearch
      store={store}
      searchKey="namePhone"
      placeholder="搜索同事"
      renderRow={colleagueRow}
      onCancel={() => onBack(navigation)}
    />
  );
}
