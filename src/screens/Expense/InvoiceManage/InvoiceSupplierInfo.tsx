import Building from 'lucide-react-native/icons/building';
import { observer } from 'mobx-react-lite';
import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { FooterButton } from '~/components/controls/FooterButton';
import { useHere } from '~/components/hooks/useHere';
import { useLoaded } from '~/components/hooks/useLoaded';
import { AccentSectionHeader } from '~/components/layout/AccentSectionHeader';
import { SectionGap } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { PagedListView } from '~/components/lists/PagedListView';
import { pickerType } from '~/components/pickers/picker';
import { LoadFailure } from '~/components/states/LoadFailure';
import { DataTable } from '~/components/table/DataTable';
import type { RowKey, TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { SavedInvoice } from '~/services/Expense/invoice';
import type { InvoiceContractTotal } from '~/services/Expense/invoiceManage';
import { standingContracts } from '~/stores/Expense/InvoiceStore';
import { useStores } from '~/stores/useStores';
import { primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { unlessExpected } from '~/utils/ApiClient';
import { formatDate } from '~/utils/date';
import { Toast } from '~/utils/feedback';
import { yuan } from './yuan';

const totalColumns = (nature?: number | null): TableColumn<InvoiceContractTotal>[] => [
  { title: '合同名称', dataIndex: 'contractName', width: 127, align: 'flex-start' },
  { title: '发票总额', dataIndex: 'billingAmountTax', flex: 1, align: 'flex-end', render: yuan },
  {
    title: nature === 1 ? '已付款' : '已收款',
    dataIndex: 'paidAndReceivedAmount',
    flex: 1,
    align: 'flex-end',
    render: yuan,
  },
];

const invoiceColumns: TableColumn<SavedInvoice>[] = [
  {
    title: '开票日期',
    dataIndex: 'invoiceDate',
    width: 110,
    align: 'flex-start',
    render: (date) => String(formatDate(date) ?? '-'),
  },
  { title: '发票金额', dataIndex: 'billingAmountTax', width: 110, align: 'flex-end', adjust: true, render: yuan },
  { title: '关联合同', dataIndex: 'contractName', flex: 1, align: 'flex-start', render: (name) => name || '未关联' },
];

/** One counterparty: what it has invoiced on each contract, and its approved invoices, which can be linked here. */
export default observer(function InvoiceSupplierInfo({ route }: ScreenProps<'InvoiceSupplierInfo'>) {
  const { counterParty, counterPartyName, nature, projectId, onRefresh } = route.params;
  const { invoiceStore } = useStores();
  const store = useMemo(() => invoiceStore.getInvoiceSupplierStore(counterParty), [invoiceStore, counterParty]);
  const totals = useLoaded(() => invoiceStore.invoiceSupplier({ counterParty, projectId }), [counterParty, projectId]);
  const getContracts = () =>
    invoiceStore.contractList({ projectId, partyBId: counterParty, inVoided: standingContracts });
  const contracts = useLoaded(getContracts, [counterParty, projectId]);
  const here = useHere();
  const [isSelecting, setSelecting] = useState(false);
  const [selected, setSelected] = useState<readonly SavedInvoice[]>([]);

  // What couldn't be loaded isn't 0.
  const isCounted = store.initLoading === 0 && (store.list.length > 0 || store.listLoading === 0);

  const refresh = () => {
    onRefresh?.();
    totals.reload();
    store.refreshList().catch(unlessExpected);
  };
  const select = (ids: RowKey[]) =>
    setSelected(ids.flatMap((id) => [...selected, ...store.list].find((invoice) => invoice.id === id) ?? []));

  const link = async () => {
    if (!selected.length) return Toast.show('请选择需要关联合同的发票');
    const offered = await here(contracts.data ?? getContracts());
    if (!offered.length) return Toast.show('没有合同可关联');
    const contract = await pickerType({
      pickerData: offered.map(({ id, contractName }) => ({ id, label: contractName ?? '-' })),
    });
    if (!contract) return;
    await invoiceStore.inputInvoice({
      budgetInvoiceList: selected.map(({ id, bindContract }) => ({
        id,
        bindContract: 1,
        oldBindContract: bindContract,
        contractId: contract.id,
      })),
    });
    refresh();
    setSelecting(false);
    setSelected([]);
    Toast.show('发票关联成功');
  };

  return (
    <View style={styles.page}>
      <Row style={styles.head}>
        <Building size={20} color={primaryColor} />
        <Text style={styles.name}>{counterPartyName || '-'}</Text>
      </Row>
      {totals.data?.length ? (
        <>
          <ScrollView style={styles.totals}>
            <DataTable columns={totalColumns(nature)} dataSource={totals.data} />
          </ScrollView>
          <SectionGap style={styles.gap} />
        </>
      ) : null}
      <LoadFailure of={totals} />
      <AccentSectionHeader
        label={isCounted ? `所有发票(${store.total})` : '所有发票'}
        right={
          <Button bordered rounded style={styles.toggle} onPress={() => setSelecting(!isSelecting)}>
            {isSelecting ? '取消' : '批量关联'}
          </Button>
        }
      />
      <PagedListView
        store={store}
        params={{ projectId }}
        columns={invoiceColumns}
        rowKey="id"
        rowSelection={isSelecting ? { selectedRowKeys: selected.map(({ id }) => id), onChange: select } : undefined}
        onRow={({ id }) =>
          isSelecting
            ? null
            : { onPress: () => navigate('InvoiceDetailContent', { id, projectId, onRefresh: refresh }) }
        }
      />
      {isSelecting && <FooterButton text="关联合同" onPress={link} />}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  head: { alignItems: 'center', gap: spaces.s, padding: spaces.edge },
  name: { flex: 1, fontSize: fontSizes.title, fontWeight: 'bold' },
  // Many contracts must leave room for the invoices.
  totals: { flexGrow: 0, maxHeight: 200 },
  gap: { height: 8 },
  toggle: { minHeight: 32, alignSelf: 'center' },
});
