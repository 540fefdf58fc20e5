import { useRoute } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAfterPause } from '../../../components/hooks/useAfterPause';
import { PagedListView } from '../../../components/lists/PagedListView';
import { SearchHeader } from '../../../components/search/SearchHeader';
import type { OnRow, TableColumn } from '../../../components/table/tableProps';
import type { PagedListStore } from '../../../framework/PagedListStore';
import { closeScreen } from '../../../navigation/navigate';
import { whiteColor } from '../../../theme/colors';
import { listTable } from './columns';
import { useOwnList } from './useOwnList';

interface SupplierSearchProps<Row> {
  list: PagedListStore<Row>;
  columnsOf: (list: PagedListStore<Row>) => TableColumn<Row>[];
  onRow?: OnRow<Row>;
}

/** Narrows a list by the supplier's name. */
export function SupplierSearch<Row>({ list, columnsOf, onRow }: SupplierSearchProps<Row>) {
  const { key } = useRoute();
  const found = useOwnList(list);
  const [text, setText] = useState<string>();
  const supplierName = useAfterPause(text);
  const columns = useMemo(() => columnsOf(found), [columnsOf, found]);
  return (
    <View style={styles.page}>
      <SearchHeader placeholder="请输入供应商名称" onChangeText={setText} onCancel={() => closeScreen(key)} />
      <PagedListView
        {...listTable}
        store={found}
        params={supplierName === undefined ? {} : { supplierName, budgetType: '20' }}
        columns={columns}
        onRow={onRow}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
