import { FooterButton } from '~/components/controls/FooterButton';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { SectionGap, Spacer } from '~/components/layout/Dividers';
import { RefreshList } from '~/components/lists/RefreshList';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { Press } from '~/screens/Common/Search/routes';
import type { PostAssignment } from '~/services/Organization/authority';
import { useStores } from '~/stores/useStores';
import { nothingFound } from './nothingFound';
import { PostAssignmentCard } from './PostAssignmentCard';

const matches = ({ positionName, udpVOs }: PostAssignment, text: string) =>
  positionName?.includes(text) || udpVOs?.some(({ userName }) => userName?.includes(text));

/** The posts of a project with their people and permissions, to be changed and added to. */
export default function PostAssignmentScreen({ route }: ScreenProps<'PostAssignment'>) {
  const { permissionManagerStore } = useStores();
  const { projectId } = useFormProject(route.params);
  const load = useLoaded(() => permissionManagerStore.getListUserModule({ projectId }), projectId);
  const toPost = { projectId, onRefresh: load.reload };

  const renderPost = (post: PostAssignment, press: Press = passOn) => (
    <PostAssignmentCard
      post={post}
      onEdit={press(() => navigate('AddOrEditJob', { ...toPost, data: post }))}
      onPerson={press((userId: string) => navigate('PersonnelAuthority', { ...toPost, userId }))}
    />
  );
  return (
    <>
      <SearchEntryBar<PostAssignment>
        white
        text="岗位或人名"
        data={load.data ?? []}
        filterFuc={matches}
        renderItem={({ item }, _, press) => renderPost(item, press)}
        listProps={{ ...nothingFound, ItemSeparatorComponent: SectionGap }}
      />
      <SectionGap />
      <RefreshList
        load={load}
        data={load.data}
        renderRow={({ item }) => renderPost(item)}
        ItemSeparatorComponent={SectionGap}
        ListFooterComponent={<Spacer height={100} />}
      />
      <FooterButton text="添加岗位" onPress={() => navigate('AddOrEditJob', toPost)} />
    </>
  );
}

const passOn: Press =
  (handler) =>
  (...args) =>
    handler?.(...args);
