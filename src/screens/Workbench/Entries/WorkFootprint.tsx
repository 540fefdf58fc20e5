import ClockIcon from 'lucide-react-native/icons/clock';
import { StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { PrimaryBox } from '~/components/layout/PrimaryBox';
import type { RowInfo } from '~/components/lists/DataListRow';
import { PagedListView } from '~/components/lists/PagedListView';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { FootprintRecord } from '~/services/Workbench/workbench';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, normalColor, primaryColor, statusBarBlueColor } from '~/theme/colors';
import { formatDate } from '~/utils/date';

const dayOf = (row?: FootprintRecord) => (row ? String(formatDate(row.gmtCreate) ?? '-') : undefined);

/** Who did what in a project, day by day. */
export default function WorkFootprint({ route }: ScreenProps<'WorkFootprint'>) {
  const { footprintStore } = useStores().workBenchStore;
  const renderRow = ({ item, index }: RowInfo<FootprintRecord>) => {
    const day = dayOf(item);
    const goesOn = dayOf(footprintStore.list[index + 1]) === day;
    return (
      <>
        {dayOf(footprintStore.list[index - 1]) !== day && <FootprintDayHeader time={day} isLine={index > 0} />}
        <View style={styles.row}>
          <View style={styles.guide}>
            <View style={[styles.line, styles.lineAbove]} />
            <View style={styles.dot} />
            {goesOn && <View style={[styles.line, styles.lineBelow]} testID="footprint-line" />}
          </View>
          <View style={[styles.body, goesOn && styles.divider]}>
            <Text style={styles.message}>{item.message}</Text>
            <Text style={styles.time}>{String(formatDate(item.gmtCreate, 'HH:mm') ?? '')}</Text>
          </View>
        </View>
      </>
    );
  };
  return (
    <PrimaryBox>
      <FocusStatusBar barStyle="light-content" backgroundColor={statusBarBlueColor} />
      <PagedListView store={footprintStore} params={{ projectId: route.params.projectId }} renderRow={renderRow} />
    </PrimaryBox>
  );
}

const FootprintDayHeader = ({ time, isLine }: { time?: string; isLine: boolean }) => (
  <>
    {isLine && <View style={styles.band} />}
    <View style={styles.day}>
      <ClockIcon size={15} color={primaryColor} />
      <Text style={styles.dayText} accessibilityRole="header">
        {time}
      </Text>
    </View>
  </>
);

const styles = StyleSheet.create({
  band: { height: 8, marginTop: 15, backgroundColor: dividerColor },
  day: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 4 },
  dayText: { fontSize: 20, fontWeight: 'bold', color: normalColor },
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  guide: { width: 15, alignItems: 'center' },
  line: { width: 1, backgroundColor: '#C9D9F8' },
  lineAbove: { height: 20 },
  lineBelow: { flex: 1 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: primaryColor },
  body: { flex: 1, gap: 4, paddingVertical: 14 },
  divider: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: dividerColor },
  message: { fontSize: 15, lineHeight: 22 },
  time: { fontSize: 13, color: grayTextColor },
});
