import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { type FieldItem, FilterBar } from '~/components/filter/FilterBar';
import { PagedListView } from '~/components/lists/PagedListView';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { CashUseRecord } from '~/services/Expense/pettyCash';
import { useStores } from '~/stores/useStores';
import { primaryColor, successColor, whiteColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { unlessExpected } from '~/utils/ApiClient';

const filters: FieldItem[] = [
  { key: 'itemName', label: '事项名称', comType: 'input' },
  { key: 'dates', label: '日期', comType: 'date', type: 'day', keys: ['startDate', 'endDate'] },
  { key: 'operator', label: '经办人', comType: 'input' },
];

const tinted = (text: string | null | undefined, color: string) => (
  <Text style={[styles.cell, { color }]}>{text || '-'}</Text>
);

const columns: TableColumn<CashUseRecord>[] = [
  { title: '事项名称', dataIndex: 'itemName', flex: 1, render: (name) => tinted(name, primaryColor) },
  { title: '发生日期', dataIndex: 'date', width: 95, align: 'center' },
  { title: '合计金额', dataIndex: 'totalPrice', width: 80, format: 'price' },
  {
    title: '报销状态',
    dataIndex: 'statusText',
    width: 70,
    align: 'center',
    render: (text, { status }) => tinted(text, status === 1 ? primaryColor : successColor),
  },
];

/** What cash was spent on in the current project. */
export default function CashSignInList() {
  const { cashListPageStore: store } = useStores().cashSingInStore;
  const onRefresh = () => store.refreshList().catch(unlessExpected);
  return (
    <View style={styles.page}>
      <FilterBar fields={filters} onConfirm={(search) => store.getSearchList(search).catch(unlessExpected)} />
      <PagedListView
        hasSideBorder
        store={store}
        columns={columns}
        onRow={({ id }) => ({ onPress: () => navigate('CashSingInDetail', { id, onRefresh }) })}
      />
      <FooterButton text="新增现金使用登记" onPress={() => navigate('CashSingInCreate', { onRefresh })} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  cell: { fontSize: fontSizes.note },
});
