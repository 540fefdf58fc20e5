import { observer } from 'mobx-react-lite';
import type { LeaseMachine } from '../../services/machineTeam';
import { useStores } from '../../stores/useStores';
import { type StoreListProps, StoreOptionList } from './StoreOptionList';

/** One machine that the project leases by the day. */
export const MachineOptionList = observer(function MachineOptionList(props: StoreListProps<LeaseMachine>) {
  const { machineTeamStore } = useStores();
  const projectId = props.projectId ?? machineTeamStore.root.projectId;
  return (
    <StoreOptionList
      placeholder="搜索"
      {...props}
      projectId={projectId}
      list={machineTeamStore.machineDataList}
      loading={machineTeamStore.machineHistoryLoading}
      load={() => machineTeamStore.fetchMachiMeDataList({ projectId, materialName: '', size: 10000 })}
      setList={(list) => machineTeamStore.setOrgData(list)}
      labelKey="materialName"
      rowKey="materialName"
    />
  );
});
