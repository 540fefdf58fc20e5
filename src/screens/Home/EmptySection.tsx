import { StyleSheet, TouchableOpacity } from 'react-native';
import { Text } from '../../components/Text';

export interface SectionLoad {
  state: 'loading' | 'loaded' | 'failed';
  retry: () => void;
}

/** In place of a section's content: what it means that there is none. */
export function EmptySection({ load, text }: { load: SectionLoad; text: string }) {
  if (load.state === 'loaded') return <Text style={styles.text}>{text}</Text>;
  if (load.state === 'loading') return <Text style={styles.text}>加载中…</Text>;
  return (
    <TouchableOpacity onPress={load.retry} accessibilityRole="button">
      <Text style={styles.text}>没有加载成功，点击重试</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 16, color: '#999999', textAlign: 'center', marginHorizontal: 16, marginVertical: 20 },
});
