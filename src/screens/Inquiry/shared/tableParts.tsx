import { StyleSheet, TouchableOpacity } from 'react-native';
import { Text } from '~/components/text/Text';
import { primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, touchSize } from '~/theme/sizes';

export const CellLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity style={styles.link} onPress={onPress} accessibilityRole="button">
    <Text style={styles.linkText}>{text}</Text>
  </TouchableOpacity>
);

/** Heads a cell, at its right. */
export const CornerBadge = ({ text, color }: { text: string; color: string }) => (
  <Text style={[styles.badge, { backgroundColor: color }]}>{text}</Text>
);

const styles = StyleSheet.create({
  link: { minHeight: touchSize, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  linkText: { fontSize: fontSizes.body, fontWeight: 'bold', color: primaryColor },
  badge: {
    alignSelf: 'flex-end',
    paddingHorizontal: 4,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: fontSizes.small,
    fontWeight: 'bold',
    color: whiteColor,
  },
});
