import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { dangerColor, whiteColor } from '~/theme/colors';
import { Text } from './Text';

/** A red count; nothing for none. */
export function UnreadBadge({ count, style }: { count?: number | null; style?: StyleProp<ViewStyle> }) {
  if (!count || !(count > 0)) return null;
  return (
    <View style={[styles.badge, style]}>
      <Text style={styles.count}>{count > 99 ? '99+' : count}</Text>
    </View>
  );
}

export const UnreadDot = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.dot, style]} accessibilityLabel="未读" />
);

const styles = StyleSheet.create({
  badge: { minWidth: 16, paddingHorizontal: 4, borderRadius: 8, backgroundColor: dangerColor, alignItems: 'center' },
  count: { fontSize: 11, lineHeight: 16, color: whiteColor },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: dangerColor },
});
