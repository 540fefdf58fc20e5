import CircleAlert from 'lucide-react-native/icons/circle-alert';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Row } from '../../../components/layout/Row';
import { Text } from '../../../components/text/Text';
import { dangerColor } from '../../../theme/colors';
import { fontSizes, spaces } from '../../../theme/sizes';

/** What is wrong with an invoice, above it. */
export const NoticeBar = ({ title, children }: { title?: string; children: ReactNode }) => (
  <Row style={styles.bar}>
    <CircleAlert size={16} color={dangerColor} />
    <Text style={styles.text}>
      {title ? <Text style={[styles.text, styles.title]}>{title}</Text> : null}
      {children}
    </Text>
  </Row>
);

export const NotRecognised = () => <NoticeBar>未能识别这张发票，请手动填写</NoticeBar>;

const styles = StyleSheet.create({
  bar: { alignItems: 'center', gap: spaces.s, padding: spaces.edge, backgroundColor: '#FFF1F0' },
  text: { flexShrink: 1, fontSize: fontSizes.note, color: dangerColor },
  title: { fontWeight: 'bold' },
});
