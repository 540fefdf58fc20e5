import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { sections } from './sections';

/** Lists the pages of the gallery, or shows the one named by `section`. */
export default function KitGallery({ route }: ScreenProps<'KitGallery'>) {
  const name = route.params.section ?? '';
  const Section = Object.hasOwn(sections, name) ? sections[name] : undefined;
  if (Section) return <Section />;
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {Object.keys(sections).map((section) => (
        <TouchableOpacity
          key={section}
          style={styles.row}
          onPress={() => push('KitGallery', { section })}
          accessibilityRole="button"
        >
          <Text large>{section}</Text>
        </TouchableOpacity>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { padding: 12, gap: 8 },
  row: { minHeight: 52, justifyContent: 'center', paddingHorizontal: 16, backgroundColor: '#fff', borderRadius: 8 },
});
