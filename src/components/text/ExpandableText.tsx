import ChevronDownIcon from 'lucide-react-native/icons/chevron-down';
import ChevronUpIcon from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { primaryColor } from '~/theme/colors';
import { Row } from '../layout/Row';
import { Text } from './Text';

interface ExpandableTextProps {
  text?: string | null;
  lines?: number;
  size?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

interface TextLine {
  text: string;
  width: number;
}

const BUTTON_WIDTH = 50;

/** A text of which a few lines are shown until the person wants the rest. Another text is measured anew. */
export const ExpandableText = (props: ExpandableTextProps) => <MeasuredText key={props.text} {...props} />;

function MeasuredText({ text, lines = 3, size = 15, style, textStyle }: ExpandableTextProps) {
  const [all, setAll] = useState<readonly TextLine[]>();
  const [isOpen, setOpen] = useState(false);
  const look = [{ fontSize: size }, textStyle];
  if (!all || all.length <= lines) {
    return (
      <View style={style}>
        <Text style={look} onTextLayout={({ nativeEvent }) => setAll(all ?? nativeEvent.lines)}>
          {text ?? ''}
        </Text>
      </View>
    );
  }
  const { head, tail } = cut(all, isOpen ? undefined : lines);
  const Icon = isOpen ? ChevronUpIcon : ChevronDownIcon;
  return (
    <View style={style}>
      <Text style={look}>{head}</Text>
      <Row style={styles.last}>
        <Text numberOfLines={1} style={[styles.tail, look]}>
          {tail}
        </Text>
        <TouchableOpacity
          style={styles.toggle}
          hitSlop={12}
          onPress={() => setOpen(!isOpen)}
          accessibilityRole="button"
        >
          <Text style={[styles.toggleText, { fontSize: size }]}>{isOpen ? '收起' : '展开'}</Text>
          <Icon size={14} color={primaryColor} />
        </TouchableOpacity>
      </Row>
    </View>
  );
}

/** The button stands on the line of the tail. */
export function cut(all: readonly TextLine[], lines?: number) {
  const join = (part: readonly TextLine[]) => part.map(({ text }) => text).join('');
  if (lines) return { head: join(all.slice(0, lines)).trimEnd(), tail: join(all.slice(lines)) };
  const last = all[all.length - 1];
  if (last.width + BUTTON_WIDTH > all[0].width) return { head: join(all), tail: '' };
  return { head: join(all.slice(0, -1)).trimEnd(), tail: last.text };
}

const styles = StyleSheet.create({
  last: { alignItems: 'center' },
  tail: { flex: 1 },
  toggle: { minWidth: BUTTON_WIDTH, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  toggleText: { color: primaryColor },
});
