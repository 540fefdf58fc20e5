import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RefreshList, type RefreshListProps } from '~/components/lists/RefreshList';
import { SearchInput } from '~/components/search/SearchInput';
import type { ProjectMember } from '~/services/Organization/projectAdmin';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

interface MemberListProps<Member> extends Pick<RefreshListProps<Member>, 'load' | 'renderRow'> {
  members: readonly Member[];
  /** Between the search and the list. */
  children?: ReactNode;
}

/** Members of a project with a search that follows every keystroke. */
export function MemberList<Member extends ProjectMember>({ members, children, ...list }: MemberListProps<Member>) {
  const [search, setSearch] = useState('');
  const found = search ? members.filter(({ orgName }) => orgName?.includes(search)) : members;
  return (
    <>
      <View style={styles.search}>
        <SearchInput height={34} placeholder="搜索人员" value={search} onChangeText={setSearch} />
      </View>
      {children}
      <RefreshList
        white
        {...list}
        data={found}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={<View />}
        ListFooterComponent={<View style={styles.end} />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  search: { paddingVertical: spaces.s, backgroundColor: whiteColor },
  end: { height: 120 },
});
