import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, type TextStyle, TouchableOpacity } from 'react-native';
import { Text } from '~/components/text/Text';
import { brightBlueColor } from '~/theme/colors';

interface ExpandableTextProps {
  children: ReactNode;
  numberOfLines: number;
  style?: StyleProp<TextStyle>;
  toggleStyle?: StyleProp<TextStyle>;
}

/** Is laid out whole and then cut; only if that made it lower can it be opened. */
export function ExpandableText({ children, numberOfLines, style, toggleStyle }: ExpandableTextProps) {
  const [heights, setHeights] = useState<number[]>([]);
  const [isOpen, setOpen] = useState(false);
  const [whole, cut] = heights;

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height && heights.length < 2 && layout.height !== whole) setHeights([...heights, layout.height]);
  };
  return (
    <>
      <Text style={style} numberOfLines={whole && !isOpen ? numberOfLines : undefined} onLayout={measure}>
        {children}
      </Text>
      {cut >= 37 && cut < whole && (
        <TouchableOpacity
          style={styles.toggle}
          hitSlop={14}
          onPress={() => setOpen(!isOpen)}
          accessibilityRole="button"
        >
          <Text style={[styles.toggleText, toggleStyle]}>{isOpen ? '收起' : '点击展开'}</Text>
        </TouchableOpacity>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  toggle: { alignSelf: 'flex-end', marginTop: 4 },
  toggleText: { fontSize: 12, fontWeight: 'bold', color: brightBlueColor },
});
