/*
 * Lists the business flows of one project as cards, each with four counts and a way to the list
 * behind it. The flows are loaded for the given project and loaded again when the view is shown
 * again; the same load object also feeds the list, which gets its rows and its state from it. A
 * missing name, icon or count is allowed for when a card is drawn.
 */
import ConstructionIcon from 'lucide-react-native/icons/construction';
import ForkliftIcon from 'lucide-react-native/icons/forklift';
import HardHatIcon from 'lucide-react-native/icons/hard-hat';
import PackageIcon from 'lucide-react-native/icons/package';
import PuzzleIcon from 'lucide-react-native/icons/puzzle';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Chevron } from '~/components/layout/Chevron';
import { Row } from '~/components/layout/Row';
import { RefreshList } from '~/components/lists/RefreshList';
import type { IconComponent } from '~/components/media/IconTile';
import { NoContentView } from '~/components/states/NoContentView';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { BusinessFlow } from '~/services/Supervision/businessFlow';
import { useStores } from '~/stores/useStores';
import { dangerColor, dividerColor, grayTextColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';

/**
 * Keyed by the type of a flow. A type that isn't listed gives undefined, although the type of the
 * record doesn't say so.
 */
const icons: Record<string, IconComponent> = {
  material: PackageIcon,
  labor: HardHatIcon,
  machine: ForkliftIcon,
  lease: ConstructionIcon,
  professional: PuzzleIcon,
};

/** How the business flows of a project run. */
export function RunMonitoringView({ projectId }: { projectId: string }) {
  const { dataStore } = useStores();
  // The project's id is passed along so that the loading is bound to it and not just to the first
  // render.
  const load = useLoaded(() => dataStore.fetchSuperviseTabList({ projectId }), projectId);
  // The counts may have changed on the screens opened from a card.
  useShownAgain(load.reload);
  return (
    <RefreshList
      load={load}
      data={load.data}
      rowKey="type"
      ListEmptyComponent={<NoContentView textTips="暂无数据" />}
      contentContainerStyle={styles.list}
      renderRow={({ item }) => <FlowCard flow={item} projectId={projectId} />}
    />
  );
}

function FlowCard({ flow, projectId }: { flow: BusinessFlow; projectId: string }) {
  // The label may be null, which the title of the next screen doesn't take, so it is turned into
  // undefined on the way there.
  const { type, label } = flow;
  // May be undefined for a type without an entry, which is why the icon is drawn conditionally
  // below; the card then begins with its label.
  const Icon = icons[type];
  return (
    <TouchableOpacity
      style={styles.card}
      onPress={() => navigate('SuperviseFlowList', { title: label ?? undefined, type, projectId })}
      accessibilityRole="button"
    >
      <Row style={styles.header}>
        {Icon && <Icon size={18} color={primaryColor} />}
        <Text style={styles.label}>{label}</Text>
        <Chevron color="#B6B6B6" />
      </Row>
      <Row>
        <View style={styles.column}>
          <Count label="业务流节点:" count={flow.nodeCount} unit="个" />
          <Count label="产生单据:" count={flow.billCount} unit="张" />
        </View>
        <View style={[styles.column, styles.right]}>
          <Count isRed label="未配置人员节点:" count={flow.personnelCount} unit="个" />
          <Count isRed label="产生异常:" count={flow.exceptionCount} unit="个" />
        </View>
      </Row>
    </TouchableOpacity>
  );
}

/**
 * A count may be missing; the unit and the label are always given by the card.
 */
interface CountProps {
  label: string;
  count?: number | null;
  unit: string;
  isRed?: boolean;
}

/**
 * Only null and undefined become a dash, so a count of 0 with the unit 个 reads "0个" and a missing
 * one "-个". The colour depends on isRed alone, not on the count: a red 0 stays red.
 */
const Count = ({ label, count, unit, isRed }: CountProps) => (
  <Row style={styles.pair}>
    <Text style={styles.count}>{label}</Text>
    <Text style={[styles.count, isRed ? styles.red : styles.value]}>
      {count ?? '-'}
      {unit}
    </Text>
  </Row>
);

const styles = StyleSheet.create({
  list: { gap: 10, paddingVertical: 10 },
  card: { marginHorizontal: 10, padding: 16, borderRadius: 6, backgroundColor: whiteColor },
  header: { alignItems: 'center', gap: 6, marginBottom: 12 },
  label: { flex: 1, fontSize: 16, fontWeight: '500' },
  column: { gap: 8, paddingRight: 12 },
  right: { flex: 1, paddingRight: 0, paddingLeft: 12, borderLeftWidth: 1, borderLeftColor: dividerColor },
  // The figure gets a line of its own before it would be cut.
  pair: { flexWrap: 'wrap', columnGap: 4 },
  count: { fontSize: 13, color: grayTextColor },
  value: { color: normalColor },
  red: { color: dangerColor },
});
