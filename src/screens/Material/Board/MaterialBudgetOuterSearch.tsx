import { useState } from 'react';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { OutBudgetList } from './OutBudgetList';
import { SearchPage } from './pages';

export default function MaterialBudgetOuterSearch({ route }: ScreenProps<'MaterialBudgetOuterSearch'>) {
  const { tabPage = 0, projectId } = route.params;
  const [store] = useState(useStores().materialsBoardStore.getBudgetOuterPageStore);
  const refresh = () => store.refreshList().catch(() => {});
  return (
    <SearchPage routeKey={route.key}>
      {(name) => (
        <OutBudgetList
          store={store}
          isCorrelate={Number(tabPage)}
          projectId={projectId}
          name={name}
          onRefresh={refresh}
        />
      )}
    </SearchPage>
  );
}
