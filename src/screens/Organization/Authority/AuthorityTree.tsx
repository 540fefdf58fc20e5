import { observer } from 'mobx-react-lite';
import { type ReactElement, useCallback } from 'react';
import { DataList } from '~/components/lists/DataList';
import { EmptyView } from '~/components/states/EmptyView';
import type { AuthorityNode } from '~/services/Organization/authority';
import type { AuthorityStore } from '~/stores/Organization/AuthorityStore';
import { AuthorityGroupBlock } from './AuthorityGroupBlock';

interface AuthorityTreeProps {
  store: AuthorityStore;
  data: readonly AuthorityNode[];
  /** Whether functions can be switched on and off. */
  canClick?: boolean;
  header?: ReactElement;
}

/** All functions of the post or person in that store, group by group. */
export const AuthorityTree = observer(function AuthorityTree({ store, data, canClick, header }: AuthorityTreeProps) {
  const switchTile = useCallback((tile: AuthorityNode) => store.changeAuthorityItem(tile), [store]);
  return (
    <DataList
      data={data}
      keyboardShouldPersistTaps="handled"
      renderHeader={header}
      renderRow={({ item }) => <AuthorityGroupBlock data={item} canClick={canClick} onClick={switchTile} />}
      ListEmptyComponent={store.authorityLoading === 0 ? <EmptyView code="content" title="暂无数据" /> : null}
    />
  );
});
