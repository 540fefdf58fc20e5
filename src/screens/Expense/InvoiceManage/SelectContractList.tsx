import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { useSaving } from '~/components/hooks/useSaving';
import { RefreshList } from '~/components/lists/RefreshList';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { BandCard, cardList, InvoiceCellRow } from './cards';

/** Links the chosen invoices to one of their counterparty's contracts. */
export default function SelectContractList({ route }: ScreenProps<'SelectContractList'>) {
  const { projectId, counterParty, selectInvoices = [], onRefresh } = route.params;
  const { invoiceStore } = useStores();
  const load = useLoaded(
    () => invoiceStore.contractList({ projectId, partyBId: counterParty, status: 1 }),
    counterParty,
  );
  const [, run] = useRunning();

  const save = useSaving();

  const link = (contractId: string) =>
    save({
      send: () =>
        invoiceStore.inputInvoice({
          budgetInvoiceList: selectInvoices.map(({ id }) => ({ id, bindContract: 1, contractId })),
        }),
      done: '发票关联成功',
      onSaved: onRefresh,
    });

  return (
    <View style={styles.page}>
      <RefreshList
        {...cardList}
        load={load}
        data={load.data}
        renderRow={({ item: { id, category, contractName, contractNumber, signDate } }) => (
          <View style={styles.card}>
            <BandCard
              title={contractName ?? '-'}
              onPress={() => id && navigate('ContractDetail', { id, category: category ?? undefined })}
            >
              <InvoiceCellRow title="合同编号" content={contractNumber} />
              <InvoiceCellRow title="签订日期" content={signDate} />
            </BandCard>
            <Button bordered rounded style={styles.button} onPress={() => run(() => link(id))}>
              关联此合同
            </Button>
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  card: { borderRadius: 8, backgroundColor: whiteColor },
  button: { width: 180, alignSelf: 'center', marginVertical: spaces.edge },
});
