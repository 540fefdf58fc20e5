import Building from 'lucide-react-native/icons/building';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Button } from '~/components/controls/Button';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { SupplierRecord } from '~/services/Procurement/supplier';
import { containerBackgroundColor, noteColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

const ITEM_HEIGHT = 58;

interface NameHintsProps {
  noun: string;
  hints: readonly SupplierRecord[];
  onPick: (name: SupplierRecord['supplierName']) => void;
  onClose: () => void;
}

/** The suppliers whose names hold what has been typed. */
export const NameHints = ({ noun, hints, onPick, onClose }: NameHintsProps) => (
  <>
    <Row style={styles.hintsHead}>
      <Text style={styles.note}>{`已有名称相近的${noun}`}</Text>
      <Button transparent onPress={onClose}>
        继续填写
      </Button>
    </Row>
    {hints.map(({ supplierId, supplierName }) => (
      <TouchableOpacity
        key={supplierId}
        style={styles.hint}
        onPress={() => onPick(supplierName)}
        accessibilityRole="button"
      >
        <Building size={20} color={primaryColor} />
        <Text style={styles.hintName} numberOfLines={2}>
          {supplierName}
        </Text>
      </TouchableOpacity>
    ))}
  </>
);

const styles = StyleSheet.create({
  hintsHead: {
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: spaces.m,
    backgroundColor: containerBackgroundColor,
  },
  note: { fontSize: fontSizes.note, color: noteColor },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.edge,
    height: ITEM_HEIGHT,
    paddingHorizontal: spaces.m,
  },
  hintName: { flex: 1, fontSize: fontSizes.body },
});
