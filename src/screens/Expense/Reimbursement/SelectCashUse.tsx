import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { PagedListView } from '~/components/lists/PagedListView';
import type { TableColumn } from '~/components/table/tableProps';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { CashUseRecord } from '~/services/Expense/pettyCash';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { checkColumn } from './columns';
import type { ReimburseDetailRow } from './shared/reimbursements';
import { useSelection } from './useSelection';

const columns: TableColumn<CashUseRecord>[] = [
  { title: '事项名称', dataIndex: 'itemName', width: 160 },
  { title: '发生日期', dataIndex: 'date', width: 90 },
  { title: '数量', dataIndex: 'count', width: 70 },
  { title: '单价', dataIndex: 'price', width: 70, format: 'price' },
  {
    title: '备用金/现金',
    dataIndex: 'isPettyPay',
    width: 70,
    render: (isPettyPay) => (isPettyPay === 1 ? '备用金' : '现金'),
  },
  { title: '合计价格', dataIndex: 'totalPrice', width: 70, format: 'price' },
];

/** Chooses registered cash expenses, which become lines of a reimbursement. */
export default function SelectCashUse({ route }: ScreenProps<'SelectCashUse'>) {
  const { projectId, initValue, callBack } = route.params;
  const { cashListPageStore } = useStores().approvalStore;
  const { selected, isSelected, toggle } = useSelection<ReimburseDetailRow>(initValue);

  const finish = () => {
    if (!callBack) return;
    callBack([...selected]);
    closeScreen(route.key);
  };

  return (
    <View style={styles.page}>
      <PagedListView
        bordered={false}
        headerStyle={styles.header}
        store={cashListPageStore}
        params={{ projectId }}
        columns={[checkColumn<CashUseRecord>(isSelected), ...columns]}
        onRow={(row) => ({
          onPress: () => toggle({ ...row, reimbursementItem: row.itemName, amount: row.totalPrice }),
        })}
      />
      <FooterButton text="确定" onPress={finish} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  header: { backgroundColor: '#F6F6F6' },
});
