import { StyleSheet } from 'react-native';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { failureOf, type LoadingFlag } from '~/framework/loading';
import { noteColor } from '~/theme/colors';

export interface SectionLoad {
  flag: LoadingFlag;
  retry: () => void;
}

/** In place of a section's content: what it means that there is none. */
export function EmptySection({ load, text }: { load: SectionLoad; text: string }) {
  if (load.flag === 0) return <Text style={styles.text}>{text}</Text>;
  if (!failureOf(load.flag)) return <Text style={styles.text}>加载中…</Text>;
  return <RetryLine loading={load.flag} onRetry={load.retry} />;
}

const styles = StyleSheet.create({
  text: { fontSize: 16, color: noteColor, textAlign: 'center', marginHorizontal: 16, marginVertical: 20 },
});
