import { navigate } from '~/navigation/navigate';
import type { Press } from '~/screens/Common/Search/routes';
import type { MemberPostsRow } from '~/services/Organization/authority';
import { PostCard } from './PostCard';

interface PersonPostRowProps {
  person: MemberPostsRow;
  /** Among search results. */
  press?: Press;
}

/** A person of the project with the posts held there. */
export function PersonPostRow({ person, press }: PersonPostRowProps) {
  const edit = () => navigate('ModifyPermission', { data: person });
  return (
    <PostCard
      name={person.userName}
      caption="已分配岗位："
      text={person.positionIdNames?.map(({ positionName }) => positionName).join('、')}
      emptyCaption="暂未分配岗位"
      onEdit={press ? press(edit) : edit}
    />
  );
}
