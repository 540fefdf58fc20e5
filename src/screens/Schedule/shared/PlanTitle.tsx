import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';

/** Heads a page with its project's name, of which a long one gives way to the rest. */
export default function PlanTitle({ projectName, text }: { projectName: string; text: string }) {
  return (
    <View style={styles.title}>
      <Text numberOfLines={1} style={[styles.text, styles.name]}>
        {projectName}
      </Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: 17, fontWeight: '500', color: '#fff' },
  name: { maxWidth: 120 },
});
