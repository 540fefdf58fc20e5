import { useState } from 'react';
import { View } from 'react-native';
import { CheckBox } from '../../src/components/controls/CheckBox';
import { FooterButton } from '../../src/components/controls/FooterButton';
import { PagedListView } from '../../src/components/lists/PagedListView';
import type { ScreenProps } from '../../src/navigation/ScreenProps';
import type { ReimburseDetailRow } from '../../src/screens/Reimbursement/shared/reimbursements';
import type { CashUseRecord } from '../../src/services/approval';
import { useStores } from '../../src/stores/useStores';

/** Chooses registered cash expenses, which become lines of a reimbursement. */
export default function SelectCashUse({ navigation, route: { params } }: ScreenProps<'SelectCashUse'>) {
  const { approvalStore } = useStores();
  const [chosen, setChosen] = useState<readonly ReimburseDetailRow[]>(params.initValue ?? []);
  const isChosen = ({ id }: CashUseRecord) => chosen.some((one) => one.id === id);
  const toggle = (row: CashUseRecord) =>
    setChosen(
      isChosen(row)
        ? chosen.filter(({ id }) => id !== row.id)
        : [...chosen, { ...row, reimbursementItem: row.itemName, amount: row.price }],
    );

  return (
    <View style={{ flex: 1, backgroundColor: '#fff' }}>
      <PagedListView
        store={approvalStore.cashListPageStore}
        params={{ projectId: params.projectId, status: 1 }}
        columns={[
          { width: 40, align: 'center', render: (_, row) => <CheckBox checked={isChosen(row)} /> },
          { title: '事项名称', dataIndex: 'itemName', flex: 1 },
          { title: '发生日期', dataIndex: 'date', width: 96 },
          { title: '单价', dataIndex: 'price', width: 70 },
        ]}
        onRow={(row) => ({ onPress: () => toggle(row) })}
      />
      <FooterButton
        text="确定"
        onPress={() => {
          params.callBack?.([...chosen]);
          navigation.goBack();
        }}
      />
    </View>
  );
}
