import { ActivityIndicator, StyleSheet, TouchableOpacity } from 'react-native';
import { failureOf, type LoadingFlag } from '~/framework/loading';
import { primaryColor } from '~/theme/colors';
import { fontSizes, touchSize } from '~/theme/sizes';
import { Text } from '../text/Text';
import { useSaidHere } from './useSaidHere';

interface RetryLineProps {
  loading: LoadingFlag;
  onRetry: () => void;
}

/** Stands in a short list that still loads, or that failed to and can be tapped to try again. */
export function RetryLine({ loading, onRetry }: RetryLineProps) {
  useSaidHere(failureOf(loading)?.message);
  if (loading === 1) return <ActivityIndicator color={primaryColor} style={styles.line} />;
  if (!failureOf(loading)) return null;
  return (
    <TouchableOpacity style={styles.line} onPress={onRetry} accessibilityRole="button">
      <Text style={styles.text}>加载失败，点击重试</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: touchSize, justifyContent: 'center' },
  text: { fontSize: fontSizes.note, color: primaryColor, textAlign: 'center' },
});
