import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { DayCount } from '~/services/Receiving/receiving';
import { noteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';

/** The day that an order is listed under. */
export const dayOf = ({ date }: { date?: string | null }) =>
  dayjs(date ?? null).isValid() ? (formatDate(date) as string) : undefined;

/** A day in large type, and what follows it in small. */
function dayWords(day: string): [string, string] {
  const [date, today] = [dayjs(day), dayjs()];
  if (date.isSame(today, 'day')) return ['今天', ''];
  if (date.isSame(today.subtract(1, 'day'), 'day')) return ['昨天', ''];
  return [date.format('DD'), date.format(date.year() < today.year() ? ' /MM/YY年' : ' /MM月')];
}

interface DayHeaderProps {
  day: string;
  /** The list, whose answer counts the orders of each day. */
  store: { restResult: { groupDate?: readonly DayCount[] | null } };
}

export const DayHeader = observer(function DayHeader({ day, store }: DayHeaderProps) {
  const [large, small] = dayWords(day);
  const count = store.restResult.groupDate?.find(({ date }) => date === day)?.count;
  return (
    <Row style={styles.day}>
      <Text style={styles.large} accessibilityRole="header">
        {large}
        <Text style={styles.note}>{small}</Text>
      </Text>
      {count ? <Text style={styles.note}>{`共${count}份`}</Text> : null}
    </Row>
  );
});

const styles = StyleSheet.create({
  day: {
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spaces.m,
    paddingTop: spaces.edge,
    paddingBottom: spaces.s,
  },
  large: { fontSize: fontSizes.title, fontWeight: 'bold' },
  note: { fontSize: fontSizes.note, fontWeight: 'normal', color: noteColor },
});
