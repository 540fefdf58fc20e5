import { Animated, StyleSheet, View } from 'react-native';

/** At the right edge of a table, as long as there are columns beyond it. */
export function EdgeShade({ scrolled, hidden }: { scrolled: Animated.Value; hidden: number }) {
  const opacity = scrolled.interpolate({
    inputRange: [Math.max(0, hidden - REACH), hidden],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View pointerEvents="none" style={[styles.shade, { opacity }]} testID="更多列">
      {STRIPS.map((strength) => (
        <View key={strength} style={[styles.strip, { opacity: strength }]} />
      ))}
    </Animated.View>
  );
}

/** The shade fades over the last points. */
const REACH = 24;
const STRIPS = [0.03, 0.06, 0.1, 0.15, 0.2];

const styles = StyleSheet.create({
  shade: { position: 'absolute', top: 0, right: 0, bottom: 0, flexDirection: 'row' },
  strip: { width: 3, backgroundColor: '#1B2A41' },
});
