import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PagedListView } from '~/components/lists/PagedListView';
import type { OnRow, TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import type { PagedListStore } from '~/framework/PagedListStore';
import { push } from '~/navigation/navigate';
import { quietTable } from '~/screens/Payment/Plan/shared/BluePage';
import { MISSING } from '~/screens/Payment/Plan/shared/figures';
import { TitleWithCount } from '~/screens/Supervision/shared/TitleWithCount';
import { isOfRequest, type PaymentRecord } from '~/services/Payment/payment';
import { amountColor, grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatThousandNumber } from '~/utils/number';

type Records = PagedListStore<PaymentRecord>;

const CountTitle = observer(({ store }: { store: Records }) => (
  <TitleWithCount name="付款单名称" count={store.total} />
));

const columnsOf = (store: Records): TableColumn<PaymentRecord>[] => [
  {
    title: () => <CountTitle store={store} />,
    dataIndex: 'supplierName',
    width: 150,
    align: 'flex-start',
    render: (_, record) => <PaymentRecordCell record={record} />,
  },
  { title: '付款来源', dataIndex: 'sourceText', width: 68 },
  {
    title: '付款金额\n万元',
    dataIndex: 'amount',
    align: 'flex-end',
    render: (amount) => (
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
        {formatThousandNumber(amount, '0,0.00', MISSING)}
      </Text>
    ),
  },
];

const open: OnRow<PaymentRecord> = ({ id, source, applyOrderNo }) => ({
  onPress: () => push('PaymentDetail', { source, id: isOfRequest(source) ? (applyOrderNo ?? '') : id }),
});

/** Payment records, of the list or of its search. */
export function PaymentTable({ store, params }: { store: Records; params?: object }) {
  const columns = useMemo(() => columnsOf(store), [store]);
  return (
    <PagedListView {...quietTable} store={store} params={params} columns={columns} onRow={open} style={styles.table} />
  );
}

const PaymentRecordCell = ({ record }: { record: PaymentRecord }) => (
  <View style={styles.cell}>
    <Text numberOfLines={1} style={styles.name}>
      {record.supplierName ?? '-'}
    </Text>
    <Text style={styles.name}>付款单</Text>
    {record.contractName ? (
      <Text numberOfLines={2} style={styles.contract}>
        {record.contractName}
      </Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  table: { marginHorizontal: spaces.s },
  cell: { alignSelf: 'stretch', gap: 2 },
  name: { fontSize: fontSizes.body },
  contract: { fontSize: fontSizes.small, color: grayTextColor },
  amount: { fontSize: 16, color: amountColor },
});
