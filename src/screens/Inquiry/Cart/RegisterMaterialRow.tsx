import Trash2 from 'lucide-react-native/icons/trash-2';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import { Text } from '~/components/text/Text';
import type { MaterialRow } from '~/services/Material/material';
import { dividerColor, grayColor, noteColor, warningColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { takeOut } from '~/utils/takeOut';

interface RegisterMaterialRowProps {
  data: MaterialRow;
  isSelected?: boolean;
  /** In a cart only the bin answers. */
  isInCart?: boolean;
  onPress: () => void;
  /** Stands before the box or the bin. */
  children?: ReactNode;
}

/** A material that can be put into a cart, or taken out of it. */
export function RegisterMaterialRow({ data, isSelected, isInCart, onPress, children }: RegisterMaterialRowProps) {
  const facts = (
    <>
      <View style={styles.facts}>
        <Text style={styles.name}>
          {data.materialName ?? '-'}
          {Number(data.addSource) === 2 && <Text style={styles.tag}> 自主添加 </Text>}
        </Text>
        <Text
          style={styles.note}
        >{`单位：${data.unit || data.unitName || '-'}    规格：${data.specification || '-'}`}</Text>
      </View>
      {children}
    </>
  );

  if (!isInCart) {
    return (
      <TouchableOpacity style={[styles.row, isSelected && styles.selected]} onPress={onPress}>
        {facts}
        <CheckBox checked={isSelected} />
      </TouchableOpacity>
    );
  }
  return (
    <View style={styles.row}>
      {facts}
      <TouchableOpacity
        onPress={() => takeOut(onPress)}
        hitSlop={12}
        accessibilityRole="button"
        accessibilityLabel={`删除${data.materialName ?? ''}`}
      >
        <Trash2 size={20} color={grayColor} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    paddingVertical: spaces.edge,
    paddingHorizontal: spaces.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
    backgroundColor: whiteColor,
  },
  selected: { backgroundColor: '#F0F5FF' },
  facts: { flex: 1, gap: spaces.xs },
  name: { fontSize: fontSizes.body, fontWeight: 'bold' },
  tag: { fontSize: fontSizes.small, fontWeight: 'normal', color: warningColor },
  note: { fontSize: fontSizes.note, color: noteColor },
});
