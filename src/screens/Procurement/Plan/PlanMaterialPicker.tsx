import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { CheckBox } from '~/components/controls/CheckBox';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { DataList } from '~/components/lists/DataList';
import { ColorLabelTag } from '~/components/text/ColorLabelTag';
import { Text } from '~/components/text/Text';
import type { MaterialRow } from '~/services/Material/material';
import { dangerColor, dividerColor, grayTextColor, primaryColor, warningColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';

/** A plan can need one material on several days, and some that the library doesn't know. */
function keyOf(list: readonly MaterialRow[], index: number) {
  const { supplierMaterial } = list[index];
  const before = list.slice(0, index).filter((row) => row.supplierMaterial === supplierMaterial);
  return `${supplierMaterial} ${before.length}`;
}

interface PlanMaterialPickerProps {
  visible: boolean;
  /** "direct" for a purchase order, anything else for an enquiry. */
  launchType?: string;
  list?: readonly MaterialRow[];
  onClose: () => void;
  /** Gets the materials in the order they were chosen. */
  onSave: (rows: MaterialRow[]) => void;
}

/** Which of a plan's waiting materials are bought now. */
export function PlanMaterialPicker({ visible, launchType, list = [], onClose, onSave }: PlanMaterialPickerProps) {
  const isFocused = useIsFocused();
  const { height } = useWindowDimensions();
  const [keys, setKeys] = useState<readonly string[]>([]);
  const allKeys = list.map((_, index) => keyOf(list, index));
  const chosen = keys.flatMap<MaterialRow>((key) => list[allKeys.indexOf(key)] ?? []);
  const isAll = list.length > 0 && chosen.length === list.length;

  const toggle = (key: string) => setKeys(keys.includes(key) ? keys.filter((one) => one !== key) : [...keys, key]);

  return (
    <SheetPopWindow
      isVisible={visible && isFocused}
      dismissCallBack={onClose}
      appendModalStyles={styles.backdrop}
      appendViewStyles={{ maxHeight: height - 50 }}
    >
      <View style={styles.bar}>
        <Button transparent light onPress={onClose}>
          取消
        </Button>
        <Text bold style={styles.title}>{`选择材料(${list.length})`}</Text>
        <CheckBox checked={isAll} onPress={() => setKeys(isAll ? [] : allKeys)}>
          全选
        </CheckBox>
      </View>
      <Text style={styles.hint}>温馨提示:一个计划单中的材料只可选择一次。</Text>
      <View style={[styles.list, !list.length && styles.empty]}>
        <DataList
          data={list}
          keyExtractor={(_, index) => allKeys[index]}
          emptyTitle="没有待采购的材料"
          renderRow={({ item, index }) => (
            <PlanMaterialPickerRow
              item={item}
              isSelected={chosen.includes(item)}
              onItemCheck={() => toggle(allKeys[index])}
            />
          )}
        />
      </View>
      <View style={styles.bar}>
        <Text>
          已选<Text style={styles.count}>{chosen.length}</Text>种材料
        </Text>
        <Button rounded large onPress={() => (chosen.length ? onSave(chosen) : Toast.show('请选择材料'))}>
          {launchType === 'direct' ? '生成采购单' : '生成询价单'}
        </Button>
      </View>
    </SheetPopWindow>
  );
}

interface PlanMaterialPickerRowProps {
  item: MaterialRow;
  isSelected?: boolean;
  onItemCheck?: () => void;
}

const PlanMaterialPickerRow = ({ item, isSelected, onItemCheck }: PlanMaterialPickerRowProps) => (
  <TouchableOpacity style={styles.row} onPress={onItemCheck} accessibilityRole="button">
    <View style={styles.texts}>
      <View style={styles.name}>
        <Text style={styles.nameText}>{item.materialName}</Text>
        {Number(item.source) === 2 && <ColorLabelTag labelText="预算外" color={dangerColor} />}
      </View>
      <Text style={styles.note}>规格：{item.specification || '无'}</Text>
      <Text style={styles.note}>{`数量：${item.consumption ?? '-'}${item.unit ?? ''}`}</Text>
    </View>
    {onItemCheck && <CheckBox checked={isSelected} />}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0,0,0,0.7)' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: touchSize,
    paddingHorizontal: spaces.edge,
    paddingVertical: spaces.s,
  },
  title: { fontSize: fontSizes.title },
  hint: {
    marginHorizontal: spaces.edge,
    padding: spaces.s,
    fontSize: fontSizes.note,
    color: warningColor,
    backgroundColor: '#FFF7E8',
  },
  list: { flexShrink: 1 },
  empty: { height: 260 },
  count: { color: primaryColor },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.edge,
    padding: spaces.edge,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  texts: { flex: 1, gap: 2 },
  name: { flexDirection: 'row', alignItems: 'center', gap: spaces.xs },
  nameText: { flexShrink: 1, fontSize: fontSizes.body },
  note: { fontSize: fontSizes.note, color: grayTextColor },
});
