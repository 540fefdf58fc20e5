import { useState } from 'react';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { quietly } from '~/utils/quietly';
import { OutBudgetList } from './OutBudgetList';
import { ListPage } from './pages';
import { getPointTexts } from './shared/figures';

/** What was bought beyond the budget: waiting for a decision, or decided. */
export default function MaterialBudgetOuter({ route }: ScreenProps<'MaterialBudgetOuter'>) {
  const { pointText, projectId } = route.params;
  const { materialsBoardStore: store } = useStores();
  const { budgetOuterStore } = store;
  const [tabPage, setTabPage] = useState(0);
  const [summary, setSummary] = useState(pointText);
  useShownAgain(() => {
    // The list tells of a failure.
    budgetOuterStore.initList({ projectId, isCorrelate: tabPage }).catch(() => {});
    if (pointText) quietly(store.fetchMaterialBoard(projectId).then((data) => setSummary(getPointTexts(data).outer)));
  });

  return (
    <ListPage
      pointText={summary}
      onSearch={() => navigate('MaterialBudgetOuterSearch', { tabPage, projectId })}
      onChangeTab={({ i }) => setTabPage(i)}
      pages={['待处理材料', '已处理材料'].map((heading, isCorrelate) => ({
        heading,
        // Both tabs show one store.
        content: (isActive) =>
          isActive && <OutBudgetList store={budgetOuterStore} isCorrelate={isCorrelate} projectId={projectId} />,
      }))}
    />
  );
}
