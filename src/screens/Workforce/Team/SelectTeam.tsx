import noPeople from '~/assets/empty/pic_default_user.png';
import { useLoaded } from '~/components/hooks/useLoaded';
import { DataList } from '~/components/lists/DataList';
import { LoadState } from '~/components/states/LoadState';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { TeamRow } from '~/screens/Workforce/shared/TeamRow';
import type { TeamRecord } from '~/services/Workforce/team';
import { useStores } from '~/stores/useStores';

/** Hands a team of the current project back. */
export default function SelectTeam({ route: { key, params } }: ScreenProps<'SelectTeam'>) {
  const { teamStore } = useStores();
  const { data, loading, reload } = useLoaded(() => teamStore.fetchTeamList());
  const pick = (team: TeamRecord) => {
    params.onSelect?.(team);
    closeScreen(key);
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
          renderRow={({ item }) => <TeamRow title={item.teamName} onPress={() => pick(item)} />}
        />
      )}
    </LoadState>
  );
}
