import { Observer, observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import noPeople from '~/assets/empty/pic_default_user.png';
import { useStable } from '~/components/hooks/useStable';
import { DataList, type RowInfo } from '~/components/lists/DataList';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { EmptyView } from '~/components/states/EmptyView';
import type { Press } from '~/screens/Common/Search/routes';
import type { OrganizationMember } from '~/services/Organization/organization';
import type { OrganizationStore } from '~/stores/Organization/OrganizationStore';
import { whiteColor } from '~/theme/colors';
import { NobodyRow } from './NobodyRow';
import { PERSON_ROW_HEIGHT, PersonRow } from './PersonRow';
import { PickedCountFooter } from './PickedCountFooter';
import type { PersonPickerParams } from './routes';

interface PersonPickerListProps
  extends Pick<PersonPickerParams, 'multi' | 'canNull' | 'hideNoSelect' | 'listHeader' | 'confirmText'> {
  organizationStore: OrganizationStore;
  confirm: (people: readonly OrganizationMember[]) => void;
}

/** The people of a picker with their ticks, a search among them, and what confirms the choice. */
export const PersonPickerList = observer(function PersonPickerList({
  organizationStore,
  confirm,
  multi = false,
  canNull,
  hideNoSelect = true,
  listHeader,
  confirmText,
}: PersonPickerListProps) {
  const { height } = useWindowDimensions();

  const tap = useStable((person: OrganizationMember) => {
    if (!multi) {
      organizationStore.setUserList([person]);
      confirm(organizationStore.checkedList);
    } else if (organizationStore.checkUserSelected(person)) organizationStore.deleteUser(person);
    else organizationStore.addUser(person);
  });
  const renderRow = useCallback(
    ({ item }: RowInfo<OrganizationMember>, searchValue = '', press?: Press) => (
      <PersonRow
        data={item}
        hasChecked={multi}
        checked={organizationStore.checkUserSelected(item)}
        searchValue={searchValue}
        onPress={press ? press(tap) : tap}
      />
    ),
    [organizationStore, multi, tap],
  );

  return (
    <>
      <SearchEntryBar
        text="搜索人员"
        data={organizationStore.organizationDataList}
        rowKey="userId"
        filterFuc={isFound}
        renderItem={renderRow}
        listProps={{ getItemLayout }}
      />
      <View style={styles.gap} />
      <DataList
        data={organizationStore.searchUserList}
        rowKey="searchKey"
        renderRow={renderRow}
        renderHeader={listHeader?.()}
        getItemLayout={listHeader ? undefined : getItemLayout}
        ListEmptyComponent={<EmptyView source={noPeople} title="暂无数据" style={{ height: height / 2 }} />}
        ListFooterComponent={<View style={styles.end} />}
        style={styles.list}
      />
      <Observer>
        {() => {
          const { checkedList } = organizationStore;
          if (!multi && hideNoSelect) return null;
          return (
            <SafeAreaView edges={['bottom']} style={styles.footer}>
              {multi ? (
                <PickedCountFooter
                  data={checkedList}
                  canNull={canNull}
                  confirmText={confirmText}
                  onConfirm={() => confirm(checkedList)}
                />
              ) : (
                <NobodyRow checked={!checkedList.length} onPress={() => confirm([])} />
              )}
            </SafeAreaView>
          );
        }}
      </Observer>
    </>
  );
});

const isFound = ({ orgName, positionName }: OrganizationMember, text: string) =>
  orgName?.includes(text) || positionName?.includes(text);

const getItemLayout = (_: unknown, index: number) => ({
  index,
  length: PERSON_ROW_HEIGHT,
  offset: PERSON_ROW_HEIGHT * index,
});

const styles = StyleSheet.create({
  gap: { height: 10 },
  list: { flex: 1 },
  end: { height: 250 },
  footer: { backgroundColor: whiteColor, boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.08)' },
});
