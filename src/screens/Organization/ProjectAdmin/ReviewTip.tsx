import Info from 'lucide-react-native/icons/info';
import { StyleSheet } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

export const ReviewTip = () => (
  <Row style={styles.ground}>
    <Row style={styles.band}>
      <Info size={16} color={primaryColor} />
      <Text style={styles.text}>开启后，项目成员邀请他人加入，需项目管理员确认</Text>
    </Row>
  </Row>
);

const styles = StyleSheet.create({
  ground: { backgroundColor: whiteColor },
  band: {
    flex: 1,
    minHeight: 32,
    alignItems: 'center',
    gap: spaces.xs,
    paddingHorizontal: 15,
    backgroundColor: '#599EF814',
  },
  text: { flexShrink: 1, fontSize: fontSizes.note, color: primaryColor },
});
