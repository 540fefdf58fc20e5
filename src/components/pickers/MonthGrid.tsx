import dayjs from 'dayjs';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { fontSizes } from '~/theme/sizes';
import { fixNumber } from '~/utils/calendar';
import { Row } from '../layout/Row';
import { Text } from '../text/Text';

interface MonthGridProps {
  /** 2024-05 */
  month: string;
  rowHeight: number;
  /** Draws a day, 2024-05-10; the month is drawn again when this function changes. */
  renderDay: (dateString: string) => ReactNode;
}

/** The days of one month in weeks that begin on Sunday. */
export const MonthGrid = memo(function MonthGrid({ month, rowHeight, renderDay }: MonthGridProps) {
  const first = dayjs(`${month}-01`);
  return (
    <View style={styles.grid}>
      {Array.from({ length: first.daysInMonth() }, (_, i) => (
        <View
          key={i}
          style={[styles.day, { height: rowHeight }, i === 0 && { marginLeft: `${first.day() * dayWidth}%` }]}
        >
          {renderDay(`${month}-${fixNumber(i + 1)}`)}
        </View>
      ))}
    </View>
  );
});

/** The names of the days, to stand above months. */
export const WeekDayNames = () => (
  <Row style={styles.names}>
    {Array.from('日一二三四五六', (name) => (
      <Text key={name} style={styles.name}>
        {name}
      </Text>
    ))}
  </Row>
);

/** A seventh, and so little less that rounding never breaks a week. */
const dayWidth = 14.28;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  day: { width: `${dayWidth}%` },
  names: {
    justifyContent: 'space-around',
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: '#ededed',
  },
  name: { width: 32, textAlign: 'center', fontSize: fontSizes.note },
});
