import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FilterBar } from '~/components/filter/FilterBar';
import type { FieldItem } from '~/components/filter/fields';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Row } from '~/components/layout/Row';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchInput } from '~/components/search/SearchInput';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { DayHeader, dayOf } from '~/screens/Procurement/CashPurchase/shared/DayHeader';
import { MATERIAL_SUPPLIER } from '~/services/Procurement/supplier';
import type { WaitingOrder } from '~/services/Receiving/receiving';
import { useStores } from '~/stores/useStores';
import { dividerColor, noteColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';
import { titleOf } from './receiptForm';

const CASH_PURCHASE = 1;
const sourceList = [
  { id: CASH_PURCHASE, name: '零星采购单' },
  { id: 2, name: '叫料单' },
];
const searchBarInitValue = { source: sourceList[0] };

/** The orders whose goods have yet to come, by day. */
export default observer(function ReceiveByOrderList() {
  const { receivingMaterialStore, projectId } = useStores();
  const orders = receivingMaterialStore.receiveOrderStore;
  const [name, setName] = useState('');
  const [filters, setFilters] = useState({});
  const fields: FieldItem[] = [
    { key: 'supplierId', label: '供应商', comType: 'supplier', supplierType: MATERIAL_SUPPLIER, projectId },
    { key: 'source', label: '来源', comType: 'list', list: sourceList, isShowSearchInput: false, isShowAll: false },
  ];
  const receive = ({ orderId }: WaitingOrder) => navigate('MaterialReceiveCreate', { orderId });
  // Also when a colleague has received the order meanwhile.
  useShownAgain(() => quietly(orders.refreshList()));

  return (
    <>
      <View style={styles.search}>
        <SearchInput placeholder="搜索单据名称" value={name} onChangeText={setName} />
      </View>
      <FilterBar fields={fields} data={searchBarInitValue} onConfirm={setFilters} style={styles.filters} />
      <PagedListView
        store={orders}
        params={{ ...filters, name: name || undefined }}
        rowKey="orderId"
        keyboardShouldPersistTaps="handled"
        groupOf={dayOf}
        renderGroupHeader={(day) => <DayHeader day={day} store={orders} />}
        renderRow={({ item }) => <OrderRow order={item} onReceive={() => receive(item)} />}
      />
    </>
  );
});

const OrderRow = ({ order, onReceive }: { order: WaitingOrder; onReceive: () => void }) => (
  <Row style={styles.row}>
    <View style={styles.texts}>
      <Text style={styles.name}>{titleOf(order.callOrderName)}</Text>
      <Text style={styles.note}>{`来源: ${Number(order.source) === CASH_PURCHASE ? '现金采购单' : '叫料单'}`}</Text>
      <Text style={styles.note}>{`供应商: ${order.supplierName ?? '-'}`}</Text>
    </View>
    <TouchableOpacity style={styles.button} onPress={onReceive} accessibilityRole="button">
      <Text style={styles.buttonText}>去收料</Text>
    </TouchableOpacity>
  </Row>
);

const styles = StyleSheet.create({
  search: { paddingTop: spaces.s, backgroundColor: whiteColor },
  filters: { marginBottom: 0 },
  row: {
    alignItems: 'center',
    gap: spaces.edge,
    paddingHorizontal: spaces.m,
    paddingVertical: spaces.edge,
    backgroundColor: whiteColor,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: dividerColor,
  },
  texts: { flex: 1, gap: spaces.xs },
  name: { fontSize: fontSizes.title, fontWeight: 'bold' },
  note: { fontSize: fontSizes.note, color: noteColor },
  button: {
    width: 66,
    height: 66,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 33,
    backgroundColor: primaryColor,
  },
  buttonText: { fontSize: fontSizes.body, color: whiteColor },
});
