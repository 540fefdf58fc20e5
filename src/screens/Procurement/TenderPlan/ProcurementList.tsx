import { StyleSheet } from 'react-native';
import { PagedListView } from '~/components/lists/PagedListView';
import { useStores } from '~/stores/useStores';
import { spaces } from '~/theme/sizes';
import { TenderPlanRow } from './TenderPlanRow';

/** The tender plans, newest first. */
export default function ProcurementList() {
  return (
    <PagedListView
      store={useStores().procurement.purchaseRecordsStore}
      rowKey="planId"
      contentContainerStyle={styles.list}
      renderRow={({ item }) => <TenderPlanRow plan={item} />}
    />
  );
}

const styles = StyleSheet.create({ list: { paddingVertical: spaces.xs } });
