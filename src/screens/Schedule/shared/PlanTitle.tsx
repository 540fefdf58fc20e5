import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';

interface PlanTitleProps {
  projectName: string;
  text: string;
  fontWeight?: '500' | 'bold';
}

/** Heads a page with its project's name, of which a long one gives way to the rest. */
export default function PlanTitle({ projectName, text, fontWeight = '500' }: PlanTitleProps) {
  return (
    <View style={styles.title}>
      <Text numberOfLines={1} style={[styles.text, styles.name, { fontWeight }]}>
        {projectName}
      </Text>
      <Text style={[styles.text, { fontWeight }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: 17, color: '#fff' },
  name: { maxWidth: 120 },
});
