import { StyleSheet } from 'react-native';
import { Text } from '../../src/components/text/Text';
import type { ScreenProps } from '../../src/navigation/ScreenProps';
import { projects } from '../service/data/projects';

/** In place of a page about a project that a feature still to come will bring. */
export default function LaterPage({ route }: ScreenProps<'TeamSummary'>) {
  return <Text style={styles.text}>{projects.find(({ id }) => id === route.params.projectId)?.name}</Text>;
}

const styles = StyleSheet.create({ text: { margin: 24, textAlign: 'center' } });
