import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { OutOfBudgetBadge } from '~/screens/Material/shared/MaterialNameView';
import { dividerColor, whiteColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';

interface PickRowProps {
  name?: string | null;
  /** The line under the name. */
  specification: string;
  /** Marks the material as beyond the budget, in this colour. */
  tagColor?: string | false;
  checked?: boolean;
  /** Without it there is no box to tick. */
  onPress?: () => void;
  /** Under the box. */
  right?: ReactNode;
  /** Further lines. */
  children?: ReactNode;
}

/** What the rows of all pickers are made of. */
export function PickRow({ name, specification, tagColor, checked, onPress, right, children }: PickRowProps) {
  const Box = onPress ? TouchableOpacity : View;
  return (
    <Box style={styles.row} {...(onPress && { onPress: () => onPress(), activeOpacity: 0.6 })}>
      <View style={styles.material}>
        <Row style={styles.title}>
          <Text bold style={styles.name}>
            {name || '-'}
          </Text>
          {tagColor ? <OutOfBudgetBadge color={tagColor} /> : null}
        </Row>
        <Text note>{specification}</Text>
        {children}
      </View>
      <View style={styles.right}>
        {onPress && <CheckBox checked={checked} />}
        {right}
      </View>
    </Box>
  );
}

interface SelectAllLineProps {
  title?: string;
  checked: boolean;
  onPress: () => void;
}

/** Heads rows that can be ticked all at once. */
export const SelectAllLine = ({ title = '材料名称', checked, onPress }: SelectAllLineProps) => (
  <Row style={styles.heading}>
    <Text gray>{title}</Text>
    <TouchableOpacity style={styles.all} onPress={() => onPress()}>
      <Text>全选</Text>
      <CheckBox checked={checked} />
    </TouchableOpacity>
  </Row>
);

const line = { borderBottomWidth: 1, borderBottomColor: dividerColor, backgroundColor: whiteColor };

const styles = StyleSheet.create({
  row: { ...line, flexDirection: 'row', alignItems: 'center', padding: spaces.edge, gap: spaces.edge },
  material: { flex: 1, gap: spaces.xs },
  title: { alignItems: 'center', gap: spaces.xs },
  name: { flexShrink: 1 },
  right: { alignItems: 'flex-end', gap: spaces.xs },
  heading: { ...line, alignItems: 'center', justifyContent: 'space-between', paddingLeft: spaces.edge },
  all: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: touchSize,
    paddingHorizontal: spaces.edge,
    gap: spaces.s,
  },
});
