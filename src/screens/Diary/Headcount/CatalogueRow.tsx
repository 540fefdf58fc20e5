import Plus from 'lucide-react-native/icons/circle-plus';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import { Text } from '~/components/text/Text';
import type { WorkerMachineItem } from '~/services/Diary/headcount';
import { dividerColor, grayColor, noteColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

interface CatalogueRowProps {
  item: WorkerMachineItem;
  isChosen: boolean;
  /** Has figures, so that it can't be left out. */
  isFixed: boolean;
  onPress: (item: WorkerMachineItem) => void;
  /** Asks to change or delete it; `top` is where on the screen that was pressed. */
  onMore: (item: WorkerMachineItem, top: number) => void;
}

export const CatalogueRow = memo(function CatalogueRow({
  item,
  isChosen,
  isFixed,
  onPress,
  onMore,
}: CatalogueRowProps) {
  return (
    <View style={styles.row}>
      <TouchableOpacity
        style={styles.choice}
        disabled={isFixed}
        onPress={() => onPress(item)}
        accessibilityRole="checkbox"
        accessibilityLabel={item.name ?? undefined}
        accessibilityState={{ checked: isChosen, disabled: isFixed }}
      >
        <View style={isFixed && styles.fixedBox}>
          <CheckBox checked={isChosen} />
        </View>
        <Text style={[styles.name, isFixed && styles.fixed]}>
          {item.name || '-'}
          {item.specifications ? <Text style={styles.note}>{`  ${item.specifications}`}</Text> : null}
        </Text>
      </TouchableOpacity>
      {item.attribute !== 1 && (
        <TouchableOpacity
          style={styles.more}
          onPress={({ nativeEvent }) => onMore(item, nativeEvent.pageY)}
          accessibilityRole="button"
          accessibilityLabel={`更多：${item.name ?? ''}`}
        >
          <Ellipsis size={20} color={grayColor} />
        </TouchableOpacity>
      )}
    </View>
  );
});

export const AddRow = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity style={[styles.row, styles.choice]} onPress={onPress} accessibilityRole="button">
    <Plus size={20} color={primaryColor} />
    <Text style={[styles.name, styles.add]}>{text}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    minHeight: 52,
    marginHorizontal: spaces.edge,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spaces.edge },
  name: { flex: 1, fontSize: fontSizes.body, paddingVertical: spaces.s },
  note: { fontSize: fontSizes.note, color: noteColor },
  fixed: { color: noteColor },
  fixedBox: { opacity: 0.4 },
  add: { color: primaryColor },
  more: { minWidth: touchSize, alignItems: 'center', justifyContent: 'center' },
});
