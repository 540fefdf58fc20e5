import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Avatar } from '~/components/media/Avatar';
import { PermissionGate } from '~/components/states/PermissionGate';
import { FormatStatus } from '~/components/text/FormatStatus';
import { HighlightText } from '~/components/text/HighlightText';
import { Text } from '~/components/text/Text';
import type { TeamMember } from '~/services/Workforce/team';
import { dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { GroupWorkerEdit } from '~/utils/permissions';
import { AgencyMark } from './AgencyMark';

interface TeamMemberRowProps {
  member: TeamMember;
  searchValue?: string;
  onPress: (member: TeamMember) => void;
}

export const TeamMemberRow = ({ member, searchValue, onPress }: TeamMemberRowProps) => {
  const { workerType, workerTypeText, salaryType, salaryTypeText } = member;
  const hasWorkerType = typeof workerType === 'number';
  return (
    <TouchableOpacity style={styles.row} onPress={() => onPress(member)} accessibilityRole="button">
      <Avatar isAvatar src={member.headPhoto} style={styles.avatar} />
      <View style={styles.body}>
        <HighlightText name={member.name || '-'} search={searchValue} numberOfLines={1} style={styles.name} />
        <Row style={styles.tags}>
          {hasWorkerType && (
            <FormatStatus isBadge square types="workerTypes" type={workerType} style={styles.tag}>
              {workerTypeText}
            </FormatStatus>
          )}
          {salaryType ? (
            <FormatStatus isBadge square types="paidForTypes" type={salaryType} style={styles.tag}>
              {salaryTypeText}
            </FormatStatus>
          ) : null}
          {!(hasWorkerType && salaryType) && (
            <PermissionGate value={GroupWorkerEdit}>
              <Text style={styles.hint}>点击设置工人类型</Text>
            </PermissionGate>
          )}
        </Row>
      </View>
      {member.isAgency && <AgencyMark />}
      <FormatStatus types="inGroupStates" type={member.inGroupState} style={styles.state}>
        {member.inGroupStateText}
      </FormatStatus>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 68,
    paddingHorizontal: spaces.m,
    backgroundColor: whiteColor,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  avatar: { width: 44, height: 44 },
  body: { flex: 1, marginLeft: spaces.edge, paddingVertical: spaces.s },
  name: { fontSize: 16 },
  tags: { alignItems: 'center', flexWrap: 'wrap', marginTop: 2 },
  tag: { marginRight: spaces.s, height: 22, paddingVertical: 0 },
  hint: { fontSize: fontSizes.small, color: grayTextColor },
  state: { fontSize: fontSizes.note },
});
