import { type ReactNode, type RefObject, useEffect, useState } from 'react';
import {
  Pressable,
  StatusBar,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { isAndroid } from '~/native/platform';
import { isEdgeToEdge } from '~/native/screen';
import { whiteColor } from '~/theme/colors';
import { type Box, EDGE, placePopover, roomAround } from './placePopover';
import { SlideModal } from './SlideModal';

interface BubbleProps {
  /** What it points at. */
  anchor: RefObject<View | null>;
  placement?: 'top' | 'bottom';
  color?: string;
  /** Without pointer, and without dimming the page. */
  plain?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

interface PopoverProps extends BubbleProps {
  visible?: boolean;
  /** A tap beside it, or the phone's back action. */
  onClose?: () => void;
}

/** A small layer that points at an element; it turns to the other side where there is no room for it. */
export const Popover = ({ visible, onClose, ...bubble }: PopoverProps) => (
  <SlideModal visible={visible} onRequestClose={onClose}>
    <Pressable style={[styles.backdrop, bubble.plain && styles.clear]} onPress={onClose} accessibilityLabel="关闭" />
    <Bubble {...bubble} />
  </SlideModal>
);

function Bubble({ anchor, placement, color = whiteColor, plain, style, children }: BubbleProps) {
  const window = useWindowDimensions();
  const [target, setTarget] = useState<Box>();
  const [size, setSize] = useState<{ width: number; height: number }>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a turned phone moves the anchor
  useEffect(() => {
    anchor.current?.measureInWindow((x, y, width, height) => setTarget({ x, y: y + layerTop(), width, height }));
  }, [anchor, window.width, window.height]);

  const room = target && roomAround(target, window);
  const place = target && size && placePopover(target, size, window, placement);
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
      style={[
        styles.bubble,
        { backgroundColor: color, maxWidth: window.width - 2 * EDGE },
        room && { maxHeight: Math.max(room.above, room.below) },
        // Its place depends on its size, so it is drawn unseen at first.
        place ? { left: place.left, top: place.top } : styles.unseen,
      ]}
    >
      {place && !plain && (
        <View
          style={[
            styles.pointer,
            { backgroundColor: color, left: place.pointer - POINTER / 2 },
            place.isAbove ? styles.below : styles.above,
          ]}
        />
      )}
      <View style={[styles.body, { backgroundColor: color }, style]}>{children}</View>
    </View>
  );
}

/** A layer begins at the top of the screen, elements are measured from the top of the window, which may lie lower. */
export const layerTop = () => (isAndroid() && !isEdgeToEdge() ? (StatusBar.currentHeight ?? 0) : 0);

const POINTER = 14;

const shadow = {
  shadowColor: '#000',
  shadowOpacity: 0.3,
  shadowOffset: { width: 3, height: 3 },
  shadowRadius: 4,
};

const styles = StyleSheet.create({
  // Lets a white bubble stand out from a white page.
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.12)' },
  clear: { backgroundColor: 'transparent' },
  bubble: { position: 'absolute', borderRadius: 6, elevation: 5, ...shadow },
  unseen: { opacity: 0 },
  pointer: {
    position: 'absolute',
    width: POINTER,
    height: POINTER,
    borderRadius: 3,
    transform: [{ rotate: '45deg' }],
    ...shadow,
  },
  above: { top: -5 },
  below: { bottom: -5 },
  body: { flexShrink: 1, borderRadius: 6, overflow: 'hidden' },
});
