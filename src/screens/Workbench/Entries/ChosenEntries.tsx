import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { DragSortableView } from '~/components/lists/DragSortableView';
import { Text } from '~/components/text/Text';
import type { EntranceItem } from '~/services/Workbench/workbench';
import { dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { takeOut } from '~/utils/takeOut';
import { EntryTile, entryKey, entryName, RemoveMark } from './entries';

interface ChosenEntriesProps {
  selection: readonly EntranceItem[];
  onChange: (selection: readonly EntranceItem[]) => void;
  onRemove: (entry: EntranceItem) => void;
  /** The page must not scroll while a tile is dragged. */
  onDrag: (isDragging: boolean) => void;
}

/** The editor's selection, to be ordered by dragging. */
export function ChosenEntries({ selection, onChange, onRemove, onDrag }: ChosenEntriesProps) {
  const { width } = useScreenSize();
  return (
    <View style={styles.panel}>
      <View style={styles.headingRow}>
        <Text style={styles.heading}>我的常用</Text>
        <Text style={styles.hint}>拖动调整已选顺序</Text>
      </View>
      {selection.length ? (
        <DragSortableView
          dataSource={selection}
          parentWidth={width - 30}
          childrenWidth={(width - 31) / 4}
          childrenHeight={(width - 31) / 4}
          marginChildrenTop={10}
          keyExtractor={entryKey}
          onDragStart={() => onDrag(true)}
          onDragEnd={() => onDrag(false)}
          onDataChange={onChange}
          renderItem={(entry) => (
            <EntryTile
              bold
              entry={entry}
              mark={
                <TouchableOpacity
                  hitSlop={12}
                  onPress={() => takeOut(() => onRemove(entry))}
                  accessibilityRole="button"
                  accessibilityLabel={`移除${entryName(entry)}`}
                >
                  <RemoveMark />
                </TouchableOpacity>
              }
            />
          )}
        />
      ) : (
        <Text style={[styles.hint, styles.none]}>暂未设置常用</Text>
      )}
      <View style={styles.foot}>
        <View style={styles.rule} />
        <Text style={styles.hint}>以上应用展示在工作台我的常用</Text>
        <View style={styles.rule} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { padding: 15, backgroundColor: whiteColor },
  headingRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  hint: { fontSize: 12, color: grayTextColor },
  none: { padding: 24, textAlign: 'center' },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 },
  rule: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: dividerColor },
  heading: { fontSize: 15, fontWeight: 'bold' },
});
