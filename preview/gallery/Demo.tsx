import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { primaryColor } from '~/theme/colors';

/** A page of the gallery; put `Demo`s into it. */
export const DemoPage = ({ children }: { children: ReactNode }) => (
  <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
    {children}
  </ScrollView>
);

/** One component under its name. */
export const Demo = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <Text note>{title}</Text>
    <View style={styles.card}>{children}</View>
  </View>
);

/** For what has to be opened first. */
export const DemoButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity style={styles.button} onPress={onPress} accessibilityRole="button">
    <Text style={styles.buttonText}>{text}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  page: { padding: 12, gap: 16, paddingBottom: 60 },
  card: { marginTop: 6, padding: 12, backgroundColor: '#fff', borderRadius: 8 },
  button: { minHeight: 44, justifyContent: 'center' },
  buttonText: { color: primaryColor },
});
