import type { ReactNode } from 'react';
import { PixelRatio, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { whiteColor } from '~/theme/colors';
import { fontSizes, touchSize } from '~/theme/sizes';
import { Text } from '../text/Text';
import { RoundedAvatar } from './Avatar';

interface PictureTileProps {
  src?: string | null;
  size: number;
  radius?: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** Laid over the picture. */
  children?: ReactNode;
}

/** A square thumbnail that opens on a tap. */
export function PictureTile({ src, size, radius = 4, onPress, style, children }: PictureTileProps) {
  const square = { width: size, height: size, borderRadius: radius };
  return (
    <TouchableOpacity
      style={[square, styles.tile, style]}
      hitSlop={Math.max(0, (touchSize - size) / 2)}
      onPress={onPress}
      accessibilityRole="imagebutton"
      accessibilityLabel="查看图片"
    >
      <RoundedAvatar src={src} style={square} />
      {children}
    </TouchableOpacity>
  );
}

/** The file store's smaller copy of a picture for a tile of this edge. */
export const thumbnailOf = (url: string | undefined, edge: number) =>
  url?.startsWith('http')
    ? `${url}${url.includes('?') ? '&' : '?'}imageMogr2/thumbnail/!${PixelRatio.getPixelSizeForLayoutSize(edge)}x`
    : url;

/** Tells on the last tile of a row how many pictures there are in all. */
export const MoreVeil = ({ total, color, isOld }: { total: number; color: string; isOld?: boolean }) => (
  <View style={[styles.veil, { backgroundColor: color }]}>
    <Text style={[styles.total, isOld && styles.old]} numberOfLines={1}>
      {total}
      <Text style={[styles.small, isOld && styles.old]}>张</Text>
    </Text>
    <Text style={[styles.small, isOld && styles.old]}>查看全部</Text>
  </View>
);

/** Tells on the first of several pictures how many there are. */
export const CountVeil = ({ count }: { count: number }) => (
  <View style={[styles.veil, styles.dark]}>
    <Text style={styles.small} numberOfLines={1} adjustsFontSizeToFit>
      {`${count}张`}
    </Text>
  </View>
);

/** A translucent layer over a tile. */
export const Veil = ({ color }: { color: string }) => (
  <View style={[styles.veil, { backgroundColor: color }]} pointerEvents="none" />
);

const styles = StyleSheet.create({
  tile: { overflow: 'hidden' },
  veil: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  dark: { backgroundColor: 'rgba(0,0,0,0.4)' },
  total: { color: whiteColor, fontSize: 16, fontWeight: 'bold' },
  small: { color: whiteColor, fontSize: fontSizes.small, fontWeight: 'normal' },
  old: { color: '#ffffffE6', textDecorationLine: 'line-through' },
});
