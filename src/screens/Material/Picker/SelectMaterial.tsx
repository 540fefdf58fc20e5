import { useLayoutEffect } from 'react';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { closeScreen, navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { PurchasePlanChoice } from '~/screens/Material/shared/pickerParams';
import { useStores } from '~/stores/useStores';
import { plainCopy } from '~/utils/plainCopy';
import { PickerTabs } from './picker/PickerTabs';
import { SourceTab, sources } from './tabs/sources';

/** Lets the person tick materials in all the sources that a form offers, and hands them back as one list. */
export default function SelectMaterial({ route: { key, params } }: ScreenProps<'SelectMaterial'>) {
  const { materialSelectedStore: store, procurement } = useStores();
  const { tabKeys, initSelectList, supplierId, projectId, isShowAdd = true, callBack } = params;

  // Before anything is drawn, and before the tabs load.
  useLayoutEffect(() => store.setSelectedList(initSelectList), [store, initSelectList]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another supplier has other lines
  useLayoutEffect(() => {
    store.clearSources();
    // Only the tags depend on it.
    procurement.getMaterialOrigin(projectId).catch(() => {});
  }, [store, procurement, projectId, supplierId]);

  useHeaderButton(isShowAdd && '新增材料', () => navigate('MaterialAdd', { projectId }));

  const onSure = (plan?: PurchasePlanChoice) => {
    if (!callBack) return;
    const rows = plainCopy([...store.selectedList]);
    if (plan) callBack(rows, plan);
    else callBack(rows);
    closeScreen(key);
  };

  const offered = (tabKeys?.length ? tabKeys : ['budget' as const]).flatMap((one) => sources[one] ?? []);
  return (
    <PickerTabs
      key={`${projectId}-${supplierId}`}
      tabs={offered.map((source) => ({
        title: source.title,
        count: () => source.count(store),
        content: <SourceTab source={source} picker={{ ...params, onSure }} />,
      }))}
    />
  );
}
