import CircleX from 'lucide-react-native/icons/circle-x';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Row } from '../../../components/layout/Row';
import { ColorLabelTag } from '../../../components/text/ColorLabelTag';
import { Text } from '../../../components/text/Text';
import type { MaterialRow } from '../../../services/material';
import { dangerColor, grayColor, grayTextColor, placeholderTextColor } from '../../../theme/colors';
import { fontSizes, spaces, touchSize } from '../../../theme/sizes';

interface EditableMaterialNameCellProps {
  data: MaterialRow;
  isEdit?: boolean;
  /** Marks materials beyond the budget. */
  hasTag?: boolean;
  /** Marks materials beyond the purchase plan. */
  hasUnplannedTag?: boolean;
  isSpecification?: boolean;
  /** Two lines for the name, one for the specification. */
  isShort?: boolean;
  placeholder?: string;
  onPress?: () => void;
  onDelete?: () => void;
}

const isOther = (source: MaterialRow['source']) => Boolean(source) && Number(source) !== 1;

/** Which material a row of a table is about, and a mark that takes the row away. */
export function EditableMaterialNameCell({
  data,
  isEdit,
  hasTag = true,
  hasUnplannedTag,
  isSpecification = true,
  isShort,
  placeholder = '手动输入材料',
  onPress,
  onDelete,
}: EditableMaterialNameCellProps) {
  const name = data.materialName || data.name;
  const specification = isSpecification && (data.specification || data.specificationType);
  const isUnplanned = hasUnplannedTag && name && (Number(data.planSource) === 2 || !data.purchasePlanId);
  return (
    <Row style={styles.cell}>
      <TouchableOpacity
        style={styles.material}
        onPress={() => onPress?.()}
        disabled={!isEdit && !onPress}
        accessibilityRole="button"
      >
        <Text style={name ? styles.name : styles.placeholder} numberOfLines={isShort ? 2 : undefined}>
          {name || placeholder}
        </Text>
        {specification ? (
          <Text style={styles.note} numberOfLines={isShort ? 1 : undefined}>
            规格：{specification}
          </Text>
        ) : null}
        {data.unit ? <Text style={styles.note}>单位：{data.unit}</Text> : null}
        <Row style={styles.tags}>
          {hasTag && (isOther(data.addSource) || isOther(data.source)) && (
            <ColorLabelTag labelText="预算外" color="#FF7D00" />
          )}
          {isUnplanned && <ColorLabelTag labelText="计划外" color={dangerColor} />}
        </Row>
      </TouchableOpacity>
      {name && onDelete && (
        <TouchableOpacity
          onPress={() => onDelete()}
          hitSlop={12}
          accessibilityRole="button"
          accessibilityLabel={`删除${name}`}
        >
          <CircleX size={18} color={grayColor} />
        </TouchableOpacity>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'flex-start' },
  material: { flex: 1, minHeight: touchSize, justifyContent: 'center', gap: 2 },
  name: { fontSize: 14, fontWeight: 'bold' },
  placeholder: { fontSize: 14, color: placeholderTextColor },
  note: { fontSize: fontSizes.small, color: grayTextColor },
  tags: { gap: spaces.xs },
});
