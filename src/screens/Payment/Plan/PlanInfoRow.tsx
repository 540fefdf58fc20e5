import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { excessColor, linkColor, normalColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

interface PlanInfoRowProps {
  title: string;
  titleTextColor?: string;
  afterTitle?: ReactNode;
  content?: string | null;
  contextStyle?: StyleProp<TextStyle>;
  afterContent?: ReactNode;
  isLitigation?: boolean;
  /** Before the content. */
  icon?: ComponentType<{ size?: number; color?: string; style?: StyleProp<ViewStyle> }>;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function PlanInfoRow({ titleTextColor = normalColor, icon: Icon, onPress, ...row }: PlanInfoRowProps) {
  const Group = onPress ? TouchableOpacity : View;
  return (
    <Row style={[styles.row, row.style]}>
      <Text style={[styles.text, { color: titleTextColor }]}>{row.title}</Text>
      {row.afterTitle}
      <Group style={styles.group} {...(onPress && { onPress, accessibilityRole: 'button' })}>
        {row.isLitigation && <Text style={styles.litigation}>存在诉讼</Text>}
        {Icon && <Icon size={16} color={linkColor} style={styles.icon} />}
        <Text style={[styles.text, styles.content, row.contextStyle]}>{row.content}</Text>
        {row.afterContent}
      </Group>
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: spaces.s, paddingHorizontal: spaces.m },
  text: { fontSize: fontSizes.body },
  group: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spaces.xs,
    minHeight: touchSize,
    paddingVertical: spaces.s,
  },
  icon: { flexShrink: 0 },
  content: { flexShrink: 1, textAlign: 'right' },
  litigation: { flexShrink: 0, fontSize: fontSizes.note, color: excessColor },
});
