import CircleAlert from 'lucide-react-native/icons/circle-alert';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { dangerColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** What is wrong with an invoice, above it. */
export const NoticeBar = ({ title, text, children }: { title?: string; text: string; children?: ReactNode }) => (
  <Row style={styles.bar}>
    <CircleAlert size={16} color={dangerColor} />
    <Text style={styles.text}>
      {title ? <Text style={[styles.text, styles.title]}>{title}</Text> : null}
      {text}
    </Text>
    {children}
  </Row>
);

export const NotRecognised = ({ onRetry }: { onRetry?: () => void }) => (
  <NoticeBar text="未能识别这张发票，请手动填写">
    {onRetry && (
      <TouchableOpacity style={styles.retry} hitSlop={spaces.edge} onPress={onRetry} accessibilityRole="button">
        <Text style={styles.retryText}>重新识别</Text>
      </TouchableOpacity>
    )}
  </NoticeBar>
);

const styles = StyleSheet.create({
  bar: { alignItems: 'center', gap: spaces.s, padding: spaces.edge, backgroundColor: '#FFF1F0' },
  text: { flexShrink: 1, fontSize: fontSizes.note, color: dangerColor },
  title: { fontWeight: 'bold' },
  retry: { marginLeft: 'auto' },
  retryText: { fontSize: fontSizes.note, color: primaryColor },
});
