import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useScreenSize } from '../hooks/useScreenSize';
import { Text } from '../text/Text';

interface WatermarkViewProps {
  watermark?: string;
  itemWidth?: number;
  itemHeight?: number;
  /** Degrees by which each text is turned. */
  rotateZ?: number;
  watermarkTextStyle?: StyleProp<TextStyle>;
  /** Whether the texts lie over the children. */
  foreground?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Repeats a text over an area. */
export function WatermarkView({
  watermark = '',
  itemWidth = 160,
  itemHeight = 100,
  rotateZ = -45,
  watermarkTextStyle,
  foreground = false,
  style,
  children,
}: WatermarkViewProps) {
  const { width, height } = useScreenSize();
  const count = Math.floor(width / itemWidth) * Math.floor(height / itemHeight);
  const tile = [styles.tile, { width: itemWidth, height: itemHeight, transform: [{ rotate: `${rotateZ}deg` }] }];
  const tiles = typeof watermark === 'string' && watermark !== '' && (
    <View style={styles.tiles} pointerEvents="none">
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={tile}>
          <Text style={[styles.text, watermarkTextStyle]}>{watermark}</Text>
        </View>
      ))}
    </View>
  );
  return (
    <View style={[styles.area, style]}>
      {foreground || tiles}
      {children}
      {foreground && tiles}
    </View>
  );
}

/** Marks a document with who is looking at it. */
export function WatermarkLayer({
  watermark = 'Vorrim',
  watermarkTextStyle = styles.layerText,
  ...rest
}: Omit<WatermarkViewProps, 'foreground'>) {
  const { width, height } = useScreenSize();
  const tile = { itemWidth: width / 2, itemHeight: height / 3 };
  return <WatermarkView {...{ watermark, watermarkTextStyle, ...tile, ...rest }} foreground />;
}

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden' },
  tiles: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  tile: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'transparent' },
  text: { color: 'rgba(0,0,0,0.2)', fontSize: 20, textAlign: 'center' },
  layerText: { fontSize: 16 },
});
