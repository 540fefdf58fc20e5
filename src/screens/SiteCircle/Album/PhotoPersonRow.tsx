import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import { dividerColor, grayTextColor, normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface PhotoPersonRowProps {
  avatar?: string | null;
  orgName?: string | null;
  positions?: readonly string[] | null;
  /** At the right. */
  children?: ReactNode;
}

/** Who took the photos. */
export const PhotoPersonRow = ({ avatar, orgName, positions, children }: PhotoPersonRowProps) => (
  <View style={styles.row}>
    <Avatar isAvatar src={avatar} style={styles.avatar} />
    <View style={styles.fill}>
      <Text style={styles.name}>{orgName || '-'}</Text>
      {positions?.length ? (
        <Text numberOfLines={2} style={styles.note}>
          {positions.join(',')}
        </Text>
      ) : null}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.edge,
    paddingHorizontal: spaces.edge,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
    backgroundColor: whiteColor,
  },
  avatar: { width: 40, height: 40 },
  fill: { flex: 1, gap: 2 },
  name: { fontSize: fontSizes.body, color: normalColor },
  note: { fontSize: fontSizes.note, color: grayTextColor },
});
