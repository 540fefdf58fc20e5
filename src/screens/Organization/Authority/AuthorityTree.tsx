import { observer } from 'mobx-react-lite';
import { type ReactElement, useCallback } from 'react';
import { DataList } from '~/components/lists/DataList';
import { EmptyView } from '~/components/states/EmptyView';
import type { AuthorityNode } from '~/services/authority';
import { useStores } from '~/stores/useStores';
import { AuthorityGroupBlock } from './AuthorityGroupBlock';

interface AuthorityTreeProps {
  data: readonly AuthorityNode[];
  /** Whether functions can be switched on and off. */
  canClick?: boolean;
  header?: ReactElement;
}

/** All functions of the post or person in the authority store, group by group. */
export const AuthorityTree = observer(function AuthorityTree({ data, canClick, header }: AuthorityTreeProps) {
  const { authorityStore } = useStores();
  const switchTile = useCallback((tile: AuthorityNode) => authorityStore.changeAuthorityItem(tile), [authorityStore]);
  return (
    <DataList
      data={data}
      keyboardShouldPersistTaps="handled"
      renderHeader={header}
      renderRow={({ item }) => <AuthorityGroupBlock data={item} canClick={canClick} onClick={switchTile} />}
      ListEmptyComponent={authorityStore.authorityLoading === 0 ? <EmptyView code="content" title="暂无数据" /> : null}
    />
  );
});
