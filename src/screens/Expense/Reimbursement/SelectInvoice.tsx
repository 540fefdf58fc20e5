import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import { useAfterPause } from '~/components/hooks/useAfterPause';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchInput } from '~/components/search/SearchInput';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { closeScreen, navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { InvoiceRow } from '~/services/Expense/reimbursement';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';
import { checkColumn, renderDate } from './columns';
import type { ReimbursementRouteParams } from './routes';
import { TotalFooter } from './TotalFooter';
import { useSelection } from './useSelection';

const columns: TableColumn<InvoiceRow>[] = [
  {
    title: '开票日期',
    dataIndex: 'invoiceDate',
    width: 90,
    fixed: true,
    render: renderDate(({ id }) => navigate('InvoiceDetailContent', { id })),
  },
  { title: '发票号码', dataIndex: 'number', width: 100 },
  {
    title: '发票总额(元)',
    dataIndex: 'billingAmountTax',
    width: 100,
    format: 'number',
    formatConfig: { format: '0,0.00' },
  },
  { title: '交易方', dataIndex: 'counterPartyName', width: 110 },
];

const look = { bordered: false, headerStyle: { backgroundColor: '#F6F6F6' } };

/** Lets the person choose the invoices that a reimbursement writes off, or shows those chosen. */
export default function SelectInvoice({ route }: ScreenProps<'SelectInvoice'>) {
  const { detailList } = route.params;
  return (
    <View style={styles.page}>
      {detailList ? (
        <DataTable {...look} hasEmpty scrollY columns={columns} dataSource={detailList} />
      ) : (
        <Choice routeKey={route.key} {...route.params} />
      )}
    </View>
  );
}

type ChoiceProps = ReimbursementRouteParams['SelectInvoice'] & { routeKey: string };

const Choice = observer(function Choice({ routeKey, callBack, projectId, projectOrCompany, initValue }: ChoiceProps) {
  const { invoiceListPageStore: store } = useStores().approvalStore;
  const [number, setNumber] = useState('');
  const searched = useAfterPause(number);
  const { selected, setSelected, isSelected, toggle } = useSelection(initValue);
  const isAll = selected.length > 0 && selected.length === store.list.length;
  const toggleAll = () => {
    // While nothing is listed there is nothing to take in place of what was chosen.
    if (store.initLoading || !store.list.length) return;
    setSelected(isAll ? [] : store.list);
  };

  const finish = () => {
    if (!callBack) return;
    callBack(
      selected.map(({ billingAmountTax, counterPartyName, invoiceDate, id, number }) => ({
        billingAmountTax,
        counterPartyName,
        invoiceDate,
        id,
        number,
      })),
    );
    closeScreen(routeKey);
  };

  return (
    <>
      <SearchInput
        height={40}
        placeholder="搜索发票号码"
        value={number}
        onChangeText={setNumber}
        style={styles.search}
      />
      <PagedListView
        {...look}
        store={store}
        params={{
          projectId: projectId ?? null,
          summaryType: projectOrCompany === 2 ? 1 : 2,
          number: searched || undefined,
        }}
        columns={[checkColumn(isSelected), ...columns]}
        onRow={(row) => ({ onPress: () => toggle(row) })}
      />
      <TotalFooter amounts={selected.map(({ billingAmountTax }) => billingAmountTax)} onConfirm={finish}>
        <CheckBox checked={isAll} onPress={toggleAll} style={styles.all}>
          全选
        </CheckBox>
      </TotalFooter>
    </>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  search: { marginVertical: spaces.s },
  all: { minHeight: touchSize - spaces.edge },
});
