import { useState } from 'react';
import {
  Image,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import down from '~/assets/arrow_down.png';
import up from '~/assets/arrow_up.png';
import { Text } from '~/components/text/Text';

interface ExpandableTextRowProps {
  text: string;
  style?: StyleProp<ViewStyle>;
}

/** One line of text that a tap shows whole when it is longer. */
export const ExpandableTextRow = (props: ExpandableTextRowProps) => <Measured key={props.text} {...props} />;

function Measured({ text, style }: ExpandableTextRowProps) {
  const [isCollapsed, setCollapsed] = useState(true);
  const [rowWidth, measureRow] = useFirstWidth();
  const [textWidth, measureText] = useFirstWidth();
  const isTooLong = Boolean(rowWidth && textWidth && textWidth >= rowWidth - ARROW - GAP);

  return (
    <TouchableOpacity
      style={style}
      disabled={!isTooLong}
      onPress={() => setCollapsed(!isCollapsed)}
      hitSlop={8}
      accessibilityState={isTooLong ? { expanded: !isCollapsed } : undefined}
    >
      <View style={styles.row} onLayout={measureRow}>
        <Text
          numberOfLines={isCollapsed ? 1 : undefined}
          onLayout={measureText}
          style={[styles.text, isTooLong && styles.fill]}
        >
          {text}
        </Text>
        {isTooLong && <Image source={isCollapsed ? down : up} style={styles.arrow} resizeMode="contain" />}
      </View>
    </TouchableOpacity>
  );
}

/** The arrow takes room from the text, so only the widths without it count. */
function useFirstWidth() {
  const [width, setWidth] = useState<number>();
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setWidth((first) => first || Math.floor(layout.width));
  return [width, measure] as const;
}

const ARROW = 12;
const GAP = 5;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1, fontSize: 16, lineHeight: 24 },
  fill: { flex: 1 },
  arrow: { width: ARROW, height: ARROW, marginLeft: GAP },
});
