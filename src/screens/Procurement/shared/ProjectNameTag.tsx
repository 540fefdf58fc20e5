import Building from 'lucide-react-native/icons/building';
import { StyleSheet } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { containerBackgroundColor, grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

export const ProjectNameTag = ({ name }: { name?: string | null }) =>
  name ? (
    <Row style={styles.pill}>
      <Building size={12} color={grayTextColor} />
      <Text style={styles.name} numberOfLines={1}>
        {name}
      </Text>
    </Row>
  ) : null;

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    flexShrink: 1,
    maxWidth: '100%',
    gap: spaces.xs,
    paddingHorizontal: spaces.s,
    paddingVertical: spaces.xs,
    borderRadius: 12,
    backgroundColor: containerBackgroundColor,
  },
  name: { flexShrink: 1, fontSize: fontSizes.small, color: grayTextColor },
});
