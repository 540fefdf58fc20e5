import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { EmptyView } from '~/components/states/EmptyView';
import { LoadState } from '~/components/states/LoadState';
import { navigate } from '~/navigation/navigate';
import type { UsagePosition } from '~/services/Organization/authority';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { UsagePositionCard } from './UsagePositionCard';

/** Which members of the current project have things overdue, post by post. */
export default observer(function UsageOverview() {
  const { authorityStore, projectId } = useStores();
  const { data, loading, reload } = useLoaded(
    () => authorityStore.fetchUsageList({ attribute: 2, projectId }),
    projectId,
  );
  useHeaderButton('权限总览', () => navigate('PermissionsOverview'));

  return (
    <LoadState loading={loading} onRefresh={reload}>
      {() => <Posts usage={data ?? []} />}
    </LoadState>
  );
});

function Posts({ usage }: { usage: readonly UsagePosition[] }) {
  const posts = usage.filter(({ userLastLoginExceptionList }) => userLastLoginExceptionList?.length);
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
}

const styles = StyleSheet.create({
  label: { fontSize: 20, lineHeight: 28, fontWeight: '700' },
  card: { marginTop: 8, paddingLeft: 16, paddingTop: 16, backgroundColor: whiteColor },
});
