import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type FieldItem, FilterBar } from '~/components/filter/FilterBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { TabView } from '~/components/layout/TabView';
import { PagedListView } from '~/components/lists/PagedListView';
import type { TableColumn } from '~/components/table/tableProps';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { RECEIVING_MATERIAL_SAVE } from '~/utils/permissions';
import { quietly } from '~/utils/quietly';

const columns: readonly TableColumn[] = [
  { title: '供应商名称', dataIndex: 'supplierName', width: 114, large: true, ellipsis: false },
  { title: '收料日期', dataIndex: 'signTime', width: 114, format: 'date' },
  { title: '收料人', dataIndex: 'signer', width: 86, align: 'center' },
  { title: '收料来源', dataIndex: 'typeSource', width: 100, align: 'center' },
  { title: '材料种类', dataIndex: 'itemTypeNumber', width: 70, align: 'center' },
  { title: '材料摘要', dataIndex: 'materialNameJoin', width: 114 },
];

const filtersOf = (projectId?: string): FieldItem[] => [
  { key: 'supplierId', label: '供应商', comType: 'supplier', projectId },
  { key: 'signerId', label: '收料人员', comType: 'organization', projectId },
  { key: 'signTime', label: '收货日期', comType: 'date', keys: ['signTimeStart', 'signTimeEnd'] },
];

/** The receiving sheets of a project: those that wait to be confirmed, and the confirmed ones. */
export default observer(function ReceiptRecordList({ route }: ScreenProps<'ReceiptRecordList'>) {
  const { projectId, projectName } = useFormProject(route.params);
  const stores = useStores();
  const [[waiting, confirmed]] = useState(() =>
    ['1', '2'].map((status) => stores.receivingMaterialStore.getSheetPageStore(status)),
  );
  const hasTabs = stores.permissionStore.checkPermission(RECEIVING_MATERIAL_SAVE);

  const open = (detailId: string) =>
    navigate('ReceiveMaterial', {
      projectId,
      projectName,
      detailId,
      fromType: 'alreadyReceive',
      onRefresh: () => quietly(...(hasTabs ? [waiting, confirmed] : [confirmed]).map((list) => list.refreshList())),
    });

  const drawList = (list: typeof waiting) => (
    <View style={styles.page}>
      <FilterBar fields={filtersOf(projectId)} onConfirm={(filters) => quietly(list.getSearchList(filters))} />
      <PagedListView
        hasSideBorder
        store={list}
        params={{ projectId }}
        columns={columns}
        onRow={({ id }) => ({ onPress: () => open(id) })}
      />
    </View>
  );

  if (!hasTabs) return drawList(confirmed);
  return (
    <TabView
      locked
      style={styles.page}
      pages={[
        { heading: '待确认', content: drawList(waiting) },
        { heading: '已确认', content: drawList(confirmed) },
      ]}
    />
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
