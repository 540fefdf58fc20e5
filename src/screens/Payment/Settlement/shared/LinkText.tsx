import { StyleSheet, TouchableOpacity } from 'react-native';
import { Text } from '~/components/text/Text';

export const LinkText = ({ content, onPress }: { content: string; onPress: () => void }) => (
  <TouchableOpacity hitSlop={12} onPress={onPress} accessibilityRole="link">
    <Text style={styles.text}>{content}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({ text: { fontSize: 14, fontWeight: 'bold', color: '#1677FF', textAlign: 'center' } });
