import noPeople from '~/assets/empty/pic_default_user.png';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { DataList } from '~/components/lists/DataList';
import { LoadState } from '~/components/states/LoadState';
import { openRoute } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { TeamRow } from '~/screens/Workforce/shared/TeamRow';
import type { TeamRecord } from '~/services/Workforce/team';
import { useStores } from '~/stores/useStores';

/** The first step of choosing workers: whose team? The second step is the screen that `path` names. */
export default function WorkersAddGroupList({ route: { params } }: ScreenProps<'WorkersAddGroupList'>) {
  const { team } = useStores();
  const { inProject, path = 'WorkersAddWorkerList' } = params;
  const entered = useFormProject(params);
  const { data, loading, reload } = useLoaded(
    () => (inProject ? team.getProjectTeamList(entered.projectId) : team.getAllTeamList()),
    [inProject, entered.projectId],
  );
  const pick = (record: TeamRecord) => {
    team.selectTeam(record);
    const projectId = record.projectId || (inProject ? entered.projectId : undefined);
    openRoute(path, { ...params, teamId: record.teamId, projectId });
  };
  return (
    <LoadState loading={loading} onRefresh={reload}>
      {() => (
        <DataList
          white
          data={data}
          rowKey="teamId"
          emptySource={noPeople}
          emptyTitle="暂无班组信息"
          renderRow={({ item }) => {
            const name = item.teamName || item.name;
            const { projectName } = item;
            return (
              <TeamRow title={projectName || name} note={projectName ? name : undefined} onPress={() => pick(item)} />
            );
          }}
        />
      )}
    </LoadState>
  );
}
