import { useLoaded } from '~/components/hooks/useLoaded';
import { navigate } from '~/navigation/navigate';
import { useStores } from '~/stores/useStores';
import { WageList } from './WageList';
import { WageSummaryHeader } from './WageSummaryHeader';

/** The person's own wages, by month. */
export default function WagePersonal() {
  const { wage } = useStores();
  const load = useLoaded(() => wage.getSummaryWorkerList());
  return (
    <WageList
      load={load}
      data={load.data?.list}
      rowKey="month"
      nameOf={({ month }) => month}
      onPress={({ month }) => navigate('WagePersonalDetail', { month: month ?? undefined })}
      header={<WageSummaryHeader amount={load.data?.paymentTotal} label="总发放工资(元)" />}
    />
  );
}
