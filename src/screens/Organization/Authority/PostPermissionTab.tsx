import { useEffect } from 'react';
import { useLoaded } from '~/components/hooks/useLoaded';
import { RefreshList } from '~/components/lists/RefreshList';
import { useStores } from '~/stores/useStores';
import { PostCard } from './PostCard';

interface PostPermissionTabProps {
  projectId?: string;
  /** The posts load again when it changes. */
  tabIndex: number;
}

/** What each post of the project permits. */
export function PostPermissionTab({ projectId, tabIndex }: PostPermissionTabProps) {
  const { permissionManagerStore } = useStores();
  const load = useLoaded(() => permissionManagerStore.getPositionList({ projectId }), projectId);
  const { reload: refresh } = load;

  useEffect(() => {
    if (tabIndex) refresh();
  }, [tabIndex, refresh]);

  return (
    <RefreshList
      load={load}
      data={load.data}
      renderRow={({ item }) => (
        <PostCard name={item.positionName} caption="该职位权限：" text={item.moduleNames} emptyCaption="暂未分配权限" />
      )}
    />
  );
}
