import CircleAlert from 'lucide-react-native/icons/circle-alert';
import Paperclip from 'lucide-react-native/icons/paperclip';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Row } from '~/components/layout/Row';
import { pressPreview } from '~/components/media/previews';
import { Text } from '~/components/text/Text';
import { grayTextColor, linkColor, primaryColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';
import type { UploadedFile } from '~/utils/files';

interface PayDetailRowProps {
  title: ReactNode;
  content?: string | number | null;
  /** In place of the content. */
  children?: ReactNode;
  /** Makes the content a link. */
  onPress?: () => void;
  /** Adds a hint mark after the title. */
  onShowInfo?: () => void;
  titleTextColor?: string;
  contentTextColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** One fact of a payment. It brings no room at its sides. */
export function PayDetailRow({ title, content, children, onPress, onShowInfo, style, ...colors }: PayDetailRowProps) {
  const color = colors.contentTextColor ?? (onPress ? primaryColor : '#272C47');
  const Box = onPress ? TouchableOpacity : View;
  return (
    <Box style={[styles.row, style]} {...(onPress && { onPress, accessibilityRole: 'link' })}>
      <Row style={styles.title}>
        <Text style={[styles.text, { color: colors.titleTextColor ?? grayTextColor }]}>{title}</Text>
        {onShowInfo && (
          <TouchableOpacity hitSlop={14} onPress={onShowInfo} accessibilityRole="button" accessibilityLabel="查看说明">
            <CircleAlert size={16} color={linkColor} />
          </TouchableOpacity>
        )}
      </Row>
      <View style={styles.content}>
        {children ?? (
          <Text style={[styles.text, styles.right, { color }]}>{content || content === 0 ? content : '-'}</Text>
        )}
      </View>
    </Box>
  );
}

export const PayAttachmentRow = ({ items, item }: { items: readonly UploadedFile[]; item: UploadedFile }) => (
  <TouchableOpacity style={styles.file} onPress={() => pressPreview(items, item)} accessibilityRole="link">
    <Paperclip size={14} color={linkColor} />
    <Text style={styles.name}>{item.name || '附件'}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spaces.m, minHeight: touchSize, paddingVertical: 11 },
  title: { alignItems: 'center', gap: spaces.xs },
  content: { flex: 1, alignItems: 'flex-end' },
  text: { fontSize: 16, lineHeight: 22 },
  right: { textAlign: 'right' },
  file: { flexDirection: 'row', alignItems: 'center', gap: spaces.xs, maxWidth: '100%', paddingBottom: spaces.edge },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 22, color: linkColor },
});
