import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionBar } from '~/components/controls/ActionBar';
import { CheckBox } from '~/components/controls/CheckBox';
import { Row } from '~/components/layout/Row';
import { RefreshList } from '~/components/lists/RefreshList';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor, whiteColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { cardList, InvoiceCard } from './cards';
import { useCounterpartyInvoices } from './useCounterpartyInvoices';

/** The invoices of one counterparty that wait to be linked to a contract, or to be said to need none. */
export default function InvoiceConnectionList({ route }: ScreenProps<'InvoiceConnectionList'>) {
  const { counterParty } = route.params;
  const { invoiceStore } = useStores();
  const { projectId, load, invoices, refresh } = useCounterpartyInvoices(route.params, 0);
  const [checked, setChecked] = useState<readonly string[]>([]);
  const selectInvoices = invoices.filter(({ id }) => checked.includes(id));
  const allSelect = selectInvoices.length === invoices.length;

  const onRefresh = () => {
    setChecked([]);
    refresh();
  };
  const markWithout = async () => {
    if (!selectInvoices.length) return Toast.show('请选择无关联合同的发票');
    await invoiceStore.inputInvoice({ budgetInvoiceList: selectInvoices.map(({ id }) => ({ id, bindContract: 1 })) });
    onRefresh();
    Toast.show('标记成功,发票已录入');
  };
  const link = () => {
    if (!selectInvoices.length) return Toast.show('请选择需要关联合同的发票');
    navigate('SelectContractList', { projectId, counterParty, onRefresh, selectInvoices });
  };

  return (
    <View style={styles.page}>
      {invoices.length > 0 && (
        <CheckBox
          checked={allSelect}
          onPress={(all) => setChecked(all ? invoices.map(({ id }) => id) : [])}
          style={styles.all}
        >
          全选
        </CheckBox>
      )}
      <RefreshList
        {...cardList}
        load={load}
        data={invoices}
        extraData={checked}
        renderRow={({ item, index }) => (
          <Row style={styles.row}>
            <CheckBox
              checked={checked.includes(item.id)}
              hitSlop={0}
              onPress={(isOn) => setChecked((ids) => (isOn ? [...ids, item.id] : ids.filter((id) => id !== item.id)))}
              style={styles.box}
            />
            <InvoiceCard
              invoice={item}
              index={index}
              isSelected={checked.includes(item.id)}
              onPress={() => navigate('InvoiceDetailContent', { id: item.id, onRefresh, edit: true })}
            />
          </Row>
        )}
      />
      {invoices.length > 0 && (
        <ActionBar
          actions={[
            { text: '无关联合同', onPress: markWithout },
            { text: '关联合同', onPress: link },
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  all: { height: touchSize, paddingHorizontal: 15, backgroundColor: whiteColor },
  row: { marginLeft: -spaces.edge },
  box: { width: 50, alignSelf: 'stretch', justifyContent: 'center' },
});
