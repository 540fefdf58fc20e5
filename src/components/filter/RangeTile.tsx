import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { dividerColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Text } from '../text/Text';

interface RangeTileProps {
  title: string;
  isActive?: boolean;
  /** Overrides the colour of the border. */
  borderColor?: string;
  onPress?: () => void;
  children: ReactNode;
}

/** One end of a range: its title and what stands there now. Two of them share a row. */
export const RangeTile = ({ title, isActive, borderColor, onPress, children }: RangeTileProps) => (
  <TouchableOpacity
    style={[styles.tile, { borderColor: borderColor ?? (isActive ? primaryColor : dividerColor) }]}
    onPress={onPress}
    accessible={typeof children === 'string'}
    accessibilityRole="button"
    accessibilityState={{ selected: isActive }}
  >
    <Text gray style={[styles.title, isActive && styles.active]}>
      {title}
    </Text>
    {typeof children === 'string' ? <Text style={isActive && styles.active}>{children}</Text> : children}
  </TouchableOpacity>
);

/** Lies around the two tiles. */
export const tileRow = { flexDirection: 'row', gap: spaces.edge, padding: spaces.edge } as const;

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    minHeight: 64,
    justifyContent: 'center',
    gap: spaces.xs,
    paddingVertical: spaces.s,
    paddingHorizontal: spaces.edge,
    borderWidth: 1,
    borderRadius: 6,
  },
  title: { fontSize: fontSizes.note },
  active: { color: primaryColor },
});
