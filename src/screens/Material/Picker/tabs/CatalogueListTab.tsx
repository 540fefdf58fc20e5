import { useState } from 'react';
import { View } from 'react-native';
import { useAfterPause } from '~/components/hooks/useAfterPause';
import { PagedListView } from '~/components/lists/PagedListView';
import type { PagedListStore } from '~/framework/PagedListStore';
import { BUDGET_TYPE_MATERIAL } from '~/screens/Material/shared/MaterialTableConfig';
import { isOutside } from '~/screens/Material/shared/rows';
import type { MaterialRow } from '~/services/Material/material';
import { useStores } from '~/stores/useStores';
import { quietly } from '~/utils/quietly';
import { PickerSearch } from '../picker/PickerSearch';
import { CatalogueMaterialRow } from '../picker/rows';
import { keyOfLine } from '../picker/SelectedMaterialSheet';
import { useAfterAdding } from '../picker/useAfterAdding';
import { usePicker } from '../picker/usePicker';
import { CountBar, type TabProps } from './selection';

interface CatalogueListTabProps extends TabProps {
  list: PagedListStore<MaterialRow>;
  projectId?: string;
  /** Goes with every line that is ticked here. */
  isMaterialApply?: boolean;
}

/** A long list of materials that the service searches. */
export function CatalogueListTab({ list, projectId, isMaterialApply, onSure }: CatalogueListTabProps) {
  const picker = usePicker();
  const { procurement } = useStores();
  const [search, setSearch] = useState('');
  const materialName = useAfterPause(search, 300) || undefined;
  useAfterAdding(() => quietly(list.refreshList()));

  const notesOf = ({ addSource, applyCount, unitName, unit }: MaterialRow) => ({
    isBudget: procurement.isInner && isOutside(addSource),
    rightButtonText: Number(applyCount) ? `剩${applyCount}${unitName || unit || ''}` : undefined,
  });

  return (
    <>
      <PickerSearch placeholder="搜索材料" onSearch={setSearch} />
      <View style={{ flex: 1 }}>
        <PagedListView
          store={list}
          params={{ projectId, budgetType: BUDGET_TYPE_MATERIAL, materialName }}
          keyExtractor={keyOfLine}
          keyboardShouldPersistTaps="handled"
          emptyTitle="暂无材料"
          emptyProps={{ note: '快去新增材料吧～' }}
          renderRow={({ item }) => (
            <CatalogueMaterialRow
              item={item}
              {...notesOf(item)}
              onItemCheck={() => picker.setSelectedItem({ ...item, isMaterialApply })}
            />
          )}
        />
      </View>
      <CountBar notesOf={notesOf} onSure={onSure} />
    </>
  );
}
