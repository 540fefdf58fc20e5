/*
 * Lets one node be filled in together with its matters and hands it to the `addNodeBlock` of the
 * route's parameters. The whole draft is a single mutable `NodeRow`, which the form above the
 * table and the table's rows edit in place. The node is passed on only when the button is pressed:
 * it is checked, converted and handed over, and then the screen closes.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { dayText, faultOfDays } from '~/screens/Schedule/shared/days';
import { blankRows, NodeRow, PlanRow } from '~/screens/Schedule/shared/planRows';
import { NameInput, RowTable } from '~/screens/Schedule/shared/RowTable';
import { placeholderTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { refuse, Toast } from '~/utils/feedback';
import { faultOfNode, newNode } from './newNode';

/** A node with its matters, for a plan that is there already. */
export default observer(function AddSingleNode({ route: { key, params } }: ScreenProps<'AddSingleNode'>) {
  const { projectId } = useFormProject(params);
  const { addNodeBlock } = params;
  // Made once by the initializer: a new row on each render would throw away what was typed.
  const [node] = useState(() => new NodeRow({}, blankRows(PlanRow)));
  const changed = useUnsavedWork();

  const finish = () => {
    const fault = faultOfNode(node, Boolean(addNodeBlock));
    // With no return after it, the code relies on `refuse` to end the handler before a faulty node
    // is passed on.
    if (fault) refuse(fault);
    addNodeBlock?.(newNode(node, projectId));
    closeScreen(key);
  };
  return (
    <View style={styles.page}>
      <RowTable
        rows={node.data}
        head={(askDays) => <ScheduleNodeForm node={node} onChange={changed} onSelectTime={() => askDays(node)} />}
        nameTitle="事项名称"
        onChange={changed}
        onEndReached={() => node.setData([...node.data, ...blankRows(PlanRow)])}
        setDays={(row, startDate, finishDate) => {
          // Days are asked for the node as well as for its matters, because the form calls
          // `askDays(node)`. The node's own range is checked by itself, a matter's together with
          // the node.
          const fault = faultOfDays({ startDate, finishDate }, row === node ? undefined : node);
          if (fault) Toast.show(fault);
          else row.setDays(startDate, finishDate);
          return !fault;
        }}
      />
      <FooterButton text="确定" onPress={finish} />
    </View>
  );
});

interface ScheduleNodeFormProps {
  node: NodeRow;
  onChange: () => void;
  onSelectTime: () => void;
}

/**
 * An observer of its own, because it is rendered through the table's `head` callback: what it
 * reads of the node is not tracked by the screen's observer.
 */
const ScheduleNodeForm = observer(function ScheduleNodeForm({ node, onChange, onSelectTime }: ScheduleNodeFormProps) {
  // Without a start this is falsy, and the placeholder text and colour are shown instead.
  const days = node.startDate && `${dayText(node.startDate)}至${dayText(node.finishDate)}`;
  return (
    <View>
      <Row style={styles.row}>
        <Text style={styles.label}>节点名称</Text>
        <View style={styles.value}>
          <NameInput row={node} label="新节点名称" onChange={onChange} />
        </View>
      </Row>
      <View style={styles.line} />
      <TouchableOpacity style={styles.row} onPress={onSelectTime} accessibilityRole="button">
        <Text style={styles.label}>节点时间</Text>
        <Text style={[styles.value, styles.days, !days && styles.placeholder]}>{days || '请输入起止时间'}</Text>
      </TouchableOpacity>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  row: { flexDirection: 'row', minHeight: 56, alignItems: 'center', paddingHorizontal: spaces.edge },
  label: { width: 88, fontSize: fontSizes.title, color: '#121212' },
  value: { flex: 1 },
  days: { fontSize: fontSizes.body, color: '#121212', paddingHorizontal: spaces.s },
  placeholder: { color: placeholderTextColor },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: '#EEEEEE' },
});
