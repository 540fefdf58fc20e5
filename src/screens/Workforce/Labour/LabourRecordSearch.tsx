/*
 * Runs one kind of labour record through a paged table that is filtered by worker name. Typed text
 * goes into state, waits in useAfterPause, and then reaches the list as a request parameter beside
 * the route's month and team.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAfterPause } from '~/components/hooks/useAfterPause';
import { PagedListView } from '~/components/lists/PagedListView';
import { useOwnList } from '~/components/lists/useOwnList';
import { SearchHeader } from '~/components/search/SearchHeader';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import type { RecordKind } from './recordKinds';

interface LabourRecordSearchProps extends ScreenProps<'MonthlySalarySearch' | 'PayrollSettlementSearch'> {
  kind: RecordKind;
}

/** Finds workers by name in the month and team of the table behind, whose rows stay. */
export function LabourRecordSearch({ kind, route: { key, params } }: LabourRecordSearchProps) {
  const { labourServiceStore } = useStores();
  // LabourRecords shows the rows of this same store, so the search works on a list from useOwnList
  // and leaves those rows in place.
  const list = useOwnList(kind.listOf(labourServiceStore));
  // Stays undefined until something is typed, so the first request has no name and lists everyone.
  const [text, setText] = useState<string>();
  const workerName = useAfterPause(text);
  const { month, teamId } = params;
  // Each key press renders again; the memo hands the table the same columns array meanwhile.
  const columns = useMemo(() => kind.columnsOf(month), [kind, month]);
  return (
    <View style={styles.page}>
      <SearchHeader placeholder="请输入工人名字" onChangeText={setText} onCancel={() => closeScreen(key)} />
      <PagedListView
        hasSideBorder
        hasRefresh={false}
        store={list}
        params={{ month, teamId, workerName }}
        columns={columns}
        emptyCode="search"
        emptyTitle={kind.emptyTitle}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
