import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import inviting from '~/assets/ic_job_invite.png';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHere } from '~/components/hooks/useHere';
import { useRunning } from '~/components/hooks/useRunning';
import { Text } from '~/components/text/Text';
import { NativeShare } from '~/native/NativeShare';
import { navigate } from '~/navigation/navigate';
import { useStores } from '~/stores/useStores';
import { backgroundColor, grayColor, noteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { projectInvitation } from '~/utils/invitations';
import { InviteSheet } from './InviteSheet';

interface JobInviteHeaderProps {
  /** The post whose people are being chosen. */
  positionName?: string;
  projectId?: string;
}

/** Invites people into the project who can't be chosen yet. */
export function JobInviteHeader({ positionName, projectId: given }: JobInviteHeaderProps) {
  const stores = useStores();
  const { projectId, projectName } = useFormProject({ projectId: given });
  const [isOpen, setOpen] = useState(false);

  const [, run] = useRunning();
  const here = useHere();

  const findInvitation = async () => {
    const token = await stores.addressBookStore.fetchInvitationToken(projectId).catch(() => '');
    if (!token) return;
    const name =
      projectName || (await stores.projectManagerStore.fetchInvitationInfo({ token }).catch(() => null))?.projectName;
    return projectInvitation(token, stores.orgName, name ?? '');
  };
  const shareToWechat = async () => {
    const invitation = await here(findInvitation());
    if (invitation) NativeShare.shareWeb(invitation.title, invitation.link, invitation.description);
  };
  const inviteByPhone = () => {
    setOpen(false);
    navigate('PhoneInvite', { projectId });
  };

  return (
    <View style={styles.strip}>
      {positionName ? <Text style={styles.post}>岗位：{positionName}</Text> : null}
      <TouchableOpacity style={styles.row} onPress={() => setOpen(true)} accessibilityRole="button">
        <Image source={inviting} style={styles.picture} />
        <View style={styles.texts}>
          <Text style={styles.title}>邀请更多人员</Text>
          <Text style={styles.note}>邀请或添加不在企业通讯录内的成员</Text>
        </View>
        <ChevronRight size={20} color={grayColor} />
      </TouchableOpacity>
      <InviteSheet
        visible={isOpen}
        onCancel={() => setOpen(false)}
        onWechatInvite={() => run(shareToWechat)}
        onPhoneInvite={inviteByPhone}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { paddingBottom: spaces.s, gap: spaces.s, backgroundColor },
  post: { paddingHorizontal: spaces.m, paddingVertical: spaces.edge, fontSize: 16, backgroundColor: whiteColor },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.edge,
    paddingHorizontal: spaces.m,
    paddingVertical: spaces.edge,
    backgroundColor: whiteColor,
  },
  picture: { width: 40, height: 40 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 16, fontWeight: 'bold' },
  note: { fontSize: fontSizes.note, color: noteColor },
});
