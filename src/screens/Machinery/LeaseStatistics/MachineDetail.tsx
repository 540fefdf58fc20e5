import { ScrollView, StyleSheet } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { MachineSheetRows } from '~/screens/Machinery/shared/MachineSheetRows';
import { withWorkload, workloadOf } from '~/screens/Machinery/shared/sheetRules';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

/** One machinery sheet, to be read. */
export default function MachineDetail({ route }: ScreenProps<'MachineDetail'>) {
  const { id } = route.params;
  const { leasesStore } = useStores();
  const { data, loading, reload } = useLoaded(() => leasesStore.fetchMachineDetail({ id }), id);
  const sheet = data ?? {};
  const periodType = sheet.periodType ?? workloadOf(sheet).periodType;
  return (
    <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
      {() => (
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <MachineSheetRows sheet={{ ...sheet, ...withWorkload(sheet, { periodType }) }} showsCreator />
        </ScrollView>
      )}
    </LoadState>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: whiteColor }, content: { padding: spaces.edge } });
