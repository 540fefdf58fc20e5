import { StyleSheet } from 'react-native';
import { Text } from '~/components/text/Text';
import { normalColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

/** The day above its moments or notes. */
export const DayHeading = ({ title }: { title: string }) => (
  <Text accessibilityRole="header" style={styles.title}>
    {title}
  </Text>
);

export const drawDayHeading = (title: string) => <DayHeading title={title} />;

const styles = StyleSheet.create({
  title: { padding: spaces.edge, paddingBottom: spaces.s, fontSize: 20, fontWeight: 'bold', color: normalColor },
});
