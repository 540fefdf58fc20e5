import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateStrip } from '~/components/pickers/DateStrip';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { getCountdownCalendar } from '~/services/SiteCircle/countdown';
import { grayTextColor, normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface DailyRecordCalendarProps {
  /** The chosen day. */
  date: string;
  /** Its month is counted again when it changes. */
  refreshData: unknown;
  btnListener: (date: string) => void;
}

/** How many countdowns were dealt with on each day. */
export function DailyRecordCalendar({ date, refreshData, btnListener }: DailyRecordCalendarProps) {
  // A day without a record has none only once the service has counted its month.
  const [counted, setCounted] = useState<readonly string[]>([]);
  const [failure, setFailure] = useState<Error>();
  const [attempts, setAttempts] = useState(0);
  const loadCounts = async (months: string[]) => {
    setFailure(undefined);
    try {
      const days = await getCountdownCalendar(months);
      setCounted((others) => [...new Set([...others, ...months])]);
      return days;
    } catch (error) {
      setFailure(error as Error);
      throw error;
    }
  };
  return (
    <View style={styles.block}>
      <Text style={styles.title}>每日处理记录</Text>
      <DateStrip
        key={attempts}
        light
        value={date}
        onChange={btnListener}
        refreshData={refreshData}
        api={loadCounts}
        dateKey="date"
        renderItemStatus={({ count }, flags) => (count ? <Mark {...flags} text={`${count}单`} /> : null)}
        renderDefaultStatus={({ item, date: day = item?.dateString, isSelected }) =>
          day && counted.includes(day.slice(0, 7)) ? <Mark isSelected={isSelected} text="0单" /> : null
        }
      />
      {failure && <RetryLine loading={failure} onRetry={() => setAttempts(attempts + 1)} />}
    </View>
  );
}

const Mark = ({ text, isSelected }: { text: string; isSelected: boolean }) => (
  <Text style={[styles.mark, isSelected && styles.chosen]}>{text}</Text>
);

const styles = StyleSheet.create({
  block: { paddingTop: spaces.edge, backgroundColor: whiteColor },
  title: { paddingHorizontal: spaces.edge, fontSize: fontSizes.title, fontWeight: 'bold', color: normalColor },
  mark: { fontSize: fontSizes.small, color: grayTextColor },
  chosen: { color: whiteColor },
});
