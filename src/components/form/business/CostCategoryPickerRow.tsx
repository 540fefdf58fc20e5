import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CircleX from 'lucide-react-native/icons/circle-x';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { CostCategoryLine, CostSubject } from '~/services/Expense/invoice';
import { grayColor, placeholderTextColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';
import { Text } from '../../text/Text';
import { CostCategoryPicker } from './CostCategoryPicker';

interface CostCategoryPickerRowProps<Line> {
  data: Line;
  categoryList?: readonly CostSubject[] | null;
  /** Gets the line with its new category. */
  onChange: (line: Line) => void;
  onDelete?: () => void;
  hideClose?: boolean;
}

/** The category of one line of a split amount, with a mark that deletes the line. */
export function CostCategoryPickerRow<Line extends CostCategoryLine>({
  data,
  categoryList,
  onChange,
  onDelete,
  hideClose,
}: CostCategoryPickerRowProps<Line>) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.cell}>
      <TouchableOpacity style={styles.box} onPress={() => setOpen(true)} accessibilityRole="button">
        <Text style={[styles.name, !data.subjectName && styles.placeholder]}>{data.subjectName || '请选择'}</Text>
        <ChevronRight size={18} color={grayColor} />
      </TouchableOpacity>
      {!hideClose && (
        <TouchableOpacity
          style={styles.delete}
          onPress={() => onDelete?.()}
          hitSlop={8}
          accessibilityRole="button"
          accessibilityLabel="删除"
        >
          <CircleX size={18} color={grayColor} />
        </TouchableOpacity>
      )}
      <CostCategoryPicker
        visible={isOpen}
        categoryList={categoryList}
        onClose={() => setOpen(false)}
        onChange={({ name, id }) => onChange({ ...data, subjectName: name ?? '', subjectId: id ?? '' })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { alignSelf: 'stretch', paddingVertical: spaces.s, paddingRight: spaces.s },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: touchSize,
    paddingHorizontal: spaces.s,
    borderWidth: 0.5,
    borderColor: placeholderTextColor,
  },
  name: { flex: 1 },
  placeholder: { color: placeholderTextColor },
  delete: { position: 'absolute', top: 0, right: 0, backgroundColor: '#fff', borderRadius: 9 },
});
