import { type ReactNode, useContext } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TableScrollContext } from './TableScrollContext';

interface StickyColumnCellProps {
  /** Marks where the columns that stay end. */
  hasSplit?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Stays in its place while the table scrolls sideways beneath it. */
export function StickyColumnCell({ hasSplit, style, children }: StickyColumnCellProps) {
  const scroll = useContext(TableScrollContext);
  if (!scroll) return <View style={style}>{children}</View>;
  return (
    <Animated.View style={[styles.cell, style, { transform: [{ translateX: scroll.scrollWidth }] }]}>
      {children}
      {hasSplit ? <View style={styles.split} /> : null}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cell: { zIndex: 1000 },
  split: {
    position: 'absolute',
    left: '100%',
    top: 0,
    bottom: 0,
    width: 3,
    backgroundColor: 'rgba(0,0,0,0.1)',
    pointerEvents: 'none',
  },
});
