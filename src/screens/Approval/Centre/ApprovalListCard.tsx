import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Avatar } from '~/components/media/Avatar';
import { FormatStatus } from '~/components/text/FormatStatus';
import { Text } from '~/components/text/Text';
import type { ApprovalListItem } from '~/services/Approval/approval';
import { NewPageTypeEnum, type PageType } from '~/stores/Approval/NewApprovalStore';
import { dangerColor, noteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { approvalBgStates } from '~/utils/labels';

interface ApprovalListCardProps {
  item: ApprovalListItem;
  pageType: PageType;
  /** Takes the mark of what is new away, before the service knows. */
  wasOpened: boolean;
  onPress: (item: ApprovalListItem) => void;
}

export const ApprovalListCard = memo(function ApprovalListCard({
  item,
  pageType,
  wasOpened,
  onPress,
}: ApprovalListCardProps) {
  const isCopy = pageType === NewPageTypeEnum.Copy;
  return (
    <TouchableOpacity style={styles.card} onPress={() => onPress(item)} accessibilityRole="button">
      {!wasOpened && !isCopy && item.isNew ? <Text style={styles.new}>New</Text> : null}
      {!wasOpened && isCopy && item.read === false && <View style={styles.unread} accessibilityLabel="未读" />}
      <View style={styles.line}>
        <Text numberOfLines={2} style={styles.title}>
          {item.title}
        </Text>
        <FormatStatus isBadge square value={item.status} types={approvalBgStates} />
      </View>
      {item.itemContent?.map(({ key, value }, index) => (
        <Text key={index} numberOfLines={1} style={styles.summary}>
          {key ? <Text style={[styles.summary, styles.grey]}>{key}：</Text> : null}
          {value ?? '-'}
        </Text>
      ))}
      <View style={[styles.line, styles.footer]}>
        <Avatar isAvatar src={item.avatar} style={styles.avatar} />
        <Text numberOfLines={1} style={styles.name}>
          {item.applyUserName}
        </Text>
        <Text style={[styles.time, styles.grey]}>{item.time}</Text>
      </View>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  card: {
    gap: 6,
    marginTop: spaces.edge,
    marginHorizontal: spaces.edge,
    padding: spaces.m,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: whiteColor,
  },
  new: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 6,
    borderBottomLeftRadius: 6,
    fontSize: 10,
    lineHeight: 13,
    color: whiteColor,
    backgroundColor: dangerColor,
  },
  unread: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: dangerColor,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  title: { flex: 1, fontSize: fontSizes.title, fontWeight: 'bold' },
  summary: { fontSize: 14 },
  grey: { color: noteColor },
  footer: { marginTop: 6 },
  avatar: { width: 24, height: 24 },
  name: { flex: 1, fontSize: 14 },
  time: { fontSize: fontSizes.note },
});
