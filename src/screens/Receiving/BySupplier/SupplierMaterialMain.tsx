import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type FormProject, useFormProject } from '~/components/hooks/useFormProject';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { LoadState } from '~/components/states/LoadState';
import { closeScreen, navigate, push, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { SourceType as LibraryOpener, SourcePageType } from '~/screens/Procurement/Application/routes';
import { ReceiptState } from '~/screens/Receiving/shared/receiptLines';
import { ReceivingOrderStatus, SourceType } from '~/services/Receiving/receiving';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { Toast } from '~/utils/feedback';
import { AddMaterialBar } from './AddMaterialBar';
import { ChoiceTable } from './ChoiceTable';
import { distinct, Selection } from './Selection';
import { SelectionCart } from './SelectionCart';

type Props = ScreenProps<'SupplierMaterialMain' | 'SupplierMaterialList'>;

/** Chooses what a supplier's delivery brings, for a new receipt or for the one that asks. */
export default function SupplierMaterialMain(props: Props) {
  // Whoever chooses another supplier comes back to this screen.
  return <SupplierChoice key={props.route.params.supplierId} {...props} />;
}

function SupplierChoice({ route: { key, params } }: Props) {
  const { supplierId, supplierName, draftId, onConfirm } = params;
  const project = useFormProject(params);
  const { projectId } = project;
  const [selection] = useState(() => new Selection(params));

  const submit = () => {
    const selectedMaterial = selection.rows;
    if (onConfirm) {
      onConfirm([...selectedMaterial]);
      return closeScreen(key);
    }
    if (!selectedMaterial.length) return Toast.show('请至少选择一个材料');
    replaceScreen(key, 'CreateReceivingOrder', {
      ...project,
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

  const tab = { project, supplierId, selection, onAdd: addNew };

  return (
    <View style={styles.page}>
      <SearchEntryBar
        white
        text="请输入材料名称"
        onPress={() => navigate('SupplierMaterialSearch', { selection, projectId })}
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
}

interface MaterialTabProps {
  project: FormProject;
  supplierId: string;
  /** What the supplier has delivered before, in place of what it owes. */
  isHistory?: boolean;
  selection: Selection;
  onAdd: () => void;
}

function MaterialTab({ project: { projectId }, supplierId, isHistory, selection, onAdd }: MaterialTabProps) {
  const { supplier } = useStores();
  const load = async () => {
    if (isHistory) return distinct(await supplier.fetchSupplierOftenMaterialList(projectId, supplierId));
    const owed = distinct(await supplier.fetchSupplierMaterialList(projectId, supplierId));
    selection.offer(owed);
    return owed;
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
