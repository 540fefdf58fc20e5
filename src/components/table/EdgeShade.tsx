import { useMemo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { TableScroll } from './TableScrollContext';

interface EdgeShadeProps {
  scrolled: Animated.Value;
  hidden: number;
  /** The shade ends with the last of them. */
  rows?: Pick<TableScroll, 'rowsBeyond' | 'scrollHeight'>;
}

/** At the right edge of a table, as long as there are columns beyond it. */
export function EdgeShade({ scrolled, hidden, rows }: EdgeShadeProps) {
  const opacity = scrolled.interpolate({
    inputRange: [Math.max(0, hidden - REACH), hidden],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  const translateY = useMemo(
    () =>
      rows
        ? Animated.subtract(rows.rowsBeyond, rows.scrollHeight).interpolate({
            inputRange: [-1, 0],
            outputRange: [-1, 0],
            extrapolateRight: 'clamp',
          })
        : 0,
    [rows],
  );
  return (
    <View style={styles.edge} testID="更多列">
      <Animated.View style={[styles.shade, { opacity, transform: [{ translateY }] }]}>
        {STRIPS.map((strength) => (
          <View key={strength} style={[styles.strip, { opacity: strength }]} />
        ))}
      </Animated.View>
    </View>
  );
}

/** The shade fades over the last points. */
const REACH = 24;
const STRIPS = [0.03, 0.06, 0.1, 0.15, 0.2];

const styles = StyleSheet.create({
  edge: { position: 'absolute', top: 0, right: 0, bottom: 0, overflow: 'hidden', pointerEvents: 'none' },
  shade: { flex: 1, flexDirection: 'row' },
  strip: { width: 3, backgroundColor: '#1B2A41' },
});
