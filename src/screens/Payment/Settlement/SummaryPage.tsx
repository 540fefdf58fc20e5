import { useMemo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { FormFieldSchema } from '~/components/form/types';
import type { ApprovalSettlementSheet } from '~/services/Payment/settlement';
import { whiteColor } from '~/theme/colors';
import { SettlementSheetForm } from './shared/SettlementSheetForm';

interface SummaryPageProps {
  sheet?: ApprovalSettlementSheet;
  fields: readonly FormFieldSchema[];
  merge: (sheet: ApprovalSettlementSheet) => readonly object[];
}

/** The whole settlement again, with the lines of its documents merged into one table. */
export function SummaryPage({ sheet, fields, merge }: SummaryPageProps) {
  const orders = useMemo(() => merge(sheet ?? {}), [merge, sheet]);
  return (
    <ScrollView style={styles.page}>
      <SettlementSheetForm sheet={sheet ?? {}} fields={fields} orders={orders} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: whiteColor },
});
