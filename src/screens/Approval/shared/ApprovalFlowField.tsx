import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldRow, type FieldRowProps } from '~/components/form/FieldRow';
import type { ApprovalFlowNode } from '~/services/Approval/approval';
import { withNode } from '~/stores/Approval/ApprovalStore';
import { spaces } from '~/theme/sizes';
import { plainCopy } from '~/utils/plainCopy';
import { ApprovalNodeEditor } from './ApprovalNodeEditor';

interface FlowFieldProps extends FieldRowProps {
  dataList?: readonly ApprovalFlowNode[] | null;
  project?: object;
  /** After every edit, with the whole list and all edits made since `dataList` changed. */
  onSelect?: (nodes: ApprovalFlowNode[]) => void;
}

/** The row of a form that shows who will approve. Most forms take it through `ApproversCard`. */
export const ApprovalFlowField = (props: FlowFieldProps) => <FlowRow {...props} />;

/** The same row for those who get a copy. */
export const CopyToFlowField = (props: FlowFieldProps) => <FlowRow {...props} isOpenEnded />;

interface FlowRowProps extends FlowFieldProps {
  isOpenEnded?: boolean;
}

function FlowRow({ dataList, project, onSelect, isOpenEnded, ...row }: FlowRowProps) {
  const [edits, setEdits] = useState<{ of: typeof dataList; nodes: readonly ApprovalFlowNode[] }>();
  const nodes = (edits && edits.of === dataList ? edits.nodes : dataList) ?? [];

  const edit = (node: ApprovalFlowNode) => {
    const edited = withNode(nodes, node);
    setEdits({ of: dataList, nodes: edited });
    onSelect?.(plainCopy(edited));
  };

  return (
    <FieldRow inline={false} {...row}>
      <View style={styles.nodes}>
        {nodes.map((node, index) => (
          <ApprovalNodeEditor
            key={node.nodeId ?? index}
            data={node}
            isLast={!isOpenEnded && index === nodes.length - 1}
            dataChange={edit}
            project={project}
          />
        ))}
      </View>
    </FieldRow>
  );
}

const styles = StyleSheet.create({ nodes: { flex: 1, alignSelf: 'stretch', paddingTop: spaces.edge } });
