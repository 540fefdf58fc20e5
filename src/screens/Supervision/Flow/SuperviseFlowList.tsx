/*
 * Lists the nodes of one business flow as numbered steps joined by arrows, each with a box of
 * counts. The type from the route and the project's id form a flow object, which drives the load
 * and is passed on when a node is opened. The same reload serves the list and the return to this
 * screen, so counts do not stay as they were before a node was visited.
 */
import ArrowIcon from 'lucide-react-native/icons/arrow-down';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Chevron } from '~/components/layout/Chevron';
import { Spacer } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { RefreshList } from '~/components/lists/RefreshList';
import { EmptyView } from '~/components/states/EmptyView';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { FlowNode } from '~/services/Supervision/businessFlow';
import { useStores } from '~/stores/useStores';
import { dangerColor, grayColor, newBackgroundColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

/** The nodes of one of a project's flows, in their order. */
export default function SuperviseFlowList({ route: { params } }: ScreenProps<'SuperviseFlowList'>) {
  const { dataStore } = useStores();
  const { type } = params;
  const { projectId } = useFormProject(params);
  const flow = { type, projectId };
  const load = useLoaded(() => dataStore.fetchSuperviseTabFlowList(flow), flow);
  // What is counted may have been dealt with meanwhile.
  useShownAgain(load.reload);
  return (
    <RefreshList
      load={load}
      data={load.data}
      style={styles.page}
      ListEmptyComponent={<EmptyView title="暂无数据" />}
      ListFooterComponent={<Spacer height={20} />}
      renderRow={({ item, index, last }) => (
        <View style={styles.node}>
          <Row style={styles.heading}>
            <Text style={styles.number}>{index + 1}</Text>
            <Text style={styles.title}>{item.label || '-'}</Text>
          </Row>
          <Row style={styles.content}>
            <View style={styles.way}>{!last && <Way />}</View>
            <NodeBox
              node={item}
              onPress={() => {
                // The next screen picks its exceptions and people by nodeType, together with the
                // spread flow, and hasOrder decides which columns its table of people gets.
                const { nodeType, hasOrder, label } = item;
                navigate('SuperviseExceptionList', { ...flow, nodeType, hasOrder, label });
              }}
            />
          </Row>
        </View>
      )}
    />
  );
}

/** Leads to the next node. */
const Way = () => (
  <>
    <View style={styles.line} />
    <ArrowIcon size={14} color={grayColor} />
  </>
);

/**
 * Chooses between a plain box with advice and one that can be tapped. A node with 0 people, no
 * exceptions and 3 documents gets the second kind and reads 暂无流程异常, 0人 and 累计3张.
 */
function NodeBox({ node, onPress }: { node: FlowNode; onPress: () => void }) {
  const { personnelCount, exceptionCount, billCount, billName, unit } = node;
  // Negation treats 0, null and undefined alike, so a node delivered without counts is handled
  // like one whose counts are all zero. A single count above zero is enough to skip this branch.
  if (!personnelCount && !exceptionCount && !billCount) {
    return (
      <View style={styles.box}>
        <View style={styles.texts}>
          <Text style={styles.alert}>暂无配置人员</Text>
          <Text style={styles.alert}>请联系项目经理</Text>
        </View>
      </View>
    );
  }
  // A personnelCount of exactly 0 is set in the alert colour, whereas a missing one also reads 0人
  // but in plain text. Without billName the last figure falls back to 单据, and without a unit
  // nothing follows the number, as in 单据: 累计0.
  return (
    <TouchableOpacity style={styles.box} onPress={onPress} accessibilityRole="button">
      <View style={styles.texts}>
        {exceptionCount ? (
          <Text style={styles.text}>
            流程异常: <Text style={styles.alert}>{exceptionCount}个</Text>
          </Text>
        ) : (
          <Text style={styles.text}>暂无流程异常</Text>
        )}
        <Row style={styles.counts}>
          <Text style={styles.text}>
            配置人员: <Text style={personnelCount === 0 ? styles.alert : styles.text}>{personnelCount ?? 0}人</Text>
          </Text>
          <View style={styles.divider} />
          <Text style={[styles.text, styles.bills]}>{`${billName ?? '单据'}: 累计${billCount ?? 0}${unit ?? ''}`}</Text>
        </Row>
      </View>
      <Chevron />
    </TouchableOpacity>
  );
}

/**
 * Several sizes belong together. The number is 16 high with a radius of 8, which makes it a circle
 * until two digits widen it, and its line height of 14 is what the two borders of 1 leave. The way
 * below is 16 wide as well, so the arrow stands under the number. Its line grows with the height
 * of the row, and the margin of -4 lets it run into the icon's own blank edge.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: whiteColor },
  node: { paddingTop: spaces.edge, paddingHorizontal: spaces.edge, gap: spaces.s },
  heading: { alignItems: 'center', gap: spaces.s },
  number: {
    minWidth: 16,
    height: 16,
    borderWidth: 1,
    borderColor: grayColor,
    borderRadius: 8,
    fontSize: 10,
    lineHeight: 14,
    textAlign: 'center',
  },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold' },
  content: { gap: spaces.s },
  way: { width: 16, minHeight: 64, alignItems: 'center' },
  line: { flex: 1, width: 1, marginBottom: -4, backgroundColor: grayColor },
  box: {
    flex: 1,
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.xs,
    padding: spaces.edge,
    borderRadius: 6,
    backgroundColor: newBackgroundColor,
  },
  texts: { flex: 1, gap: spaces.xs },
  text: { fontSize: 14 },
  alert: { fontSize: 14, color: dangerColor },
  counts: { flexWrap: 'wrap', alignItems: 'center', gap: spaces.s },
  divider: { width: 1, height: 12, backgroundColor: grayColor },
  bills: { flexShrink: 1 },
});
