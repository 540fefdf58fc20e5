import { StyleSheet } from 'react-native';
import { grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Text } from '../text/Text';

/** The day or month above its rows. */
export const GroupHeader = ({ title }: { title: string }) => (
  <Text accessibilityRole="header" style={styles.title}>
    {title}
  </Text>
);

const styles = StyleSheet.create({
  title: {
    paddingTop: spaces.edge,
    paddingBottom: spaces.s,
    paddingHorizontal: spaces.edge,
    fontSize: fontSizes.note,
    color: grayTextColor,
  },
});
