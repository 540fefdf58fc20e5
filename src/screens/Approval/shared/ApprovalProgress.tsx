import { Image, StyleSheet, View } from 'react-native';
import type { ApprovalFlowNode, FlowApprover } from '~/services/Approval/approval';
import { dangerColor, warningColor } from '~/theme/colors';
import { isReached, nameOf, peopleOf, progressTitle } from './flowRules';
import { GreyBox, PersonStep } from './PersonStep';
import { TimelineEntry } from './TimelineEntry';

const stateColors: Record<number, string> = {
  0: warningColor,
  1: '#008230',
  2: dangerColor,
  5: '#FF6F18',
  7: '#008230',
};

/** How far an approval has got, node by node. */
export const ApprovalProgress = ({ flowItems }: { flowItems?: readonly ApprovalFlowNode[] | null }) => (
  <View>
    {flowItems?.map((node, index) => (
      <TimelineEntry
        key={node.nodeId ?? index}
        mark={node.taskType === 'NOTIFIER' ? 'copy' : 'approver'}
        title={progressTitle(node)}
        isActive={isReached(flowItems, index)}
        isLast={index === flowItems.length - 1}
      >
        {/* By position: whoever handed an approval on and got it back stands there twice. */}
        {peopleOf(node).map((person, at) => (
          <Approver key={at} person={person} node={node} />
        ))}
      </TimelineEntry>
    ))}
  </View>
);

function Approver({ person, node }: { person: FlowApprover; node: ApprovalFlowNode }) {
  const status = person.status || node.status;
  return (
    <PersonStep
      avatar={person.avatar}
      name={nameOf(person)}
      isFaint={status === 6}
      badge={person.status}
      state={(person.statusE || node.statusE) === 'INIT' ? null : person.statusText}
      stateColor={stateColors[status ?? -1] ?? '#676B7C'}
      time={status == null ? null : person.formatTime}
      words={person.comment}
    >
      {person.signPic ? (
        <GreyBox>
          <Image source={{ uri: person.signPic }} resizeMode="contain" style={styles.sign} accessibilityLabel="签名" />
        </GreyBox>
      ) : null}
    </PersonStep>
  );
}

const styles = StyleSheet.create({ sign: { width: 200, height: 80 } });
