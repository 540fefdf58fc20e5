import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { HeaderButtons } from '../../components/headers/HeaderButtons';
import { EmptyView } from '../../components/states/EmptyView';
import { NoNetworkView } from '../../components/states/NoNetworkView';
import { failureOf } from '../../framework/loading';
import { navigate } from '../../navigation/navigate';
import { useStores } from '../../stores/useStores';
import { primaryColor, whiteColor } from '../../theme/colors';
import type { ScreenProps } from '../../theme/headers';
import { UsagePositionCard } from './UsagePositionCard';

/** Which members of the current project have things overdue, post by post. */
export default observer(function UsageOverview({ navigation }: ScreenProps) {
  const stores = useStores();
  const { authorityStore, permissionStore, projectId } = stores;
  const { usageList, usageListLoading } = authorityStore;

  const load = () => {
    authorityStore.fetchUsageList({ attribute: 2, projectId }).catch(ignore);
    // The cards of the members' overdue rectifications ask for it.
    stores
      .getProjectId()
      .then((id) => permissionStore.fetchHasPermission({ code: 'rectify', projectId: id }))
      .catch(ignore);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the project may be known later than the screen
  useLayoutEffect(load, [projectId]);
  useEffect(() => {
    navigation.setOptions({
      headerRight: () => HeaderButtons.getRightButton('权限总览', () => navigate('PermissionsOverview'), primaryColor),
    });
  }, [navigation]);

  const failure = failureOf(usageListLoading);
  if (failure) return <NoNetworkView title={failure.message} onRefresh={load} />;
  // Until then the list may be that of another project.
  if (usageListLoading !== 0) return null;
  const posts = usageList.filter(({ userLastLoginExceptionList }) => userLastLoginExceptionList?.length);
  if (!posts.length) return <EmptyView code="content" title="暂无数据" />;
  return (
    <ScrollView>
      {posts.map(({ positionName, userLastLoginExceptionList }, index) => (
        <UsagePositionCard
          key={index}
          label={positionName}
          labelStyle={styles.label}
          extraStyle={styles.card}
          userList={userLastLoginExceptionList ?? []}
        />
      ))}
    </ScrollView>
  );
});

/** A failure has been told already. */
const ignore = () => {};

const styles = StyleSheet.create({
  label: { fontSize: 20, lineHeight: 28, fontWeight: '700' },
  card: { marginTop: 8, paddingLeft: 16, paddingTop: 16, backgroundColor: whiteColor },
});
