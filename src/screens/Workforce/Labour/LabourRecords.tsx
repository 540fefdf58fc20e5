/*
 * Draws the table of whichever record kind a screen passes in. The chosen month and team are kept
 * here and flow three ways: into the list's request parameters, into the columns, which depend on
 * the month, and into the search screen, which opens with the same choice.
 */
import dayjs from 'dayjs';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useMemo, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useRunning } from '~/components/hooks/useRunning';
import { Row } from '~/components/layout/Row';
import { PagedListView } from '~/components/lists/PagedListView';
import { pickerMonth } from '~/components/pickers/picker';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { useStores } from '~/stores/useStores';
import { normalColor, whiteColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';
import { addMonth } from '~/utils/calendar';
import type { RecordKind } from './recordKinds';
import { SearchTipBar } from './SearchTipBar';
import { useTeamFilter } from './useTeamFilter';

/** A table of the labour workers for one month, of all teams or of one. */
export function LabourRecords({ kind }: { kind: RecordKind }) {
  const { labourServiceStore } = useStores();
  // Kept as 2024-05, the form that columnsOf and the search route take. Only the request is
  // rewritten, and only for a kind with writeMonth.
  const [month, setMonth] = useState(() => dayjs().format('YYYY-MM'));
  const { teamId, label, panel } = useTeamFilter(() => labourServiceStore.fetchWorkerTeamsList());
  // The month is set after pickerMonth resolves; if its promise rejects, setMonth is not reached
  // and the old month stays.
  const [, run] = useRunning();
  // Attendance has a column for each day, 29 for 2024-02 and 30 for 2024-04, so a new month needs
  // new columns. Opening the team filter must keep the same array, or the rows would be drawn
  // again.
  const columns = useMemo(() => kind.columnsOf(month), [kind, month]);
  // Attendance has no search and so gets no bar. As a constant, the value stays narrowed to a
  // route name inside the onClick closure.
  const { search } = kind;

  return (
    <View style={styles.page}>
      {search && <SearchTipBar onClick={() => navigate(search, { month, teamId })} />}
      <Row style={styles.bar}>
        <Text bold>{label}</Text>
        <TouchableOpacity
          style={styles.month}
          onPress={() => void run(async () => setMonth(await pickerMonth({ selectedValue: month })))}
          accessibilityRole="button"
        >
          <Text>{addMonth(`${month}-01`, 0)}</Text>
          <ChevronDown size={16} color={normalColor} />
        </TouchableOpacity>
      </Row>
      <PagedListView
        hasSideBorder
        hasRefresh={false}
        store={kind.listOf(labourServiceStore)}
        params={{ month: kind.writeMonth?.(month) ?? month, teamId }}
        columns={columns}
        emptyCode="content"
        emptyTitle={kind.emptyTitle}
      />
      {panel}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  bar: { alignItems: 'center', justifyContent: 'space-between', height: 45, paddingHorizontal: spaces.m },
  month: { flexDirection: 'row', alignItems: 'center', gap: spaces.xs, minHeight: touchSize },
});
