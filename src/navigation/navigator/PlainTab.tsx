import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { newBackgroundColor } from '~/theme/colors';

/** A page with the tab's title, until the tab has a screen of its own. */
export const createPlainTab = (title: string) => () => (
  <View style={styles.page}>
    <Text style={styles.title}>{title}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: newBackgroundColor },
  title: { fontSize: 17, fontWeight: 'bold' },
});
