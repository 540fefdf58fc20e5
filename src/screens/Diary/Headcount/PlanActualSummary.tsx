import { StyleSheet } from 'react-native';
import { Text } from '~/components/text/Text';
import { grayTextColor, normalColor } from '~/theme/colors';
import { DINProBoldFont, fontSizes, spaces } from '~/theme/sizes';

interface PlanActualSummaryProps {
  plan?: number;
  actual?: number;
  unit: string;
}

/** What a table comes to, in one line. */
export const PlanActualSummary = ({ plan = 0, actual = 0, unit }: PlanActualSummaryProps) => (
  <Text style={styles.line}>
    计划 <Text style={styles.figure}>{plan}</Text>
    {unit} | 实际 <Text style={styles.figure}>{actual}</Text>
    {unit}
  </Text>
);

const styles = StyleSheet.create({
  line: { marginTop: spaces.xs, fontSize: fontSizes.note, color: grayTextColor },
  figure: { fontSize: 18, fontFamily: DINProBoldFont, color: normalColor },
});
