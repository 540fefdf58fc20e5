import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConfirmDialog } from '~/components/dialogs/ConfirmDialog';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ADMIN, ORDINARY_MEMBER, type ProjectMember } from '~/services/Organization/projectAdmin';
import { useStores } from '~/stores/useStores';
import { Toast } from '~/utils/feedback';
import { InviteMemberRow } from './InviteMemberRow';
import { MemberActionRow } from './MemberActionRow';
import { MemberList } from './MemberList';

/** The members of a project: invite and remove people, and say who administers. */
export default function PeopleManage({ route }: ScreenProps<'PeopleManage'>) {
  const { projectManagerStore } = useStores();
  const { projectId, projectName } = route.params;
  const [members, setMembers] = useState<readonly ProjectMember[]>([]);
  const [leaving, setLeaving] = useState<ProjectMember>();
  const [, run] = useRunning();

  const load = useLoaded(async () => {
    const all = await projectManagerStore.fetchListByProjectIdPure({ projectId });
    setMembers(all);
    return all.length;
  }, projectId);

  const handOver = ({ userId }: ProjectMember) => {
    if (Number(load.data) < 2) return Toast.show('人数大于才能转让管理员');
    navigate('SelectMainManager', { projectId, adminUserId: userId, onRefresh: load.reload });
  };

  const toggleAdmin = async ({ id, userId, adminSort }: ProjectMember) => {
    const isAdmin = adminSort === ADMIN;
    if (isAdmin) await projectManagerStore.fetchAdminRemove({ projectId, userId });
    else await projectManagerStore.fetchAdminAdd({ projectId, userId });
    setMembers((all) =>
      all.map((one) => (one.id === id ? { ...one, adminSort: isAdmin ? ORDINARY_MEMBER : ADMIN } : one)),
    );
    Toast.show(isAdmin ? '取消成功' : '设置成功');
  };

  const remove = async () => {
    if (!leaving) return;
    await projectManagerStore.fetchInvitationRemove({ projectId, userId: leaving.userId });
    setMembers((all) => all.filter(({ userId }) => userId !== leaving.userId));
    setLeaving(undefined);
  };

  return (
    <View style={styles.page}>
      <MemberList
        load={load}
        members={members}
        renderRow={({ item }) => (
          <MemberActionRow
            item={item}
            onMainManager={() => handOver(item)}
            onManager={() => toggleAdmin(item)}
            onDelete={() => setLeaving(item)}
          />
        )}
      >
        <InviteMemberRow style={styles.invite} onPress={() => navigate('InviteIndex', { projectId, projectName })} />
      </MemberList>
      <ConfirmDialog
        visible={Boolean(leaving)}
        title="是否要移除该成员？"
        titleStyle={styles.title}
        content={`${leaving?.orgName ?? ''}将退出本项目，不能再查看和处理项目里的事务`}
        leftText="取消"
        leftTextStyle={styles.cancel}
        rightText="删除"
        rightTextStyle={styles.remove}
        checkBackgroundAway={false}
        onLeftClick={() => setLeaving(undefined)}
        onRightClick={() => run(remove)}
        onClose={() => setLeaving(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F6F6F6' },
  invite: { marginTop: 15, marginBottom: 10 },
  title: { fontSize: 18, color: '#111A34' },
  cancel: { color: '#666F83' },
  remove: { color: '#FF5B60', fontWeight: 'normal' },
});
