import { StyleSheet, View } from 'react-native';
import { Avatar } from '~/components/media/Avatar';
import { FormatStatus } from '~/components/text/FormatStatus';
import { Text } from '~/components/text/Text';
import type { ApprovalHeader } from '~/services/Approval/approval';
import { containerBackgroundColor, grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { approvalBgStates } from '~/utils/labels';

interface ApprovalInitiatorHeaderProps {
  approveHeader: ApprovalHeader;
  customData: { gmtCreate?: string | null; projectName?: string | null };
  nameTail?: string;
}

/** Who started a document's approval, and how it stands. */
export const ApprovalInitiatorHeader = ({
  approveHeader: { avatar, name, status, statusText },
  customData: { gmtCreate, projectName },
  nameTail = '采购计划单',
}: ApprovalInitiatorHeaderProps) => (
  <View style={styles.header}>
    <Avatar isAvatar src={avatar} style={styles.avatar} />
    <View style={styles.texts}>
      <Text bold>{`${name ?? ''}发起的${nameTail}`}</Text>
      <Text style={styles.note}>{gmtCreate}</Text>
      <Text style={styles.note}>所属项目：{projectName ?? '-'}</Text>
    </View>
    <FormatStatus isBadge square thin value={status} types={approvalBgStates} style={styles.badge}>
      {statusText}
    </FormatStatus>
  </View>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: spaces.edge,
    padding: spaces.edge,
    borderBottomWidth: 10,
    borderBottomColor: containerBackgroundColor,
  },
  avatar: { width: 48, height: 48, borderRadius: 24 },
  badge: { paddingHorizontal: 6 },
  texts: { flex: 1, gap: 2 },
  note: { fontSize: fontSizes.note, color: grayTextColor },
});
