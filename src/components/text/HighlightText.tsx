import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { primaryColor } from '~/theme/colors';
import { Row } from '../layout/Row';
import { Text, type TextProps } from './Text';

interface HighlightTextProps extends Omit<TextProps, 'style' | 'children'> {
  name?: string | null;
  search?: string | null;
  style?: StyleProp<TextStyle>;
  /** Whether the search ignores the case of letters. */
  isLower?: boolean;
  foundStyle?: StyleProp<TextStyle>;
}

/** A name with the first place where it has the search term in blue. */
export function HighlightText({ name, search, style, isLower = true, foundStyle, ...rest }: HighlightTextProps) {
  const text = name ?? '';
  const term = search ?? '';
  const at = isLower ? text.toLowerCase().indexOf(term.toLowerCase()) : text.indexOf(term);
  if (!term || at < 0) {
    return (
      <Text {...rest} style={style}>
        {text}
      </Text>
    );
  }

  const end = at + term.length;
  return (
    <Row style={styles.row}>
      <Text {...rest} style={[styles.name, style]}>
        {at > 0 && <Text style={style}>{text.slice(0, at)}</Text>}
        <Text style={[style, styles.found, foundStyle]}>{text.slice(at, end)}</Text>
        {end < text.length && <Text style={style}>{text.slice(end)}</Text>}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center' },
  name: { flexShrink: 1 },
  found: { color: primaryColor },
});
