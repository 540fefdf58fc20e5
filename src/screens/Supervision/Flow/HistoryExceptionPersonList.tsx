/*
 * Shows the people tied to a project's exceptions over its history, below two totals and a chart.
 * One load for the project fills all of these, and pressing the list header merely flips a flag.
 * Rows are derived from the loaded users and that flag on each render, so the chosen direction
 * outlives a reload.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { RefreshList } from '~/components/lists/RefreshList';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor, whiteColor } from '~/theme/colors';
import { ExceptionListHeader } from './ExceptionListHeader';
import { ExceptionPersonRow } from './ExceptionPersonRow';
import { FigureCard } from './FigureCard';
import { StatisticChart } from './StatisticChart';

/** Who has ever had to do with a project's exceptions. */
export default function HistoryExceptionPersonList({ route: { params } }: ScreenProps<'HistoryExceptionPersonList'>) {
  const { superviseStore } = useStores();
  const { projectId } = useFormProject(params);
  const load = useLoaded(() => superviseStore.fetchSupervisionHistoryPerson({ projectId }), projectId);
  // Reversal works on a copy, since reverse changes an array in place and would turn the loaded
  // users round again on each render. Counts are not compared: 3, 1 becomes 1, 3 because it was
  // delivered that way.
  const [isReversed, setReversed] = useState(false);
  // Without data all three are undefined, which gives zeros in the card and no chart.
  const { summary, statistical, users } = load.data ?? {};
  return (
    <RefreshList
      load={load}
      data={isReversed ? [...(users ?? [])].reverse() : users}
      style={styles.page}
      renderHeader={
        <>
          <View style={styles.heading}>
            <FigureCard
              title="累计异常人员情况"
              list={[
                { label: '异常数(个）', value: summary?.nodeCount },
                { label: '异常人员(人）', value: summary?.userCount },
              ]}
            />
            <StatisticChart statistical={statistical} barWidth={0.4} showNum={6} />
          </View>
          <ExceptionListHeader
            leftText="异常人员"
            rightText="异常数"
            isOpen={isReversed}
            onPress={() => setReversed(!isReversed)}
          />
        </>
      }
      renderRow={({ item }) => <ExceptionPersonRow person={item} text={item.count ?? '-'} />}
    />
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: newBackgroundColor },
  heading: { marginTop: 15, backgroundColor: whiteColor },
});
