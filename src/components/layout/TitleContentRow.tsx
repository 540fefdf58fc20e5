import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '../text/Text';
import { Row } from './Row';

interface TitleContentRowProps {
  title?: ReactNode;
  content?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<TextStyle>;
  /** Marks what must be filled in. */
  isShowStar?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const TitleContentRow = ({
  title,
  content = '',
  titleStyle,
  contentStyle,
  isShowStar = false,
  style,
}: TitleContentRowProps) => (
  <Row style={[styles.row, style]}>
    <Text style={[styles.text, titleStyle]}>
      {isShowStar && <Text style={styles.star}>*</Text>}
      {title}
    </Text>
    <Text style={[styles.text, contentStyle]}>{content}</Text>
  </Row>
);

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  text: { flexShrink: 1, maxWidth: 220, fontSize: 16, color: '#272C47' },
  star: { fontSize: 16, color: '#E80000' },
});
