import { type ReactNode, useRef } from 'react';
import { Pressable, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Sortable from 'react-native-sortables';

interface DragSortableViewProps<Item> {
  dataSource: readonly Item[];
  parentWidth: number;
  childrenWidth: number;
  childrenHeight: number;
  marginChildrenTop?: number;
  marginChildrenBottom?: number;
  keyExtractor: (item: Item) => string;
  renderItem: (item: Item, index: number) => ReactNode;
  /** Between the two a page that holds the grid shouldn't scroll. */
  onDragStart?: () => void;
  onDragEnd?: () => void;
  /** Gets the list in its new order. */
  onDataChange?: (data: Item[]) => void;
  onClickItem?: (data: readonly Item[], item: Item, index: number) => void;
}

/** Tiles of one size, which the person reorders by holding and dragging them. */
export function DragSortableView<Item>(props: DragSortableViewProps<Item>) {
  const { dataSource, parentWidth, childrenWidth, keyExtractor, renderItem, onClickItem } = props;
  const tile = {
    height: props.childrenHeight,
    marginTop: props.marginChildrenTop,
    marginBottom: props.marginChildrenBottom,
  };
  // The press that began a drag still ends on the tile, and is no tap.
  const wasDragged = useRef(false);

  return (
    <GestureHandlerRootView style={{ width: parentWidth }}>
      <Sortable.Grid
        data={dataSource as Item[]}
        columns={Math.max(1, Math.floor(parentWidth / childrenWidth + 0.001))}
        keyExtractor={keyExtractor}
        itemEntering={null}
        itemExiting={null}
        onDragStart={() => {
          wasDragged.current = true;
          props.onDragStart?.();
        }}
        onDragEnd={({ data }) => {
          props.onDragEnd?.();
          props.onDataChange?.(data);
          setTimeout(() => {
            wasDragged.current = false;
          }, 100);
        }}
        renderItem={({ item, index }) =>
          onClickItem ? (
            <Pressable
              style={tile}
              onPress={() => wasDragged.current || onClickItem(dataSource, item, index)}
              accessibilityRole="button"
            >
              {renderItem(item, index)}
            </Pressable>
          ) : (
            <View style={tile}>{renderItem(item, index)}</View>
          )
        }
      />
    </GestureHandlerRootView>
  );
}
