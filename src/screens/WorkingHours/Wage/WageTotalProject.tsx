import { useLoaded } from '~/components/hooks/useLoaded';
import { navigate } from '~/navigation/navigate';
import { useStores } from '~/stores/useStores';
import { WageList } from './WageList';
import { WageSummaryHeader } from './WageSummaryHeader';

/** The wages of the project, by team. */
export default function WageTotalProject() {
  const { wage } = useStores();
  const load = useLoaded(() => wage.getSummaryProjectList());
  const { data } = load;
  return (
    <WageList
      load={load}
      data={data?.list}
      rowKey="teamId"
      nameOf={({ teamName }) => teamName}
      onPress={(info) => navigate('WageTotalGroup', { info })}
      header={<WageSummaryHeader amount={data?.paymentTotal} label="已发放工资" rightTitle={data?.projectName} />}
    />
  );
}
