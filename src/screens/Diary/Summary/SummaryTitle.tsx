import { StyleSheet } from 'react-native';
import { Text } from '~/components/text/Text';
import { spaces } from '~/theme/sizes';
import { oldLook } from './oldLook';

interface SummaryTitleProps {
  text: string;
  /** Parts it from what is above. */
  isRuled?: boolean;
  isOld?: boolean;
}

export const SummaryTitle = ({ text, isRuled, isOld }: SummaryTitleProps) => (
  <Text style={[styles.title, isRuled && styles.ruled, isOld && oldLook]} accessibilityRole="header">
    {text}
  </Text>
);

const styles = StyleSheet.create({
  title: { padding: spaces.edge, fontSize: 18, fontWeight: 'bold', color: '#121212' },
  ruled: { borderTopWidth: 1, borderTopColor: '#666666' },
});
