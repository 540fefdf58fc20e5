import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import CircleX from 'lucide-react-native/icons/circle-x';
import Plus from 'lucide-react-native/icons/plus';
import Slash from 'lucide-react-native/icons/slash';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useHere } from '~/components/hooks/useHere';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { useStable } from '~/components/hooks/useStable';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ApprovalFlowNode, FlowApprover } from '~/services/Approval/approval';
import { useStores } from '~/stores/useStores';
import { dangerColor, grayColor, grayTextColor, noteColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { takeOut } from '~/utils/takeOut';
import { editorTitle, hasAnyLeader, isLeaderNode, mergePeople, NO_LEADER, nameOf, peopleOf } from './flowRules';
import { TimelineEntry } from './TimelineEntry';

interface ApprovalNodeEditorProps {
  data: ApprovalFlowNode;
  isLast?: boolean;
  dataChange: (node: ApprovalFlowNode) => void;
  project?: object;
}

/** One node of a flow that hasn't started: its people, and the way to add others. */
export function ApprovalNodeEditor({ data: node, isLast, dataChange, project }: ApprovalNodeEditorProps) {
  const { approvalStore } = useStores();
  const [, run] = useRunning();
  const here = useHere();
  const people = peopleOf(node);

  const fetchLeaders = () => approvalStore.fetchLeadersFor(node);
  const asksLeaders = isLeaderNode(node) && node.edit;
  const { data: leaders } = useLoaded(async () => (asksLeaders ? fetchLeaders() : null), [node.type, node.edit]);
  const hasNoLeader = leaders && !hasAnyLeader(leaders);

  const report = (approvals: readonly FlowApprover[]) => dataChange({ ...node, approvals });
  // A lookup may have brought another node by the time the picker answers.
  const confirm = useStable((chosen: readonly FlowApprover[]) => report(mergePeople(node, chosen)));
  const add = async () => {
    if (isLeaderNode(node))
      return navigate('SelectDepartment', { data: leaders ?? (await here(fetchLeaders())), confirm });
    navigate('Organization', {
      confirm,
      multi: Boolean(node.multi),
      userList: node.range?.approvals ?? [],
      checkedList: people.filter(({ userId }) => userId),
      project,
    });
  };

  const { title, rule } = editorTitle(node);
  const Relation = node.sequential ? ChevronRight : node.agreeAll ? Plus : Slash;
  return (
    <TimelineEntry mark={node.taskType === 'APPROVER' ? 'approver' : 'copy'} title={title} note={rule} isLast={isLast}>
      <View style={styles.people}>
        {people.map((person, index) => (
          <View key={person.userId ?? index} style={styles.withRelation}>
            <View style={styles.person}>
              <Avatar isAvatar src={person.avatar} style={styles.avatar} />
              <Text numberOfLines={1} style={styles.name}>
                {nameOf(person)}
              </Text>
              {person.editable && node.type !== 'serial_manager' ? (
                <TouchableOpacity
                  style={styles.remove}
                  hitSlop={10}
                  onPress={() => takeOut(() => report(people.filter(({ userId }) => userId !== person.userId)))}
                  accessibilityRole="button"
                  accessibilityLabel={`移除${nameOf(person)}`}
                >
                  <CircleX size={20} color={whiteColor} fill={grayTextColor} />
                </TouchableOpacity>
              ) : null}
            </View>
            {node.edit || index < people.length - 1 ? (
              <View style={styles.relation}>
                <Relation size={12} color={grayColor} />
              </View>
            ) : null}
          </View>
        ))}
        {node.edit && !hasNoLeader ? (
          <TouchableOpacity
            style={styles.person}
            onPress={() => run(add)}
            accessibilityRole="button"
            accessibilityLabel={node.taskType === 'NOTIFIER' ? '添加抄送人' : '添加审批人'}
          >
            <CirclePlus size={44} strokeWidth={1} color={primaryColor} />
          </TouchableOpacity>
        ) : null}
      </View>
      {hasNoLeader ? <Text style={styles.noLeader}>{NO_LEADER}</Text> : null}
    </TimelineEntry>
  );
}

const styles = StyleSheet.create({
  people: { flexDirection: 'row', flexWrap: 'wrap' },
  withRelation: { flexDirection: 'row' },
  person: { width: 56, alignItems: 'center', paddingTop: spaces.edge },
  avatar: { width: 44, height: 44 },
  name: { maxWidth: 56, marginTop: spaces.xs, fontSize: fontSizes.note, color: noteColor },
  remove: { position: 'absolute', top: 0, right: -6, padding: 2 },
  relation: { marginTop: 28, marginHorizontal: 2 },
  noLeader: { marginTop: spaces.s, fontSize: fontSizes.note, color: dangerColor },
});
