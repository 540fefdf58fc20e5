import { StyleSheet } from 'react-native';
import { Row } from '~/components/layout/Row';
import { DayBadge } from '~/components/text/DayBadge';
import { Text } from '~/components/text/Text';
import type { CountdownItem } from '~/services/SiteCircle/countdown';
import { grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { daysOf } from './countdownRules';

/** How long there is for a countdown, or how late it is. */
export function DaysLeft({ item }: { item: CountdownItem }) {
  const left = daysOf(item);
  if (!left) return <Text style={styles.word}>-</Text>;
  return (
    <Row style={styles.row}>
      <Text style={styles.word}>{left.prefix}</Text>
      <DayBadge props={{ days: left.days, isOvertimeStatus: left.isLate }} />
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: spaces.xs },
  word: { fontSize: fontSizes.note, color: grayTextColor },
});
