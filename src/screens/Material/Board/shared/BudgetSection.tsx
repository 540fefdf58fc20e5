import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { AccentSectionHeader } from '~/components/layout/AccentSectionHeader';
import { Text } from '~/components/text/Text';
import { StackedBarChart } from '~/screens/DataCenter/shared/StackedBarChart';
import type { StackedBar } from '~/screens/DataCenter/shared/stackedBars';
import { dangerColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import type { Risk } from './figures';

interface BudgetSectionProps {
  title?: string;
  bars: readonly StackedBar[];
  isFormat?: boolean;
  risks: readonly Risk[];
  isNumbered?: boolean;
  /** Opens the materials beyond the budget. */
  onLink: () => void;
}

/** The budget against the purchases, and what is risky about them. */
export const BudgetSection = ({
  title = '预算材料数与实际材料数对比',
  bars,
  isFormat,
  risks,
  isNumbered,
  onLink,
}: BudgetSectionProps) => (
  <View>
    <AccentSectionHeader label={title} isBottomBorder={false} />
    <View style={styles.chart}>
      <StackedBarChart list={bars} isFormat={isFormat} />
      {risks.length > 0 && (
        <View style={styles.risks}>
          <Text bolder style={styles.risk}>
            {isNumbered ? '风险提示' : '风险提示：'}
          </Text>
          {risks.map(({ text, hasLink }, i) => (
            <View key={text}>
              <Text style={styles.risk}>
                {isNumbered && `${i + 1}.`}
                {text}
              </Text>
              {hasLink && (
                <TouchableOpacity onPress={onLink} hitSlop={12} accessibilityRole="button">
                  <Text style={[styles.risk, styles.link]}>点此去关联</Text>
                </TouchableOpacity>
              )}
            </View>
          ))}
        </View>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  chart: { padding: spaces.xs, paddingBottom: spaces.edge },
  risks: {
    marginTop: spaces.edge,
    marginHorizontal: spaces.s,
    padding: spaces.edge,
    gap: spaces.xs,
    borderWidth: 1,
    borderColor: dangerColor,
    borderRadius: 4,
  },
  risk: { fontSize: fontSizes.note, lineHeight: 20, color: dangerColor },
  link: { color: primaryColor },
});
