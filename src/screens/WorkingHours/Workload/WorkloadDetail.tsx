import { ScrollView, StyleSheet, View } from 'react-native';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { Row } from '~/components/layout/Row';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { sumOf } from '~/utils/amounts';
import { MonthButton } from '../shared/MonthButton';
import { totalOf } from './changes';
import { HourMonth } from './HourMonth';
import { HourRows } from './HourRows';
import { useHourChanges } from './useHourChanges';

/** One worker's hours, day by day. What is changed here goes on to be approved. */
export default function WorkloadDetail({ route: { params } }: ScreenProps<'WorkloadDetail'>) {
  const { workload } = useStores();
  const { teamId, worker, unit = '', confirm } = params;
  const hours = useHourChanges(
    (month) => workload.getWorkloadDetailList({ month, teamId, baseId: worker.baseId }),
    params.month,
  );
  const recorded = hours.known[hours.day];
  useHeaderButton(hours.isChanged && '提交修改', () =>
    navigate('WorkloadModifyContent', {
      updateDict: hours.changes,
      workerList: [worker],
      teamId,
      unit,
      confirm: () => {
        hours.forget();
        hours.reload();
        confirm?.();
      },
    }),
  );

  return (
    <ScrollView>
      <View style={styles.month}>
        <Row style={styles.bar}>
          <MonthButton month={hours.month} ask={hours.askToDrop} onChange={hours.goTo} />
          <Text>{`本月共${sumOf(Object.values(hours.known), totalOf)}${unit}`}</Text>
        </Row>
        <HourMonth
          day={hours.day}
          known={hours.known}
          changes={hours.changes}
          unit={unit}
          onSelect={hours.select}
          onSwipe={hours.swipe}
        />
        <RetryLine loading={hours.loading} onRetry={hours.reload} />
      </View>
      <HourRows
        hours={hours.changes[hours.day] ?? recorded}
        unit={unit}
        canChange={hours.canChange}
        onChange={(kind, value) => hours.change(kind, value, recorded)}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  month: { paddingHorizontal: spaces.m, paddingBottom: spaces.s, backgroundColor: whiteColor },
  bar: { alignItems: 'center', justifyContent: 'space-between' },
});
