import { StyleSheet } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';

/** Who made a record, and when. */
export const CreatorTimeFooter = ({
  data,
}: {
  data?: { creatorName?: string | null; gmtCreate?: string | null } | null;
}) => (
  <Row style={styles.line}>
    <Text style={[styles.text, styles.name]}>{`创建人：${data?.creatorName ?? ''}`}</Text>
    <Text style={styles.text}>{`创建时间：${formatDate(data?.gmtCreate, 'YYYY/MM/DD') ?? ''}`}</Text>
  </Row>
);

const styles = StyleSheet.create({
  line: { alignItems: 'center', justifyContent: 'space-between', gap: spaces.s, padding: spaces.edge },
  text: { fontSize: fontSizes.note, color: grayTextColor },
  name: { flexShrink: 1 },
});
