import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '~/components/text/Text';
import type { ProblemCounts as Counts } from '~/services/Diary/diary';

interface ProblemCountsProps {
  counts?: Counts | null;
  style?: StyleProp<TextStyle>;
}

/** How many problems were found, and how many are put right. */
export function ProblemCounts({ counts, style }: ProblemCountsProps) {
  const { totalProblems, rectifiedProblems, unrectifiedProblems } = counts ?? {};
  if (!totalProblems || totalProblems < 0) return <Text style={style}>今日未发现问题</Text>;
  return (
    <Text style={style}>
      问题共计 <Text style={styles.figure}>{totalProblems}</Text>条
      {unrectifiedProblems ? (
        <>
          {' | '}已整改 <Text style={styles.figure}>{rectifiedProblems ?? 0}</Text>条{' | '}
          <Text style={styles.open}>未整改 {unrectifiedProblems}条</Text>
        </>
      ) : null}
      {unrectifiedProblems === 0 && '已全部整改'}
    </Text>
  );
}

const styles = StyleSheet.create({
  figure: { fontWeight: 'bold' },
  open: { color: '#FF1515' },
});
