import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { backgroundColor, dividerColor, noteColor } from '~/theme/colors';
import { Text } from '../text/Text';
import { SheetPopWindow } from './SheetPopWindow';

interface MoreAction {
  label: string;
  value: string | number;
  color?: string;
  /** The sheet stays until the caller hides it. */
  onPress?: () => void;
}

interface MoreActionSheetProps {
  visible?: boolean;
  onCancel?: () => void;
  buttonList: readonly MoreAction[];
}

/** What else can be done with a record. */
export const MoreActionSheet = ({ visible, onCancel, buttonList }: MoreActionSheetProps) => (
  <SheetPopWindow
    isVisible={visible}
    dismissCallBack={onCancel}
    avoidKeyboard
    appendModalStyles={styles.backdrop}
    appendViewStyles={styles.sheet}
  >
    <Text style={styles.title}>更多功能</Text>
    <ScrollView style={styles.list} bounces={false}>
      {buttonList.map(({ label, value, color = 'black', onPress }) => (
        <TouchableOpacity key={value} style={styles.row} onPress={() => onPress?.()} accessibilityRole="button">
          <Text style={[styles.label, { color }]}>{label}</Text>
        </TouchableOpacity>
      ))}
    </ScrollView>
    <View style={styles.footer}>
      <TouchableOpacity style={styles.cancel} onPress={() => onCancel?.()} accessibilityRole="button">
        <Text style={[styles.label, styles.cancelText]}>取消</Text>
      </TouchableOpacity>
    </View>
  </SheetPopWindow>
);

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  sheet: { maxHeight: '85%', borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  title: {
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: dividerColor,
    fontSize: 14,
    color: noteColor,
    textAlign: 'center',
  },
  list: { flexGrow: 0, flexShrink: 1 },
  row: { marginHorizontal: 8, paddingVertical: 12, borderBottomWidth: 0.5, borderBottomColor: dividerColor },
  label: { fontSize: 20, textAlign: 'center' },
  footer: { height: 78, borderTopWidth: 8, borderTopColor: backgroundColor },
  cancel: { flex: 1, justifyContent: 'center' },
  cancelText: { color: '#666' },
});
