import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useScreenSize } from '../hooks/useScreenSize';
import { DialogLayer } from './DialogLayer';
import { layerTop } from './Popover';

interface PopoverBubbleProps {
  visible?: boolean;
  children?: ReactNode;
  /** Asks to close; the caller turns `visible` off. */
  dismissCallBack?: () => void;
  /** Places on the screen; 0 counts as not given, but for `top`. */
  left?: number;
  top: number;
  right?: number;
  bottom?: number;
  width?: number;
  /** How far the pointer is from the bubble's left edge. */
  arrowsX?: number;
  /** Added to `top` when the bubble opens downwards. */
  offset?: number;
  triangleStyle?: StyleProp<ViewStyle>;
}

/** A dark hint at a given place; in the lower third of the screen it opens upwards. */
export function PopoverBubble({
  visible,
  children,
  dismissCallBack,
  left,
  top,
  right,
  bottom,
  width,
  arrowsX,
  offset = 0,
  triangleStyle,
}: PopoverBubbleProps) {
  const { height } = useScreenSize();
  const isUp = top > (height * 2) / 3;
  const pointer = (
    <View style={[{ marginLeft: arrowsX }, triangleStyle]}>
      <View style={[styles.triangle, isUp && styles.down]} />
    </View>
  );
  return (
    <DialogLayer
      visible={visible}
      backdropColor="transparent"
      onPressBackdrop={dismissCallBack}
      onRequestClose={dismissCallBack}
      onDismiss={dismissCallBack}
    >
      <View
        style={[
          styles.place,
          { left: left || undefined, right: right || undefined, width: width || undefined },
          isUp ? { bottom: height - top } : { top: top + offset + layerTop(), bottom: bottom || undefined },
        ]}
      >
        {!isUp && pointer}
        <View style={styles.bubble}>{children}</View>
        {isUp && pointer}
      </View>
    </DialogLayer>
  );
}

const dark = 'rgba(0,0,0,0.7)';

const styles = StyleSheet.create({
  place: { position: 'absolute' },
  triangle: {
    width: 0,
    height: 0,
    borderLeftWidth: 6,
    borderRightWidth: 6,
    borderBottomWidth: 6,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: dark,
  },
  down: { transform: [{ rotate: '180deg' }] },
  bubble: { alignItems: 'center', justifyContent: 'center', backgroundColor: dark, borderRadius: 5 },
});
