import { observer } from 'mobx-react-lite';
import type { LeaseMachine } from '~/services/Machinery/machinery';
import { useStores } from '~/stores/useStores';
import { useFormProject } from '../hooks/useFormProject';
import { type StoreListProps, StoreOptionList } from './StoreOptionList';

/** One machine that the project leases by the day. */
export const MachineOptionList = observer(function MachineOptionList(props: StoreListProps<LeaseMachine>) {
  const { machineTeamStore } = useStores();
  const { projectId } = useFormProject(props);
  const load = () => machineTeamStore.fetchMachiMeDataList({ projectId, materialName: '', size: 10000 });
  return (
    <StoreOptionList
      placeholder="搜索"
      {...props}
      list={machineTeamStore.machineDataList}
      loading={machineTeamStore.machineHistoryLoading}
      load={load}
      setList={(list) => machineTeamStore.setOrgData(list)}
      labelKey="materialName"
      rowKey="materialName"
    />
  );
});
