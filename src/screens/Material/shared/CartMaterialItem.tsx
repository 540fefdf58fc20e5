import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { ColorLabelTag } from '~/components/text/ColorLabelTag';
import { Text } from '~/components/text/Text';
import type { MaterialRow } from '~/services/Material/material';
import { grayColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { MaterialDeleteModal } from './MaterialDeleteModal';

interface CartMaterialItemProps {
  data: MaterialRow;
  /** Takes the material out of the cart, after a question. */
  onClose?: () => void;
  /** Leaves ground and margin to the table's cell. */
  isCell?: boolean;
}

const states: Record<string, { labelText: string; color: string } | undefined> = {
  1: { labelText: '未采购', color: '#FFAA1D' },
  3: { labelText: '零星采购', color: '#0ECABA' },
};

/** A material in the list of a cart. */
export function CartMaterialItem({ data, onClose, isCell }: CartMaterialItemProps) {
  const [isAsking, setAsking] = useState<boolean>();
  const state = Number(data.origin) !== 1 && states[String(data.receiptType)];
  const close = () => setAsking(false);
  return (
    <Row style={[styles.item, isCell ? styles.cell : styles.listed]}>
      <View style={styles.material}>
        {state && <ColorLabelTag {...state} style={styles.state} />}
        <Text bolder>{data.materialName}</Text>
        <Text note>规格：{data.specification || '-'}</Text>
      </View>
      {onClose && (
        <TouchableOpacity
          onPress={() => setAsking(true)}
          hitSlop={13}
          accessibilityRole="button"
          accessibilityLabel={`删除${data.materialName ?? ''}`}
        >
          <X size={18} color={grayColor} />
        </TouchableOpacity>
      )}
      {isAsking !== undefined && (
        <MaterialDeleteModal
          visible={isAsking}
          content="确认将这1个材料删除？"
          cancelText="删除"
          okText="我再想想"
          onClose={close}
          onConfirm={close}
          onCancel={() => {
            close();
            onClose?.();
          }}
        />
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  item: { alignItems: 'flex-start', gap: spaces.s },
  listed: { padding: spaces.edge, backgroundColor: whiteColor },
  cell: { alignSelf: 'stretch', paddingHorizontal: spaces.xs },
  material: { flex: 1, gap: spaces.xs },
  state: { alignSelf: 'flex-start' },
});
