import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { LoadState } from '~/components/states/LoadState';
import { closeScreen, navigate, push, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { SourceType as LibraryOpener, SourcePageType } from '~/screens/Procurement/Application/routes';
import { projectOf } from '~/screens/Receiving/shared/projectOf';
import { ReceiptState } from '~/screens/Receiving/shared/receiptLines';
import { ReceivingOrderStatus, SourceType } from '~/services/receipt';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { Toast } from '~/utils/feedback';
import { AddMaterialBar } from './AddMaterialBar';
import { ChoiceTable } from './ChoiceTable';
import { SelectionCart } from './SelectionCart';
import { distinct, keyed, type Selection, useSelection } from './useSelection';

/** Chooses what a supplier's delivery brings, for a new receipt or for the one that asks. */
export default observer(function SupplierMaterialMain({
  route: { key, params },
}: ScreenProps<'SupplierMaterialMain' | 'SupplierMaterialList'>) {
  const { projectId, supplierId, supplierName, draftId, status, initialSelectItems, onConfirm } = params;
  const { receivingMaterialStore: store } = useStores();
  const selection = useSelection(params);

  useLayoutEffect(
    () => store.setSelectedItems(distinct(initialSelectItems ?? []).map(keyed)),
    [store, initialSelectItems],
  );

  const submit = async () => {
    const selectedMaterial = [...store.selectedItems];
    if (onConfirm) {
      onConfirm(selectedMaterial);
      return closeScreen(key);
    }
    if (!selectedMaterial.length) return Toast.show('请至少选择一个材料');
    replaceScreen(key, 'CreateReceivingOrder', {
      ...(await projectOf(params)),
      selectedMaterial,
      receiptStatus: ReceivingOrderStatus.NEW,
      sourceType: SourceType.SUPPLIER,
      status: ReceiptState.OPEN,
      supplierId,
      supplierName,
      draftId,
    });
  };
  const openLibrary = () =>
    push('MaterialApplySearch', {
      type: 'SupplierMaterialMain',
      sourcePageType: LibraryOpener.SUPPLIER_MATERIAL_MAIN,
      hiddenDraft: true,
      title: '添加材料',
      projectId,
      callback: selection.add,
    });
  const addNew = () =>
    navigate('MaterialApplyAdd', {
      name: '',
      sourcePageType: SourcePageType.SUPPLIER_MATERIAL_LIST,
      projectId,
      callback: selection.add,
      callbackHandleSubmit: submit,
    });
  useHeaderButton('从材料库添加', openLibrary, { color: whiteColor });

  const tab = { projectId, supplierId, selection, onAdd: addNew };

  return (
    <View style={styles.page}>
      <SearchEntryBar
        white
        text="请输入材料名称"
        onPress={() => navigate('SupplierMaterialSearch', { initialSelectItems, status, projectId })}
      />
      <TabView
        locked
        renderTabBar={(bar) => <UnderlineTabBar {...bar} itemWidth={120} />}
        pages={[
          { heading: '合同零星材料', content: <MaterialTab {...tab} /> },
          { heading: '历史材料', content: <MaterialTab {...tab} isHistory /> },
        ]}
      />
      <SelectionCart selection={selection} onSubmit={submit} />
    </View>
  );
});

interface MaterialTabProps {
  projectId?: string;
  supplierId: string;
  /** What the supplier has delivered before, in place of what it owes. */
  isHistory?: boolean;
  selection: Selection;
  onAdd: () => void;
}

function MaterialTab({ projectId, supplierId, isHistory, selection, onAdd }: MaterialTabProps) {
  const { supplier } = useStores();
  const load = async () => {
    const project = await projectOf({ projectId });
    if (isHistory) await supplier.fetchSupplierOftenMaterialList(project.projectId, supplierId);
    else await supplier.fetchSupplierMaterialList(project.projectId, supplierId);
    return distinct(isHistory ? supplier.supplierOftenMaterialList : supplier.supplierMaterialList);
  };
  const { data: rows = [], loading, reload } = useLoaded(load, [projectId, supplierId]);
  return (
    <View style={styles.page}>
      <AddMaterialBar text="选择材料" onPress={onAdd} />
      <LoadState loading={loading} onRefresh={reload}>
        {() => <ChoiceTable {...{ rows, isHistory, selection }} count={rows.length} emptyCode="content" />}
      </LoadState>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
