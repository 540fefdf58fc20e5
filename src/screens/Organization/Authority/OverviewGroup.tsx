import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Divider } from '~/components/layout/Dividers';
import { Text } from '~/components/text/Text';
import type { OverviewNode } from '~/services/Organization/authority';
import { dangerColor, grayTextColor, normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

interface OverviewGroupProps {
  node: OverviewNode;
  folded: ReadonlySet<OverviewNode>;
  onToggle: (node: OverviewNode) => void;
  /** 0 for a block of its own. */
  depth?: number;
}

const EDGE = 16;

/** A group of functions that folds, with the groups inside it. */
export function OverviewGroup({ node, folded, onToggle, depth = 0 }: OverviewGroupProps) {
  const isFolded = folded.has(node);
  const isBlock = depth === 0;
  const marginLeft = EDGE * (depth + 1);
  const Arrow = isFolded ? ChevronRight : ChevronDown;
  // A function that stands alone at the top is its own group.
  const children = node.children?.length ? node.children : [node];
  return (
    <View style={isBlock && styles.block}>
      <TouchableOpacity
        style={[styles.title, { paddingLeft: marginLeft }]}
        onPress={() => onToggle(node)}
        accessibilityRole="button"
        accessibilityState={{ expanded: !isFolded }}
      >
        <Arrow size={12} strokeWidth={3} color={grayTextColor} />
        <Text style={isBlock ? styles.blockName : styles.groupName}>{node.name}</Text>
      </TouchableOpacity>
      {isFolded ? (
        <Divider />
      ) : (
        children.map((child) =>
          child.children?.length ? (
            <OverviewGroup key={child.id} node={child} folded={folded} onToggle={onToggle} depth={depth + 1} />
          ) : (
            <FunctionRow key={child.id} node={child} isInBlock={isBlock} groupMargin={marginLeft} />
          ),
        )
      )}
    </View>
  );
}

interface FunctionRowProps {
  node: OverviewNode;
  isInBlock: boolean;
  groupMargin: number;
}

/** Names of every depth end where the column of the people begins. */
function FunctionRow({ node: { name, users }, isInBlock, groupMargin }: FunctionRowProps) {
  const marginLeft = groupMargin + (isInBlock ? 32 : 36);
  return (
    <>
      <View style={[styles.function, { paddingLeft: marginLeft }]}>
        <Text numberOfLines={1} style={[styles.name, { width: isInBlock ? 120 : 100 }]}>
          {name}
        </Text>
        <Text style={[styles.users, !users?.length && styles.nobody]}>
          {users?.length ? users.map((user) => user.name).join('、') : '暂未分配'}
        </Text>
      </View>
      <Divider style={{ marginLeft: isInBlock ? marginLeft - EDGE : marginLeft }} />
    </>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: spaces.xs, backgroundColor: whiteColor, overflow: 'hidden' },
  title: { flexDirection: 'row', alignItems: 'center', gap: spaces.s, minHeight: touchSize, paddingRight: EDGE },
  blockName: { flex: 1, fontSize: 20, fontWeight: 'bold' },
  groupName: { flex: 1, fontSize: fontSizes.title },
  function: { flexDirection: 'row', alignItems: 'center', paddingVertical: 15, paddingRight: EDGE },
  name: { paddingRight: spaces.s, fontSize: fontSizes.body, lineHeight: 22, color: normalColor },
  users: { flex: 1, fontSize: fontSizes.body, lineHeight: 22 },
  nobody: { color: dangerColor },
});
