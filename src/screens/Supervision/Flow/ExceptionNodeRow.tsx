import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { Row } from '~/components/layout/Row';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import type { ExceptionNode } from '~/services/Supervision/supervise';
import { dangerColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** A node of a flow with the number of its exceptions and those who had to do with them. */
export function ExceptionNodeRow({
  node: { name, count, users },
  onPress,
}: {
  node: ExceptionNode;
  onPress: () => void;
}) {
  const first = users?.[0];
  return (
    <TouchableOpacity style={styles.row} onPress={onPress} accessibilityRole="button">
      <Row style={styles.node}>
        <Text style={styles.name} numberOfLines={1}>
          {name || '-'}
        </Text>
        {count ? <CountBadge number={count} /> : null}
      </Row>
      <Row style={styles.person}>
        {first && <AvatarStack url={first.avatar} count={users.length} />}
        <Text style={styles.personName} numberOfLines={1}>
          {first && (first.username || '-')}
        </Text>
      </Row>
      <Text style={styles.tag}>异常</Text>
      <Chevron />
    </TouchableOpacity>
  );
}

const CountBadge = ({ number }: { number: number }) => (
  <View style={styles.badge}>
    <Text style={styles.count}>{number}</Text>
  </View>
);

/** The first of several people, with how many they are. */
const AvatarStack = ({ url, count }: { url?: string | null; count: number }) => (
  <View>
    <Avatar circular isAvatar src={url} style={styles.avatar} />
    {count > 1 && (
      <View style={styles.more}>
        <Text style={styles.moreText}>{`+${count}`}</Text>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    paddingHorizontal: 14,
    backgroundColor: whiteColor,
  },
  node: { flex: 1, alignItems: 'center', gap: spaces.xs },
  name: { flexShrink: 1, fontSize: 18 },
  badge: {
    minWidth: 14,
    height: 14,
    justifyContent: 'center',
    paddingHorizontal: 3,
    borderRadius: 7,
    backgroundColor: dangerColor,
  },
  count: { fontSize: fontSizes.small, lineHeight: 14, textAlign: 'center', color: whiteColor },
  person: { width: 115, alignItems: 'center', gap: spaces.s },
  personName: { flex: 1, fontSize: 14 },
  avatar: { width: 35, height: 35 },
  more: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: '#00000080',
  },
  moreText: { fontSize: 14, color: whiteColor },
  tag: {
    height: 20,
    paddingHorizontal: spaces.xs,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: dangerColor,
    borderRadius: 2,
    fontSize: fontSizes.small,
    lineHeight: 18,
    color: dangerColor,
  },
});
