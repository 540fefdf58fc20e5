import { useState } from 'react';
import { useAfterPause } from '~/components/hooks/useAfterPause';
import { Spacer } from '~/components/layout/Dividers';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchHeader } from '~/components/search/SearchHeader';
import { onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { colleagueRow, companyPersonRow, Page } from './rows';

const look = {
  emptyCode: 'search',
  emptyTitle: '无结果',
  onEndReachedThreshold: 1,
  keyboardShouldPersistTaps: 'handled',
  keyboardDismissMode: 'on-drag',
  ListFooterComponent: <Spacer height={90} />,
} as const;

/** Searches the project or the company: everybody at first; once typing pauses, those who match. */
export default function PeopleSearch({
  navigation,
  route,
}: ScreenProps<'AddressBookSearch' | 'CompanyAddressBookSearch'>) {
  const { addressBookPeopleAllStore: ofProject, addressBookPeopleSearchStore: ofCompany } =
    useStores().addressBookStore;
  const isProject = route.name === 'AddressBookSearch';
  const [text, setText] = useState('');
  const asked = useAfterPause(text);
  return (
    <Page>
      <SearchHeader
        placeholder={isProject ? '搜索同事' : '搜索姓名'}
        onChangeText={setText}
        onCancel={() => onBack(navigation)}
      />
      {isProject ? (
        <PagedListView {...look} store={ofProject} params={{ namePhone: asked }} renderRow={colleagueRow} />
      ) : (
        <PagedListView {...look} store={ofCompany} params={{ name: asked }} renderRow={companyPersonRow} />
      )}
    </Page>
  );
}
