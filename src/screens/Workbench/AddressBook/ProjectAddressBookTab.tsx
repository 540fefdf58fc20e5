import UserPlusIcon from 'lucide-react-native/icons/user-plus';
import UsersIcon from 'lucide-react-native/icons/users';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { NavigationBar } from '~/components/headers/NavigationBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { DataList } from '~/components/lists/DataList';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { PositionMemberCount } from '~/services/Workbench/addressBook';
import { useStores } from '~/stores/useStores';
import { grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { ColleagueSearchBar, GroupRow, Page } from './rows';

/** The posts of the current project. */
export default observer(function ProjectAddressBookTab() {
  const { addressBookStore, projectId } = useStores();
  const posts = useLoaded<readonly PositionMemberCount[]>(() => addressBookStore.fetchListCountUser(), projectId);
  useShownAgain(posts.reload);

  return (
    <Page>
      <NavigationBar title="通讯录" style={styles.bar} />
      <ColleagueSearchBar />
      <View style={styles.invitation}>
        <UserPlusIcon size={18} color={primaryColor} />
        <Text style={styles.invitationText}>邀请同事一起使用，日常工作更便捷</Text>
        <Button
          bordered
          rounded
          style={styles.invite}
          textStyle={styles.inviteText}
          onPress={() => navigate('InviteIndex')}
        >
          去邀请
        </Button>
      </View>
      {posts.isLoaded ? (
        <DataList
          data={posts.data}
          hasEmpty={false}
          rowKey="positionId"
          renderRow={({ item: { positionId, positionName, sum }, last }) => (
            <GroupRow
              icon={UsersIcon}
              name={positionName}
              sum={sum}
              last={last}
              onPress={() => navigate('AddressBookPeople', { title: positionName, positionId })}
            />
          )}
        />
      ) : (
        <LoadState loading={posts.loading} onRefresh={posts.reload} />
      )}
    </Page>
  );
});

const styles = StyleSheet.create({
  bar: { backgroundColor: whiteColor },
  invitation: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginVertical: 8,
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: whiteColor,
  },
  invitationText: { flex: 1, fontSize: 13, color: grayTextColor },
  invite: { height: 30, minHeight: 30, paddingVertical: 0, paddingHorizontal: 12 },
  inviteText: { fontSize: 13 },
});
