import { ScrollView } from 'react-native';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ListSection } from '~/screens/Workforce/shared/ListSection';
import { useStores } from '~/stores/useStores';
import { sumOf } from '~/utils/amounts';
import { totalOf } from './changes';
import { HourMonth } from './HourMonth';
import { HourRows } from './HourRows';
import { UpdateLines } from './UpdateLog';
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
      <HourMonth hours={hours} unit={unit}>
        <Text>{`本月共${hours.loading === 0 ? sumOf(Object.values(hours.known), totalOf) : '-'}${unit}`}</Text>
      </HourMonth>
      <HourRows
        hours={hours.changes[hours.day] ?? recorded ?? {}}
        unit={unit}
        canChange={hours.canChange}
        onChange={(kind, value) => hours.change(kind, value, recorded)}
      />
      {hours.updates.length > 0 && (
        <ListSection title="修改记录" note="审批通过后生效">
          <UpdateLines updates={hours.updates} />
        </ListSection>
      )}
    </ScrollView>
  );
}
