import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { backgroundColor, whiteColor } from '~/theme/colors';
import { SheetPopWindow } from '../dialogs/SheetPopWindow';
import { useFollowing } from '../hooks/useFollowing';
import { Text } from '../text/Text';

export interface BottomSelectRef {
  show: () => void;
  /** Closes the sheet without a choice. */
  handleBgPress: () => void;
}

export interface BottomSelectModalProps<Item, Value = Item> {
  /** What is tapped to open the sheet, if it isn't opened from code. */
  children?: ReactNode;
  title?: ReactNode;
  /** At most 300, as it is without one. */
  height?: number;
  /** Draws the content; `select` takes the chosen item, and its value if that is something else. */
  renderOverlay: (select: (item: Item, value?: Value) => void, selectedValue: Value | undefined) => ReactNode;
  onSelect?: (item: Item) => void;
  onShow?: () => void;
  defaultValue?: Value;
  ref?: Ref<BottomSelectRef>;
}

const MAX_HEIGHT = 300;

/** A trigger and the sheet it opens, in which one value is chosen. */
export function BottomSelectModal<Item, Value = Item>({
  children,
  title,
  height = MAX_HEIGHT,
  renderOverlay,
  onSelect,
  onShow,
  defaultValue,
  ref,
}: BottomSelectModalProps<Item, Value>) {
  const [visible, setVisible] = useState(false);
  const [selectedValue, setSelectedValue] = useFollowing(defaultValue);

  const show = () => {
    setVisible(true);
    onShow?.();
  };
  const close = () => setVisible(false);
  useImperativeHandle(ref, () => ({ show, handleBgPress: close }));

  const select = (item: Item, value: Value = item as unknown as Value) => {
    setSelectedValue(value);
    onSelect?.(item);
    close();
  };

  return (
    <>
      {children != null && (
        <TouchableOpacity onPress={show} accessibilityRole="button">
          {children}
        </TouchableOpacity>
      )}
      <SheetPopWindow isVisible={visible} dismissCallBack={close} appendModalStyles={styles.screen}>
        <View style={{ height: Math.min(height, MAX_HEIGHT) }}>
          <View style={styles.header}>{typeof title === 'string' ? <Text>{title}</Text> : title}</View>
          <View style={styles.content}>{renderOverlay(select, selectedValue)}</View>
        </View>
      </SheetPopWindow>
    </>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingHorizontal: 16,
    backgroundColor,
    borderTopStartRadius: 4,
  },
  content: { flex: 1, backgroundColor: whiteColor },
});
