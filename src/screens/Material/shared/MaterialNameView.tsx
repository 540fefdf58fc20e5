import CircleX from 'lucide-react-native/icons/circle-x';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Row } from '~/components/layout/Row';
import { ColorLabelTag } from '~/components/text/ColorLabelTag';
import { Text } from '~/components/text/Text';
import type { MaterialRow } from '~/services/Material/material';
import { dangerColor, grayColor, grayTextColor, placeholderTextColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { takeOut } from '~/utils/takeOut';
import { isOutside } from './rows';

export interface MaterialNameViewProps {
  data?: MaterialRow | null;
  onPress?: () => void;
  /** Shows a mark that takes the row away. */
  onClose?: () => void;
  /** Marks materials beyond the budget. */
  hasTag?: boolean;
  /** Marks materials beyond the purchase plan. */
  hasUnplannedTag?: boolean;
  hasShareTag?: boolean;
  isSpecification?: boolean;
  /** Two lines for the name, one for the specification. */
  isShort?: boolean;
  materialPlaceholder?: string;
  /** One more line, such as where the material lies. */
  note?: string | null;
  /** After the view's own tags. */
  tags?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A material's name, specification and unit, with tags for where it comes from. */
export function MaterialNameView({
  data,
  onPress,
  onClose,
  hasTag = true,
  hasUnplannedTag,
  hasShareTag,
  isSpecification = true,
  isShort,
  materialPlaceholder = '手动输入材料',
  note,
  tags,
  style,
}: MaterialNameViewProps) {
  const row = data ?? {};
  const name = row.materialName || row.name;
  const specification = isSpecification && (row.specification || row.specificationType);
  const unit = row.unit || row.unitName;
  // Without an action of its own, a tap belongs to the row around it.
  const Box = onPress ? TouchableOpacity : View;
  return (
    <Row style={[styles.cell, style]}>
      <Box style={styles.material} {...(onPress && { onPress: () => onPress(), accessibilityRole: 'button' })}>
        {hasShareTag && <ColorLabelTag labelText="已分享" color="#FF6F18" style={styles.shared} />}
        <Text style={name ? styles.name : styles.placeholder} numberOfLines={isShort ? 2 : undefined}>
          {name || materialPlaceholder}
        </Text>
        {specification ? (
          <Text style={styles.note} numberOfLines={isShort ? 1 : undefined}>
            规格：{specification}
          </Text>
        ) : null}
        {unit ? <Text style={styles.note}>单位：{unit}</Text> : null}
        {note ? <Text style={styles.note}>{note}</Text> : null}
        <Row style={styles.tags}>
          {hasTag && (isOutside(row.addSource) || isOutside(row.source)) && <OutOfBudgetBadge />}
          {hasUnplannedTag && Number(row.planSource) === 2 && <ColorLabelTag labelText="计划外" color={dangerColor} />}
          {tags}
        </Row>
      </Box>
      {onClose && (
        <TouchableOpacity
          onPress={() => takeOut(onClose)}
          hitSlop={12}
          accessibilityRole="button"
          accessibilityLabel={`删除${name ?? ''}`}
        >
          <CircleX size={18} color={grayColor} />
        </TouchableOpacity>
      )}
    </Row>
  );
}

export const OutOfBudgetBadge = ({ color = '#FF7D00' }: { color?: string }) => (
  <ColorLabelTag labelText="预算外" color={color} />
);

const styles = StyleSheet.create({
  cell: { alignItems: 'flex-start', alignSelf: 'stretch' },
  material: { flex: 1, minHeight: touchSize, justifyContent: 'center', gap: 2 },
  shared: { alignSelf: 'flex-end' },
  name: { fontSize: 14, fontWeight: 'bold' },
  placeholder: { fontSize: 14, color: placeholderTextColor },
  note: { fontSize: fontSizes.small, color: grayTextColor },
  tags: { flexWrap: 'wrap', gap: spaces.xs },
});
