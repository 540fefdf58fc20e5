import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '~/components/text/Text';

export const ApprovalSectionTitle = ({ title, style }: { title?: string; style?: StyleProp<TextStyle> }) => (
  <View style={styles.block}>
    <Text style={[styles.title, style]} accessibilityRole="header">
      {title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  block: { minHeight: 50, justifyContent: 'center', paddingHorizontal: 16 },
  title: { fontSize: 16, fontWeight: 'bold' },
});
