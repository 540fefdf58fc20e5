import { type ReactNode, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface StickyBlockProps {
  /** How far the page is scrolled. */
  scrollY: Animated.Value;
  /** Told where in its parent the block stands. */
  onHeight?: (y: number) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Scrolls with the page until it reaches the top, and stays there. */
export function StickyBlock({ scrollY, onHeight, style, children }: StickyBlockProps) {
  const [y, setY] = useState<number>();
  const translateY =
    y === undefined
      ? 0
      : scrollY.interpolate({ inputRange: [y, y + 1], outputRange: [0, 1], extrapolateLeft: 'clamp' });
  return (
    <Animated.View
      onLayout={({ nativeEvent: { layout } }) => {
        setY(layout.y);
        onHeight?.(layout.y);
      }}
      style={[styles.block, style, { transform: [{ translateY }] }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ block: { zIndex: 1 } });
