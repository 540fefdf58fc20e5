import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { PagedListView } from '~/components/lists/PagedListView';
import type { TableColumn } from '~/components/table/tableProps';
import { navigate } from '~/navigation/navigate';
import type { CounterpartSummary } from '~/services/Expense/invoiceManage';
import { useStores } from '~/stores/useStores';
import { unlessExpected } from '~/utils/ApiClient';

interface InvoiceCounterpartListProps {
  query: { projectId?: string; nature?: number; orderDesc?: number; counterPartyName?: string };
}

/** The project's counterparties with what they have invoiced. */
export const InvoiceCounterpartList = observer(function InvoiceCounterpartList({ query }: InvoiceCounterpartListProps) {
  const { resultPageStore: store } = useStores().invoiceStore;
  const { total } = store;
  const columns = useMemo(
    (): TableColumn<CounterpartSummary>[] => [
      { title: `交易对手(${total})`, dataIndex: 'counterPartyName', width: 146, align: 'flex-start' },
      { title: '发票金额', dataIndex: 'billingAmountTax', flex: 1, align: 'flex-end' },
      {
        title: '发票数',
        flex: 1,
        render: (_, { id, bindContract }) => `${id ?? '-'}张${bindContract ? `(未关联${bindContract})` : ''}`,
      },
    ],
    [total],
  );

  const open = ({ counterParty, counterPartyName, nature }: CounterpartSummary) =>
    navigate('InvoiceSupplierInfo', {
      counterParty: counterParty ?? '',
      counterPartyName,
      nature,
      projectId: query.projectId,
      onRefresh: () => store.refreshList().catch(unlessExpected),
    });

  return (
    <PagedListView
      store={store}
      params={query}
      columns={columns}
      rowKey={(_, index) => index}
      onRow={(row) => ({ onPress: () => open(row) })}
    />
  );
});
