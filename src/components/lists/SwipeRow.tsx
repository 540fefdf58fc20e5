import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { dangerColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { useRunning } from '../hooks/useRunning';
import { Text } from '../text/Text';

export interface SwipeAction {
  text: string;
  /** Red unless it says otherwise, as most of them delete. */
  color?: string;
  onPress: () => unknown;
}

interface SwipeRowProps {
  actions: readonly SwipeAction[];
  /** Gets what closes the row again, the same each time. */
  onOpen?: (close: () => void) => void;
  children: ReactNode;
}

/** A row that shows its actions when it is pushed to the left. It needs a background of its own, to hide them. */
export function SwipeRow({ actions, onOpen, children }: SwipeRowProps) {
  const swiped = useRef<SwipeableMethods>(null);
  const [close] = useState(() => () => swiped.current?.close());
  const [, run] = useRunning();
  return (
    <ReanimatedSwipeable
      ref={swiped}
      onSwipeableWillOpen={() => onOpen?.(close)}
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
