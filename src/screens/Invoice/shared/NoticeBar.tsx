import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet } from 'react-native';
import { Row } from '../../../components/layout/Row';
import { Text } from '../../../components/text/Text';
import { dangerColor } from '../../../theme/colors';
import { fontSizes, spaces } from '../../../theme/sizes';

/** What is wrong with an invoice, above it. */
export const NoticeBar = ({ title, text }: { title?: string; text: string }) => (
  <Row style={styles.bar}>
    <CircleAlert size={16} color={dangerColor} />
    <Text style={styles.text}>
      {title ? <Text style={[styles.text, styles.title]}>{title}</Text> : null}
      {text}
    </Text>
  </Row>
);

export const NotRecognised = () => <NoticeBar text="未能识别这张发票，请手动填写" />;

const styles = StyleSheet.create({
  bar: { alignItems: 'center', gap: spaces.s, padding: spaces.edge, backgroundColor: '#FFF1F0' },
  text: { flexShrink: 1, fontSize: fontSizes.note, color: dangerColor },
  title: { fontWeight: 'bold' },
});
