import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { MAIN_ADMIN, type ProjectMember } from '~/services/Organization/projectAdmin';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { MemberCheckRow } from './MemberCheckRow';
import { MemberList } from './MemberList';

/** Who becomes the main administrator of a project. */
export default function SelectMainManager({ route }: ScreenProps<'SelectMainManager'>) {
  const { projectManagerStore } = useStores();
  const { projectId, adminUserId, onRefresh } = route.params;
  const [candidates, setCandidates] = useState<readonly ProjectMember[]>([]);
  const [chosen, setChosen] = useState<ProjectMember>();

  const load = useLoaded(async () => {
    const members = await projectManagerStore.fetchListByProjectIdPure({ projectId });
    setCandidates(members.filter(({ adminSort }) => adminSort !== MAIN_ADMIN));
  }, projectId);

  const handOver = async () => {
    if (!chosen) return;
    await projectManagerStore.fetchTransferAdmin({ projectId, adminUserId, newAdminUserId: chosen.userId });
    onRefresh?.();
    closeScreen(route.key);
  };

  return (
    <View style={styles.page}>
      <MemberList
        load={load}
        members={candidates}
        renderRow={({ item }) => (
          <MemberCheckRow
            item={{ ...item, isSelect: item.userId === chosen?.userId }}
            onSelect={() => setChosen(item)}
          />
        )}
      >
        <View style={styles.gap} />
      </MemberList>
      <FooterButton
        text="确认转让"
        subText={chosen && `${chosen.orgName ?? '该成员'}将成为主管理员，你不再是主管理员`}
        disabled={!chosen}
        onPress={handOver}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  gap: { height: 15, backgroundColor: '#F6F6F6' },
});
