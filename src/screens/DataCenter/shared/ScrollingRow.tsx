import { type ReactNode, useMemo, useState } from 'react';
import { Animated, type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EdgeShade } from '~/components/table/EdgeShade';

interface ScrollingRowProps {
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Scrolls sideways where it has to, and shows that by a shade at its end. */
export function ScrollingRow({ contentStyle, children }: ScrollingRowProps) {
  const [scrolled] = useState(() => new Animated.Value(0));
  const [width, setWidth] = useState(0);
  const [contentWidth, setContentWidth] = useState(0);
  const onScroll = useMemo(
    () => Animated.event([{ nativeEvent: { contentOffset: { x: scrolled } } }], { useNativeDriver: true }),
    [scrolled],
  );
  const hidden = contentWidth - width;
  return (
    <View style={styles.row} onLayout={({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width)}>
      <Animated.ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onContentSizeChange={setContentWidth}
        contentContainerStyle={contentStyle}
      >
        {children}
      </Animated.ScrollView>
      {width > 0 && hidden > 1 && <EdgeShade scrolled={scrolled} hidden={hidden} />}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexShrink: 1 } });
