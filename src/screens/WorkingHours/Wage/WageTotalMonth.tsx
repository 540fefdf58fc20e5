import { useLoaded } from '~/components/hooks/useLoaded';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { WageList } from './WageList';
import { WageSummaryHeader } from './WageSummaryHeader';

/** The wages of a team in one month, by worker. */
export default function WageTotalMonth({ route }: ScreenProps<'WageTotalMonth'>) {
  const { wage } = useStores();
  const { teamId, month } = route.params.info ?? {};
  const load = useLoaded(() => wage.getFormanDetail({ teamId, month }), [teamId, month]);
  const { data } = load;
  return (
    <WageList
      load={load}
      data={data?.list}
      rowKey="baseId"
      nameOf={({ name }) => name}
      onPress={(info) =>
        navigate('WagePersonalDetail', {
          info,
          teamId: data?.teamId ?? teamId ?? undefined,
          month: data?.month ?? month ?? undefined,
        })
      }
      header={
        <WageSummaryHeader
          amount={data?.paymentTotal}
          label="已发放工资"
          rightTitle={data?.teamName}
          rightNote={data?.month}
        />
      }
    />
  );
}
