/*
 * Walks through the nodes of a plan in the making, one table of matters at a time, then asks for
 * the people responsible and saves the plan. The forward arrow and the button share `next`, which
 * checks the shown node before moving on; going back checks nothing. After the last node `next`
 * opens the people picker with `send` as its confirmation. Once saving succeeds, `send` closes the
 * steps and puts the schedule in place of the screen that `baseKey` names.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useRunning } from '~/components/hooks/useRunning';
import { Row } from '~/components/layout/Row';
import { EmptyView } from '~/components/states/EmptyView';
import { Text } from '~/components/text/Text';
import { closeScreen, push, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { PickedPerson } from '~/screens/Organization/PersonPicker/routes';
import { dayText, faultOfDays, outside } from '~/screens/Schedule/shared/days';
import { blankRows, type NodeRow, PlanRow } from '~/screens/Schedule/shared/planRows';
import { columnWidths, RowTable } from '~/screens/Schedule/shared/RowTable';
import { useLateQuestion } from '~/screens/Schedule/shared/useLateQuestion';
import { useStores } from '~/stores/useStores';
import { normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { refuse, Toast } from '~/utils/feedback';
import { faultOf, firstPlan, type PlanCreation, setUpShowItems } from './PlanCreation';

/** The second step of a plan: the matters of one node after the other, and the people responsible. */
export default function EditNodeItems({ route }: ScreenProps<'EditNodeItems'>) {
  // The parameter is a function and serves as the initializer, so it is not called again on later
  // renders. Without it the state is undefined, and the empty view is shown.
  const [creation] = useState(route.params.creation);
  if (!creation) return <EmptyView code="content" title="请先创建节点" />;
  return <NodeMatters creation={creation} route={route} />;
}

interface NodeMattersProps extends Pick<ScreenProps<'EditNodeItems'>, 'route'> {
  creation: PlanCreation;
}

const NodeMatters = observer(function NodeMatters({ creation, route }: NodeMattersProps) {
  const { baseKey, nodesKey } = route.params;
  const root = useStores();
  // Taken once, so that `nodeIndex` keeps pointing at the same node while rows are edited.
  const [nodes] = useState(() => creation.realNodeList);
  const [nodeIndex, setNodeIndex] = useState(0);
  const [, run] = useRunning();
  const lateQuestion = useLateQuestion();
  const node = nodes[nodeIndex];
  // Runs during the first render, so that the first node is set up before its table appears. The
  // later ones are set up by `show`.
  useState(() => setUpShowItems(node));

  const show = (index: number) => {
    // Set up before the index moves: the table is keyed by node and mounts anew with it.
    setUpShowItems(nodes[index]);
    setNodeIndex(index);
  };
  const send = async (people: PickedPerson[]) => {
    // Thrown, so that the picker that called gets a rejection and nothing is sent.
    if (!people.length) throw new Error('请选择责任人');
    const principal = people.map(({ userId, userName }) => ({ userId, userName }));
    const { project } = creation;
    // The plan is built from the schedule that the store passes in, not beforehand, so that nodes
    // stored meanwhile are taken into account. The company comes from that schedule, or from the
    // root store if it has none.
    await root.scheduleStore.saveProjectSchedule(
      project.projectId,
      (current) => firstPlan(creation, current.companyId ?? root.companyId, principal, current),
      lateQuestion(),
    );
    // None of the steps may be gone through again: the first plan would replace the edited one.
    closeScreen(route.key, baseKey === nodesKey ? route.key : nodesKey);
    // The call before this one leaves the list of nodes open when that list is itself the base,
    // since it is replaced here.
    replaceScreen(baseKey, 'ScheduleManage', project);
  };
  const next = () => {
    const fault = faultOf(node);
    if (fault) refuse(fault);
    // With three nodes, indexes 0 and 1 lead on to the next node, and index 2 opens the picker.
    if (nodeIndex + 1 < nodes.length) show(nodeIndex + 1);
    else push('Organization', { multi: true, confirm: send });
  };

  return (
    <View style={styles.page}>
      <NodeStepBar
        nodeList={nodes}
        index={nodeIndex}
        onLeft={() => show(nodeIndex - 1)}
        onRight={() => void run(next)}
      />
      <RowTable
        key={node.key}
        sections={[node]}
        renderSectionHeader={(item) => <NodeSectionHeader item={item} />}
        nameTitle="事项名称"
        onChange={() => {}}
        onEndReached={() => node.setData([...node.data, ...blankRows(PlanRow)])}
        setDays={(row, startDate, finishDate) => {
          const days = { startDate, finishDate };
          // The node's range is looked at only if the days have no fault of their own. Days within
          // it give false, which counts as no fault below.
          const fault = faultOfDays(days) ?? (outside(days, node) && '所选时间不在节点时间范围内');
          if (fault) Toast.show(fault);
          else row.setDays(startDate, finishDate);
          return !fault;
        }}
      />
      <FooterButton text="下一步" onPress={next} />
    </View>
  );
});

interface NodeStepBarProps {
  nodeList: readonly NodeRow[];
  index: number;
  onLeft: () => void;
  onRight: () => void;
}

function NodeStepBar({ nodeList, index, onLeft, onRight }: NodeStepBarProps) {
  // Past either end of the list the name is undefined, and that is what switches a side off. A
  // node whose name is an empty string would still get its arrow.
  const [before, current, after] = [index - 1, index, index + 1].map((at) => nodeList[at]?.name);
  return (
    <Row style={styles.bar}>
      <Step onPress={before === undefined ? undefined : onLeft}>
        <ArrowLeft size={18} color={normalColor} />
        <Text numberOfLines={2} style={styles.step}>
          {before}
        </Text>
      </Step>
      <Text numberOfLines={2} style={styles.current}>
        {current}
      </Text>
      <Step onPress={after === undefined ? undefined : onRight}>
        <Text numberOfLines={2} style={[styles.step, styles.after]}>
          {after}
        </Text>
        <ArrowRight size={18} color={normalColor} />
      </Step>
    </Row>
  );
}

/**
 * Without a neighbour the side stays as an empty box, so that the name in the middle keeps its
 * place.
 */
const Step = ({ onPress, children }: { onPress?: () => void; children: ReactNode }) =>
  onPress ? (
    <TouchableOpacity style={styles.side} onPress={onPress} accessibilityRole="button">
      {children}
    </TouchableOpacity>
  ) : (
    <View style={styles.side} />
  );

/**
 * Observes by itself, since it is rendered through a callback of the table and not directly by
 * `NodeMatters`.
 */
const NodeSectionHeader = observer(function NodeSectionHeader({ item }: { item: NodeRow }) {
  return (
    <Row style={styles.section}>
      <View style={styles.dots}>
        <Ellipsis size={20} color={normalColor} />
      </View>
      <Text style={styles.nodeName}>{item.name}</Text>
      <View>
        <Text style={styles.day}>{dayText(item.startDate)}</Text>
        <Text style={styles.day}>{dayText(item.finishDate)}</Text>
      </View>
      <Text style={styles.duration}>{item.projectTime}</Text>
    </Row>
  );
});

/**
 * The widths taken from `columnWidths` are the table's own, so that the header's days and duration
 * line up with the columns of the matters.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  bar: { minHeight: 65, alignItems: 'center', paddingHorizontal: spaces.s },
  side: { flex: 1, minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: spaces.xs },
  step: { flex: 1, fontSize: 16, color: '#121212' },
  after: { textAlign: 'right' },
  current: { flex: 1, fontSize: 20, fontWeight: 'bold', color: primaryColor, textAlign: 'center' },
  section: { minHeight: 52, alignItems: 'center', backgroundColor: '#F1F6FF' },
  dots: { width: columnWidths.number, alignItems: 'center' },
  nodeName: { flex: 1, fontSize: 15, fontWeight: '500', paddingHorizontal: spaces.s },
  day: { width: columnWidths.days, fontSize: 15, lineHeight: 20, color: '#272C45', textAlign: 'center' },
  duration: { width: columnWidths.duration, fontSize: 14, textAlign: 'center' },
});
