import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';
import { Text } from '~/components/text/Text';
import { fontSizes } from '~/theme/sizes';

/** A day as a large and a small part. */
export function dateParts(date: string | null | undefined, now = dayjs()): [large: string, small?: string] {
  const day = dayjs(date || null);
  if (!day.isValid()) return ['-'];
  const ahead = day.startOf('day').diff(now.startOf('day'), 'day');
  if (Math.abs(ahead) <= 1) return [['昨天', '今天', '明天'][ahead + 1]];
  if (ahead > 1 && ahead < 7) return [`${day.isSame(now, 'week') ? '本' : '下'}${day.format('ddd')}`];
  return [day.format('DD'), day.format(ahead <= -7 && day.year() < now.year() ? '/MM/YY年' : '/MM月')];
}

export function DateGroupLabel({ date }: { date?: string | null }) {
  const [large, small] = dateParts(date);
  return (
    <Text style={styles.large}>
      {large}
      <Text style={styles.small}>{small}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  large: { fontSize: 20, fontWeight: 'bold' },
  small: { fontSize: fontSizes.small, fontWeight: 'bold' },
});
