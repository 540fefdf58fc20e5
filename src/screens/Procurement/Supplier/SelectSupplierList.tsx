import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomBlockButton } from '~/components/controls/BottomBlockButton';
import { showActionSheet } from '~/components/dialogs/ActionSheet';
import { useFormProject } from '~/components/hooks/useFormProject';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { closeScreen, navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { SupplierRecord } from '~/services/Procurement/supplier';
import { useStores } from '~/stores/useStores';
import { quietly } from '~/utils/quietly';
import { accepts, isDisabled } from './rules';
import { SupplierRow } from './SupplierRow';

/** Hands back one supplier of a project, or of the company. */
export default observer(function SelectSupplierList({ route: { key, params } }: ScreenProps<'SelectSupplierList'>) {
  const { supplier } = useStores();
  const { onSelect, supplierType, isCompany, pagerSource } = params;
  const { projectId } = useFormProject(params);
  const makeList = () =>
    supplier.fetchCompanyReceiptSupplierList({ supplierType, projectId: isCompany ? undefined : projectId });
  const [list, setList] = useState(makeList);
  const [searched] = useState(makeList);

  useEffect(() => {
    quietly(supplier.fetchTlementSetting());
  }, [supplier]);

  const choose = (chosen: SupplierRecord) => {
    if (!accepts(chosen)) return true;
    onSelect?.(chosen);
    closeScreen(key);
    // That has closed the search as well.
    return false;
  };

  const takeAdded = (added: SupplierRecord) => {
    const known = supplier.receiptSupplierList.find(({ supplierId }) => supplierId === added.supplierId);
    const isRefused = choose(known ?? added);
    if (isRefused) setList(makeList());
  };

  const add = async () => {
    const screen = isCompany
      ? 'SupplierAdd'
      : supplier.supplierManage === 1
        ? 'AddCompanySupplier'
        : await askHowToAdd();
    if (!screen) return;
    navigate(screen, {
      pagerSource,
      supplierType,
      onlyType: true,
      projectId,
      isCompany,
      allType: true,
      callback: takeAdded,
    });
  };

  const row = (item: SupplierRecord, onPress: (item: SupplierRecord) => unknown, search?: string) => (
    <SupplierRow
      supplier={item}
      search={search}
      isChosen={item.supplierId === params.supplierId}
      isGrey={isDisabled(item)}
      chosenStyle={styles.chosen}
      onPress={() => onPress(item)}
    />
  );

  return (
    <>
      <SearchEntryBar<SupplierRecord>
        white
        remote
        text="搜索供应商"
        store={searched}
        searchKey="name"
        rowKey="supplierId"
        renderItem={({ item }, search, press) => row(item, press(choose), search)}
      />
      <View style={styles.list}>
        <PagedListView
          store={list}
          rowKey="supplierId"
          emptyTitle="暂无内容"
          renderRow={({ item }) => row(item, choose)}
        />
      </View>
      {!(isCompany && supplier.supplierManage === 1) && <BottomBlockButton text="添加供应商" onPress={add} />}
    </>
  );
});

async function askHowToAdd() {
  const options = ['选择公司供应商添加', '手动添加供应商', '取消'];
  const index = await showActionSheet({ title: '添加供应商', options, cancelIndex: 2 });
  return (['AddCompanySupplier', 'SupplierAdd', undefined] as const)[index];
}

const styles = StyleSheet.create({ list: { flex: 1 }, chosen: { color: '#1677FF', fontWeight: 'bold' } });
