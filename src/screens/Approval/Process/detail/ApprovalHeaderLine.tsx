import { StyleSheet, View } from 'react-native';
import { Avatar } from '~/components/media/Avatar';
import { FormatStatus } from '~/components/text/FormatStatus';
import { Text } from '~/components/text/Text';
import type { ApprovalHeader, ApprovalInstance } from '~/services/Approval/approval';
import { noteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { approvalBgStates } from '~/utils/labels';

export function projectNameOf({ inputData, template }: ApprovalHeader): string | undefined {
  if (!inputData?.project) return undefined;
  return inputData.project.projectName || inputData.projectName || inputData[template?.[0]?.type ?? '']?.projectName;
}

/** Who submitted what, when, and how it stands. */
export function ApprovalHeaderLine({ data }: { data: ApprovalInstance }) {
  const header = data.header ?? {};
  const projectName = projectNameOf(header);
  return (
    <View style={styles.head}>
      <Avatar isAvatar circular src={header.avatar} style={styles.avatar} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text style={styles.title}>
            {header.name}提交的{data.title}
          </Text>
          <FormatStatus isBadge square value={header.status} types={approvalBgStates}>
            {header.statusText}
          </FormatStatus>
        </View>
        <Text style={styles.note}>{data.applyDate}</Text>
        {projectName ? (
          <Text numberOfLines={1} style={styles.note}>
            所属项目：{projectName}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: spaces.edge, padding: spaces.m, backgroundColor: whiteColor },
  avatar: { width: 48, height: 48, borderRadius: 24 },
  texts: { flex: 1, gap: spaces.xs },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: spaces.s },
  title: { flex: 1, fontSize: fontSizes.title, fontWeight: 'bold' },
  note: { fontSize: fontSizes.note, color: noteColor },
});
