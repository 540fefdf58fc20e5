import { type RefObject, useRef, useState } from 'react';
import { StyleSheet, type View } from 'react-native';
import { whiteColor } from '~/theme/colors';
import { Popover } from '../dialogs/Popover';
import { Text, type TextProps } from './Text';

/** A text cut to a few lines that shows itself whole when it is pressed. */
export function TooltipText({ children, ...rest }: TextProps) {
  const anchor = useRef(null);
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Text ref={anchor} numberOfLines={2} onPress={() => setOpen(true)} {...rest}>
        {children}
      </Text>
      {isOpen && (
        <Popover
          visible
          plain
          anchor={anchor as RefObject<View | null>}
          onClose={() => setOpen(false)}
          color="rgba(0,0,0,0.8)"
          style={styles.tooltip}
        >
          <Text style={styles.text}>{children}</Text>
        </Popover>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  tooltip: {
    width: 200,
    minHeight: 30,
    justifyContent: 'center',
    paddingHorizontal: 8,
    paddingVertical: 6,
    backgroundColor: 'transparent',
  },
  text: { color: whiteColor, fontSize: 10, lineHeight: 15 },
});
