import { StyleSheet } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { DataList } from '~/components/lists/DataList';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { BASE, BONUS } from '~/services/WorkingHours/wage';
import { useStores } from '~/stores/useStores';
import { grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Amount, SalaryTypeBadge, WorkerName } from './parts';
import { WageWorkerCard } from './WageWorkerCard';

/** What an application pays to each worker. */
export default function WageLaborDetail({ route: { params } }: ScreenProps<'WageLaborDetail'>) {
  const { wage } = useStores();
  const { id, type, key } = params;
  const paymentType = type ? Number(type) : key === 'achBonusApply' ? BONUS : BASE;
  const { data, loading, reload } = useLoaded(() => wage.getWageLaborDetail(paymentType, id), [paymentType, id]);
  return (
    <LoadState loading={loading} onRefresh={reload}>
      {() => (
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
                  {item.remarks ? <Text style={styles.remark}>{item.remarks}</Text> : null}
                </>
              }
              right={<Amount value={item.paymentMoney} />}
              lines={
                paymentType === BONUS
                  ? []
                  : [
                      `上工时间：${item.workingHours ?? '-'}${item.workingUnitText ?? ''}， 基本工资单价：${item.salaryPrice ?? '-'}元/${item.workingUnitText ?? '-'}`,
                    ]
              }
            />
          )}
        />
      )}
    </LoadState>
  );
}

const styles = StyleSheet.create({
  remark: {
    flexShrink: 1,
    paddingHorizontal: spaces.s,
    borderRadius: 10,
    fontSize: fontSizes.small,
    color: grayTextColor,
    backgroundColor: '#F4F4F4',
    overflow: 'hidden',
  },
});
