/*
 * Shows the approved output of a project as one accumulated sum over a table of months. A single
 * request brings both parts, so they appear together. As long as there is no data, LoadState takes
 * the whole place below the header and offers the reload.
 */
import { StyleSheet, View } from 'react-native';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { DataList } from '~/components/lists/DataList';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { BluePage } from '~/screens/Payment/Plan/shared/BluePage';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor } from '~/theme/colors';
import { formatNumber } from '~/utils/number';
import { Totals } from './Totals';

/** What was approved of a project's work, month by month. */
export default function DataCenterOutputRecord({ route }: ScreenProps<'DataCenterOutputRecord'>) {
  const { projectId } = useFormProject(route.params);
  const { dataCenterStore } = useStores();
  // The project id stands as the second argument because it is the one thing the request depends
  // on.
  const { data, loading, reload } = useLoaded(() => dataCenterStore.getProductionList({ projectId }), projectId);
  // Data is tested before the loading state: once an answer is there, the table is drawn whatever
  // loading says. The column titles use the same Line component as the months, which keeps both
  // columns aligned.
  return (
    <BluePage>
      {data ? (
        <>
          <Totals list={[{ title: '累计审定产值', amount: data.accumulateOutputAmount }]} />
          <DataList
            data={data.outputItemList}
            emptyCode="content"
            renderHeader={<Line left="月份" right="审定产值" isHeading />}
            renderRow={({ item }) => <Line left={item.month} right={formatNumber(item.outputAmount, '0,0.00', '--')} />}
          />
        </>
      ) : (
        <LoadState loading={loading} onRefresh={reload} />
      )}
    </BluePage>
  );
}

/**
 * The heading is grey on both sides, while in a row of data just the right side is styled, in
 * bold. A month that is null leaves the left side empty, without a placeholder; the right side
 * must be a finished string, so the caller formats the amount and picks its "--".
 */
const Line = ({ left, right, isHeading }: { left?: string | null; right: string; isHeading?: boolean }) => (
  <View style={styles.line}>
    <Text style={isHeading && styles.heading}>{left}</Text>
    <Text style={isHeading ? styles.heading : styles.amount}>{right}</Text>
  </View>
);

const styles = StyleSheet.create({
  line: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  heading: { color: grayTextColor },
  amount: { fontWeight: 'bold' },
});
