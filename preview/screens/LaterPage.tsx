import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { projects } from '../service/data/projects';

/** In place of a page that a feature still to come will bring. */
export default function LaterPage({ route }: ScreenProps<'TeamSummary'>) {
  return (
    <View style={styles.page}>
      <Text>{projects.find(({ id }) => id === route.params.projectId)?.name}</Text>
      <Text note>此功能尚未提供，这里是示例页面</Text>
    </View>
  );
}

const styles = StyleSheet.create({ page: { alignItems: 'center', gap: 8, margin: 24 } });
