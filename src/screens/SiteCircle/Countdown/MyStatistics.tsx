import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Divider, SectionGap } from '~/components/layout/Dividers';
import { NoContentView } from '~/components/states/NoContentView';
import { RetryLine } from '~/components/states/RetryLine';
import { push } from '~/navigation/navigate';
import { getCountdownCountByUser, getCountdownListByOneDay } from '~/services/SiteCircle/countdown';
import { spaces } from '~/theme/sizes';
import { getToday } from '~/utils/date';
import { CountdownRow } from './CountdownRow';
import { useCountdownLinks } from './countdownRules';
import { DailyRecordCalendar } from './DailyRecordCalendar';
import { StatisticsSummaryCard } from './StatisticsSummaryCard';

/** The person's totals, and what was to be done on the chosen day. */
export function MyStatistics() {
  const [date, setDate] = useState(getToday);
  const [returns, setReturns] = useState(0);
  const totals = useLoaded(getCountdownCountByUser);
  const day = useLoaded(() => getCountdownListByOneDay(date), date);
  const { openItem } = useCountdownLinks();
  useShownAgain(() => {
    setReturns(returns + 1);
    totals.reload();
    day.reload();
  });

  return (
    <ScrollView>
      <SectionGap />
      <StatisticsSummaryCard load={totals} btnListener={() => push('StatisticsPerson')} />
      <SectionGap />
      <DailyRecordCalendar date={date} refreshData={returns} btnListener={setDate} />
      <Divider />
      {day.isLoaded ? (
        day.data?.map((item) => (
          <View key={item.id}>
            <CountdownRow item={item} onPress={openItem} />
            <Divider />
          </View>
        ))
      ) : (
        <View style={styles.state}>
          <RetryLine loading={day.loading} onRetry={day.reload} />
        </View>
      )}
      {day.isLoaded && !day.data?.length && <NoContentView textTips="无处理事项" />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ state: { padding: spaces.l, alignItems: 'center' } });
