import XIcon from 'lucide-react-native/icons/circle-x';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { DragSortableView } from '~/components/lists/DragSortableView';
import { Text } from '~/components/text/Text';
import type { HomeModuleEntry } from '~/services/DataCenter/dashboard';
import { grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { takeOut } from '~/utils/takeOut';

interface ChosenModulesProps {
  list: readonly HomeModuleEntry[];
  onChange: (list: readonly HomeModuleEntry[]) => void;
  /** The page must not scroll while a module is dragged. */
  onDrag: (isDragging: boolean) => void;
}

/** The modules of the home page, to be ordered by dragging; a tap takes one out. */
export function ChosenModules({ list, onChange, onDrag }: ChosenModulesProps) {
  const { width } = useWindowDimensions();
  if (!list.length) return <Text style={styles.none}>暂未设置常用</Text>;
  return (
    <DragSortableView
      dataSource={list}
      parentWidth={width}
      childrenWidth={width / 4}
      childrenHeight={width / 8}
      marginChildrenTop={10}
      keyExtractor={({ code }) => code}
      onDragStart={() => onDrag(true)}
      onDragEnd={() => onDrag(false)}
      onDataChange={onChange}
      onClickItem={(_, { code }) => takeOut(() => onChange(list.filter((one) => one.code !== code)))}
      renderItem={({ title }) => (
        <View style={styles.cell} accessibilityLabel={`移除${title ?? ''}`}>
          <View style={styles.module}>
            <Text style={styles.title} numberOfLines={1} adjustsFontSizeToFit>
              {title}
            </Text>
          </View>
          <View style={styles.mark}>
            <XIcon size={20} color={whiteColor} fill="#FF5A4F" />
          </View>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  none: { padding: 24, textAlign: 'center', color: grayTextColor },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  module: {
    width: 72,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: primaryColor,
  },
  title: { fontSize: 16, color: whiteColor },
  mark: { position: 'absolute', top: -4, right: 2 },
});
