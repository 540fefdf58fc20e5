import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { primaryColor } from '~/theme/colors';

export type IconComponent = ComponentType<{ size?: number; color?: string }>;

interface IconTileProps {
  icon: IconComponent;
  size: number;
  /** Six hex digits, where the ground is left to be its tint. */
  color?: string;
  ground?: string;
}

/** An icon on a rounded ground. */
export const IconTile = ({ icon: Icon, size, color = primaryColor, ground = `${color}1F` }: IconTileProps) => (
  <View style={[styles.tile, { width: size, height: size, borderRadius: size / 4, backgroundColor: ground }]}>
    <Icon size={Math.round(size * 0.58)} color={color} />
  </View>
);

const styles = StyleSheet.create({ tile: { alignItems: 'center', justifyContent: 'center' } });
