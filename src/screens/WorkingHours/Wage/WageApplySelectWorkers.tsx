import { useHere } from '~/components/hooks/useHere';
import { useLoaded } from '~/components/hooks/useLoaded';
import { LoadState } from '~/components/states/LoadState';
import { closeScreen, navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { WorkerMultiSelect } from '~/screens/Workforce/shared/WorkerMultiSelect';
import type { WorkerRecord } from '~/services/Workforce/worker';
import { BASE } from '~/services/WorkingHours/wage';
import { useStores } from '~/stores/useStores';
import { confirm } from '~/utils/feedback';

/** Chooses who is paid. Whose data are incomplete has to wait. */
export default function WageApplySelectWorkers({ route: { key, params } }: ScreenProps<'WageApplySelectWorkers'>) {
  const { wage } = useStores();
  const here = useHere();
  const { teamInfo, paymentType, month } = params;
  const { teamId } = teamInfo;
  const { data, isLoaded, loading, reload } = useLoaded(
    () => wage.getWorkerList({ teamId, month, paymentType: paymentType.value }),
    [teamId, month, paymentType.value],
  );
  if (!isLoaded || !data) return <LoadState loading={loading} onRefresh={reload} />;

  const goOn = async (checkedList: readonly WorkerRecord[]) => {
    const incomplete = await here(wage.checkWorkerInfo({ teamId, baseIds: checkedList.map(({ baseId }) => baseId) }));
    if (!incomplete.length) {
      return navigate(paymentType.value === BASE ? 'WageApplyBase' : 'WageApplyMerit', { ...params, checkedList });
    }
    const who = `${incomplete[0].name ?? ''}${incomplete.length > 1 ? `等${incomplete.length}人` : ''}`;
    const isCompleting = await confirm(`${who}的班组信息尚未完善，请完善后再发放该用户的工资`, '', {
      cancel: '关闭',
      confirm: '去完善',
    }).then(
      () => true,
      () => false,
    );
    if (isCompleting) {
      navigate('Groups', { teamId: teamId ?? undefined, name: teamInfo.teamName || teamInfo.name || undefined });
    } else closeScreen(key);
  };
  return <WorkerMultiSelect team={teamInfo} workerList={data} confirm={goOn} />;
}
