import { StyleSheet, View } from 'react-native';
import { RefreshList } from '~/components/lists/RefreshList';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { newBackgroundColor } from '~/theme/colors';
import { cardList, InvoiceCard } from './cards';
import { useCounterpartyInvoices } from './useCounterpartyInvoices';

/** The handled invoices of one counterparty. */
export default function InvoiceCompany({ route }: ScreenProps<'InvoiceCompany'>) {
  const { load, invoices, refresh } = useCounterpartyInvoices(route.params, 1);
  return (
    <View style={styles.page}>
      <RefreshList
        {...cardList}
        load={load}
        data={invoices}
        renderRow={({ item, index }) => (
          <InvoiceCard
            invoice={item}
            index={index}
            onPress={() => navigate('InvoiceDetailContent', { id: item.id, onRefresh: refresh, pageComeFrom: 1 })}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: newBackgroundColor } });
