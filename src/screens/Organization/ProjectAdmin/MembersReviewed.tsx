import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { RefreshList } from '~/components/lists/RefreshList';
import { NoContentView } from '~/components/states/NoContentView';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { PendingMember } from '~/services/Organization/projectAdmin';
import { useStores } from '~/stores/useStores';
import { backgroundColor } from '~/theme/colors';
import { PendingMemberCard } from './PendingMemberCard';

/** Whom members have invited into a project: an administrator lets them in or turns them away. */
export default function MembersReviewed({ route }: ScreenProps<'MembersReviewed'>) {
  const { projectManagerStore } = useStores();
  const projectId = route.params.projectId;
  const load = useLoaded(() => projectManagerStore.getPendingReviewMemberList({ projectId }), projectId);

  // What was decided here stands, also when the list fails to reload: nobody has to decide it again.
  const [decisions, setDecisions] = useState<Readonly<Record<string, number>>>({});
  const members = load.data?.map((member) => ({ ...member, type: decisions[member.id] ?? member.type }));

  const decide = async ({ id }: PendingMember, type: number) => {
    await projectManagerStore.editApprove({ id, type });
    setDecisions((others) => ({ ...others, [id]: type }));
    await load.reload();
  };

  return (
    <View style={styles.page}>
      <RefreshList
        load={load}
        data={members}
        renderRow={({ item }) => (
          <PendingMemberCard member={item} projectId={projectId} onDecide={(type) => decide(item, type)} />
        )}
        ListEmptyComponent={<NoContentView textTips="暂无待审核人员" />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor } });
