import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { fontSizes } from '~/theme/sizes';
import { taskStatusOf } from './taskStatus';

export function SafetyTaskStatusTag({ type }: { type?: number | null }) {
  const { title, color, background } = taskStatusOf(type);
  return (
    <View style={[styles.tag, { backgroundColor: background }]}>
      <Text style={[styles.text, { color }]}>{title}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { width: 52, height: 20, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: fontSizes.small },
});
