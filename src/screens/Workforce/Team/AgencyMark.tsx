import BadgeCheck from 'lucide-react-native/icons/badge-check';
import { StyleSheet } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { warningColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** Marks who stands in for the team's leader. */
export const AgencyMark = () => (
  <Row style={styles.mark}>
    <BadgeCheck size={14} color={warningColor} />
    <Text style={styles.text}>代班长</Text>
  </Row>
);

const styles = StyleSheet.create({
  mark: { alignItems: 'center', marginHorizontal: spaces.s },
  text: { marginLeft: 2, fontSize: fontSizes.small, color: warningColor },
});
