import { useLayoutEffect, useState } from 'react';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { closeScreen, navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { PurchasePlanChoice } from '~/screens/Material/shared/pickerParams';
import { MaterialSelectedStore } from '~/stores/Material/MaterialSelectedStore';
import { useStores } from '~/stores/useStores';
import { plainCopy } from '~/utils/plainCopy';
import { quietly } from '~/utils/quietly';
import { PickerTabs } from './picker/PickerTabs';
import { PickerStore } from './picker/usePicker';
import { SourceTab, sources } from './tabs/sources';

/** Lets the person tick materials in all the sources that a form offers, and hands them back as one list. */
export default function SelectMaterial({ route: { key, params } }: ScreenProps<'SelectMaterial'>) {
  const root = useStores();
  const { procurement } = root;
  const { tabKeys, initSelectList, supplierId, isShowAdd = true, callBack } = params;
  const { projectId } = useFormProject(params);
  const [store] = useState(() => new MaterialSelectedStore(root, projectId));

  // Before anything is drawn, and before the tabs load.
  useLayoutEffect(() => store.setSelectedList(initSelectList), [store, initSelectList]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another supplier has other lines
  useLayoutEffect(() => {
    store.clearSources();
    // Only the tags depend on it.
    quietly(procurement.getMaterialOrigin(projectId));
  }, [store, procurement, projectId, supplierId]);

  useHeaderButton(isShowAdd && '新增材料', () =>
    navigate('MaterialAdd', { projectId, onAdded: (lines) => store.include(lines) }),
  );

  const onSure = (plan?: PurchasePlanChoice) => {
    if (!callBack) return;
    const rows = plainCopy([...store.selectedList]);
    if (plan) callBack(rows, plan);
    else callBack(rows);
    closeScreen(key);
  };

  const offered = (tabKeys?.length ? tabKeys : ['budget' as const]).flatMap((one) => sources[one] ?? []);
  return (
    <PickerStore value={store}>
      <PickerTabs
        key={supplierId}
        tabs={offered.map((source) => ({
          title: source.title,
          count: () => source.count(store),
          content: <SourceTab source={source} picker={{ ...params, projectId, onSure }} />,
        }))}
      />
    </PickerStore>
  );
}
