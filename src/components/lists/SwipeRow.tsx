import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { dangerColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { useRunning } from '../hooks/useRunning';
import { useStable } from '../hooks/useStable';
import { Text } from '../text/Text';

interface SwipeAction {
  text: string;
  /** Red unless it says otherwise, as most of them delete. */
  color?: string;
  onPress: () => unknown;
}

interface SwipeRowProps {
  actions: readonly SwipeAction[];
  /** Gets what closes the row again, the same each time. */
  onOpen?: (close: () => void) => void;
  /** Gets the same as `onOpen`, also when an open row goes. */
  onClose?: (close: () => void) => void;
  children: ReactNode;
}

/** A row that shows its actions when it is pushed to the left. It needs a background of its own, to hide them. */
export function SwipeRow({ actions, onOpen, onClose, children }: SwipeRowProps) {
  const swiped = useRef<SwipeableMethods>(null);
  const [close] = useState(() => () => swiped.current?.close());
  const [, run] = useRunning();
  const tellClosed = useStable(() => onClose?.(close));
  useEffect(() => () => void tellClosed(), [tellClosed]);
  return (
    <ReanimatedSwipeable
      ref={swiped}
      onSwipeableWillOpen={() => onOpen?.(close)}
      onSwipeableWillClose={tellClosed}
      enabled={actions.length > 0}
      overshootRight={false}
      renderRightActions={(_progress, _shift, row) => (
        <View style={styles.actions}>
          {actions.map(({ text, color = dangerColor, onPress }) => (
            <TouchableOpacity
              key={text}
              style={[styles.action, { backgroundColor: color }]}
              accessibilityRole="button"
              onPress={() => {
                row.close();
                run(onPress);
              }}
            >
              <Text style={styles.text}>{text}</Text>
            </TouchableOpacity>
          ))}
        </View>
      )}
    >
      {children}
    </ReanimatedSwipeable>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row' },
  action: { minWidth: 72, alignItems: 'center', justifyContent: 'center', paddingHorizontal: spaces.edge },
  text: { color: whiteColor },
});
