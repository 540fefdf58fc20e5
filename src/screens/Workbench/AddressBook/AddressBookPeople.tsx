import { useLoaded } from '~/components/hooks/useLoaded';
import { Spacer } from '~/components/layout/Dividers';
import { RefreshList } from '~/components/lists/RefreshList';
import { EmptyView } from '~/components/states/EmptyView';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { ColleagueRecord } from '~/services/Workbench/addressBook';
import { useStores } from '~/stores/useStores';
import { ColleagueSearchBar, colleagueRow, Page } from './rows';

/** The people of one post. */
export default function AddressBookPeople({ route }: ScreenProps<'AddressBookPeople'>) {
  const { addressBookStore } = useStores();
  const { positionId } = route.params;
  const people = useLoaded<readonly ColleagueRecord[]>(
    async () => (positionId ? addressBookStore.fetchProjectPositionIdPureList({ positionId }) : []),
    positionId,
  );
  return (
    <Page>
      <ColleagueSearchBar />
      <Spacer />
      <RefreshList
        load={people}
        data={people.data}
        renderRow={colleagueRow}
        ListEmptyComponent={<EmptyView code="content" bold title="暂无内容" />}
      />
    </Page>
  );
}
