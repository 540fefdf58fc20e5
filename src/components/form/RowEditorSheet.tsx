import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { dangerColor, grayTextColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { Text } from '../text/Text';
import { ColumnsSheet, type ColumnsSheetProps } from './ColumnsSheet';

export interface RowEditorSheetProps extends Omit<ColumnsSheetProps, 'hasFooter' | 'isDiscarding' | 'animationType'> {
  /** The row's place in its table, from 0. */
  index: number;
  onDelete?: (index: number) => void;
  showDelete?: boolean;
}

/** One row of a table as a form. Closing it without saving leaves the row as it was. */
export const RowEditorSheet = ({ index, onDelete, showDelete = true, ...sheet }: RowEditorSheetProps) => (
  <ColumnsSheet {...sheet} isDiscarding animationType="slide">
    <View style={styles.bar}>
      <Text style={styles.place}>当前正在编辑 第 {index + 1} 行</Text>
      {showDelete && (
        <TouchableOpacity style={styles.delete} onPress={() => onDelete?.(index)} accessibilityRole="button">
          <Text style={styles.deleteText}>删除此条</Text>
        </TouchableOpacity>
      )}
    </View>
    {sheet.children}
  </ColumnsSheet>
);

const styles = StyleSheet.create({
  bar: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: spaces.edge,
    backgroundColor: '#F2F2F7',
  },
  place: { color: grayTextColor },
  delete: { height: '100%', justifyContent: 'center', paddingHorizontal: spaces.edge },
  deleteText: { color: dangerColor },
});
