import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { Loaded } from '~/components/hooks/useLoaded';
import { Chevron } from '~/components/layout/Chevron';
import { Row } from '~/components/layout/Row';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { DinText } from '~/screens/SiteCircle/shared/DinText';
import type { CountdownUserTotals } from '~/services/SiteCircle/countdown';
import { grayTextColor, normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface StatisticsSummaryCardProps {
  load: Loaded<CountdownUserTotals | null>;
  btnListener: () => void;
}

const figures = [
  { label: '已超时(条)', field: 'unprocessedTimeOtNum', color: '#FF1515FF' },
  { label: '未超时(条)', field: 'unprocessedNoTimeOtNum', color: '#121212FF' },
  { label: '已处理(条)', field: 'handledNum', color: '#121212FF' },
] as const;

/** The person's countdowns in three figures. */
export const StatisticsSummaryCard = ({ load, btnListener }: StatisticsSummaryCardProps) => (
  <TouchableOpacity
    style={styles.card}
    onPress={btnListener}
    // While it failed to load, the button is the one to try again.
    accessibilityRole={load.isLoaded ? 'button' : undefined}
  >
    <Row style={styles.head}>
      <Text style={styles.title}>汇总</Text>
      <Chevron />
    </Row>
    {load.isLoaded ? (
      <Row>
        {figures.map(({ label, field, color }) => (
          <View key={field} style={styles.figure}>
            <DinText isBold style={[styles.number, { color }]}>
              {load.data?.[field] ?? 0}
            </DinText>
            <Text style={styles.label}>{label}</Text>
          </View>
        ))}
      </Row>
    ) : (
      <RetryLine loading={load.loading} onRetry={load.reload} />
    )}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  card: { gap: spaces.edge, padding: spaces.edge, backgroundColor: whiteColor },
  head: { alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: fontSizes.title, fontWeight: 'bold', color: normalColor },
  figure: { flex: 1, alignItems: 'center', gap: spaces.xs },
  number: { fontSize: 26 },
  label: { fontSize: fontSizes.note, color: grayTextColor },
});
