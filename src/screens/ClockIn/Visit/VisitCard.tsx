/*
 * Holds the layout that the salespeople, their days and the detail of a day have in common.
 * VisitCard puts whatever lines it is given beside a picture, and DailyLines fills it with a date
 * and four counts. The screens pass their data in as props, and nothing is loaded or kept here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { RoundedAvatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import type { VisitDaily } from '~/services/ClockIn/visit';
import { whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';

interface VisitCardProps {
  avatar?: string | null;
  /**
   * Decides more than the press: without it the card is disabled, isn't announced as a button, and
   * takes the band style that runs from edge to edge.
   */
  onPress?: () => void;
  children: ReactNode;
}

/** Somebody's picture with three lines beside it. */
export const VisitCard = ({ avatar, onPress, children }: VisitCardProps) => (
  <TouchableOpacity
    style={[styles.card, !onPress && styles.band]}
    disabled={!onPress}
    onPress={onPress}
    accessibilityRole={onPress ? 'button' : undefined}
  >
    <RoundedAvatar isAvatar src={avatar} style={styles.avatar} />
    <View style={styles.lines}>{children}</View>
  </TouchableOpacity>
);

/** A day with how many of the visited companies intend what. */
export const DailyLines = ({ daily }: { daily: Partial<VisitDaily> }) => (
  <>
    <Text style={styles.line}>
      拜访日期: <Text style={styles.value}>{daily.visitDate ? String(formatDate(daily.visitDate)) : '-'}</Text>
    </Text>
    <View style={styles.pair}>
      <Count label="有意向" count={daily.intentionNumber} />
      <Count label="一般意向" count={daily.generalIntentionNumber} />
    </View>
    <View style={styles.pair}>
      <Count label="无意向" count={daily.unIntentionNumber} />
      <Count label="无效拜访" count={daily.invalidNumber} />
    </View>
  </>
);

/**
 * A count of 0 is shown as 0, and a dash stands for null or undefined. Two counts share a line,
 * and flex gives each of them half of it, so the columns line up across both lines.
 */
const Count = ({ label, count }: { label: string; count?: number | null }) => (
  <Text style={[styles.line, styles.count]}>
    {label}: <Text style={styles.value}>{count ?? '-'}</Text>
  </Text>
);

/**
 * The band style has to follow card in the style array, as the later entry wins: it sets the
 * margins and the corner radius back to 0 and keeps the padding and the colour.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.edge,
    marginTop: spaces.s,
    marginHorizontal: spaces.edge,
    padding: spaces.edge,
    borderRadius: 8,
    backgroundColor: whiteColor,
  },
  band: { marginTop: 0, marginHorizontal: 0, borderRadius: 0 },
  avatar: { width: 60, height: 60 },
  lines: { flex: 1, gap: spaces.xs },
  pair: { flexDirection: 'row' },
  count: { flex: 1 },
  line: { fontSize: fontSizes.body },
  value: { fontSize: 15, fontWeight: 'bold' },
});
