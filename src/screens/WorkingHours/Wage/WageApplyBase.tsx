import { StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { DataList } from '~/components/lists/DataList';
import { LoadState } from '~/components/states/LoadState';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { sumOf } from '~/utils/amounts';
import { Amount, ApplicationHead, SalaryTypeBadge, WorkerName } from './parts';
import { useApplying } from './useApplying';
import { WageRemarkFooter } from './WageRemarkFooter';
import { WageWorkerCard } from './WageWorkerCard';

/** The base wages that the service has worked out for the chosen workers. */
export default function WageApplyBase({ route: { key, params } }: ScreenProps<'WageApplyBase'>) {
  const { wage } = useStores();
  const { teamInfo, month, checkedList, firstKey = key } = params;
  const baseIds = checkedList.map(({ baseId }) => baseId);
  const { teamId } = teamInfo;
  const { data, isLoaded, loading, reload } = useLoaded(
    () => wage.getApplyBaseWages({ baseIds, teamId, month }),
    [baseIds, teamId, month],
  );
  const apply = useApplying(firstKey);
  if (!isLoaded || !data) return <LoadState loading={loading} onRefresh={reload} />;

  const total = sumOf(data, 'baseWages');
  return (
    <View style={styles.page}>
      <ApplicationHead total={total} month={month} team={teamInfo} />
      <DataList
        data={data}
        rowKey="baseId"
        emptyCode="content"
        renderRow={({ item }) => (
          <WageWorkerCard
            left={
              <>
                <WorkerName name={item.name} />
                <SalaryTypeBadge line={item} />
              </>
            }
            right={<Amount value={item.baseWages} />}
            lines={[
              `上工时间：${item.workingHours ?? '-'}${item.workingUnitText ?? ''}，基本工资： ${item.salaryPrice ?? '-'}元/${item.workingUnitText ?? '-'}`,
            ]}
          />
        )}
      />
      <WageRemarkFooter
        onConfirm={(remark) =>
          apply({
            total,
            count: data.length,
            send: () => wage.applyBaseAdd(teamInfo, month, remark, data),
          })
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
