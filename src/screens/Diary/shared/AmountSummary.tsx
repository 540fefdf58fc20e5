import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '~/components/text/Text';
import type { Amount } from '~/services/Diary/diary';
import { dangerColor, grayTextColor } from '~/theme/colors';

interface AmountSummaryProps {
  title: string;
  number?: Amount;
  unit?: string | null;
  /** Parts it from the figure before. */
  line?: boolean;
  hint?: boolean;
  /** Was so before a change. */
  isDelete?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One figure of a summary: 计划 12人. */
export function AmountSummary({ title, number, unit, line, hint, isDelete, style }: AmountSummaryProps) {
  const look = [isDelete && styles.deleted, hint && styles.hint];
  return (
    <View style={[styles.summary, style]}>
      {line && <Text style={[styles.gray, look]}>{' | '}</Text>}
      <Text style={[styles.gray, look]}>{`${title} `}</Text>
      <Text style={[styles.number, look]}>{number ?? 0}</Text>
      <Text style={isDelete && styles.deleted}>{unit}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { flexDirection: 'row', alignItems: 'baseline' },
  gray: { color: grayTextColor },
  number: { fontSize: 18, fontWeight: 'bold' },
  hint: { color: dangerColor },
  deleted: { textDecorationLine: 'line-through' },
});
