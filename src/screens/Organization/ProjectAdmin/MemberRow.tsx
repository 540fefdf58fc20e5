import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import { ADMIN, MAIN_ADMIN, type ProjectMember } from '~/services/Organization/projectAdmin';
import { dividerColor, normalColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { RoleTag } from './RoleTag';

interface MemberRowProps {
  item: ProjectMember;
  /** What stands at the right. */
  children?: ReactNode;
}

/** A member of a project with the role. */
export const MemberRow = ({ item: { avatar, orgName, adminSort }, children }: MemberRowProps) => (
  <View style={styles.row}>
    <Avatar isAvatar src={avatar} style={styles.avatar} />
    <View style={styles.who}>
      <Text style={styles.name}>{orgName}</Text>
      {adminSort === MAIN_ADMIN && <RoleTag labelText="主管理员" color={primaryColor} />}
      {adminSort === ADMIN && <RoleTag labelText="管理员" color={primaryColor} />}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.edge,
    marginHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: dividerColor,
  },
  avatar: { width: 40, height: 40, borderRadius: 6, backgroundColor: '#E3E8F0' },
  who: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spaces.s,
    rowGap: spaces.xs,
    paddingVertical: spaces.s,
  },
  name: { flexShrink: 1, fontSize: fontSizes.title, color: normalColor },
});
