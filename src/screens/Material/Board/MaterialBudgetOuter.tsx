import { useState } from 'react';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { useStable } from '~/components/hooks/useStable';
import { useOwnList } from '~/components/lists/useOwnList';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { quietly } from '~/utils/quietly';
import { OutBudgetList } from './OutBudgetList';
import { ListPage } from './pages';
import { getPointTexts } from './shared/figures';

/** What was bought beyond the budget: waiting for a decision, or decided. */
export default function MaterialBudgetOuter({ route }: ScreenProps<'MaterialBudgetOuter'>) {
  const { pointText } = route.params;
  const { projectId } = useFormProject(route.params);
  const { materialsBoardStore: store } = useStores();
  const list = useOwnList(store.budgetOuterStore);
  const [tabPage, setTabPage] = useState(0);
  const [summary, setSummary] = useState(pointText);
  const refresh = useStable(() => {
    quietly(list.refreshList());
    if (pointText) quietly(store.fetchMaterialBoard(projectId).then((data) => setSummary(getPointTexts(data).outer)));
  });
  useShownAgain(refresh);

  return (
    <ListPage
      pointText={summary}
      onSearch={() => navigate('MaterialBudgetOuterSearch', { tabPage, projectId })}
      onChangeTab={({ i }) => setTabPage(i)}
      pages={['待处理材料', '已处理材料'].map((heading, isCorrelate) => ({
        heading,
        // Both tabs show one store.
        content: (isActive) =>
          isActive && (
            <OutBudgetList store={list} isCorrelate={isCorrelate} projectId={projectId} onRefresh={refresh} />
          ),
      }))}
    />
  );
}
