/*
 * Draws a rounded label with a pin and the name of a place. Giving onPress both enables the touch
 * and turns the pin from the note colour to bright blue. A missing or empty name shows as a dash.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Text } from '~/components/text/Text';
import { brightBlueColor, noteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

/** An attendance place; without `onPress` it leads nowhere. */
export const PlacePill = ({ name, onPress }: { name?: string | null; onPress?: () => void }) => (
  <TouchableOpacity style={styles.pill} disabled={!onPress} onPress={onPress} accessibilityRole="button">
    <MapPin size={16} color={onPress ? brightBlueColor : noteColor} />
    <Text style={styles.name}>{name || '-'}</Text>
  </TouchableOpacity>
);

/**
 * The radius is half the least height, which gives a one-line pill fully round ends.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    minHeight: touchSize,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.xs,
    paddingHorizontal: spaces.m,
    paddingVertical: spaces.s,
    borderRadius: touchSize / 2,
    backgroundColor: '#F4F5F7',
  },
  name: { flexShrink: 1, fontSize: fontSizes.body },
});
