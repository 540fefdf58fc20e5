import CircleCheck from 'lucide-react-native/icons/circle-check';
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Text } from '~/components/text/Text';
import { whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

export interface InvoiceToastBarHandle {
  show(text: string): void;
}

const SHOWN_FOR = 1500;

/** Says at the top that something went well, without covering the next invoice. */
export function InvoiceToastBar({ ref, height = 37 }: { ref: Ref<InvoiceToastBarHandle>; height?: number }) {
  const [message, setMessage] = useState<{ text: string; turn: number }>();
  useImperativeHandle(
    ref,
    () => ({ show: (text) => setMessage((last) => ({ text, turn: (last?.turn ?? 0) + 1 })) }),
    [],
  );
  useEffect(() => {
    if (!message) return;
    const timer = setTimeout(() => setMessage(undefined), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [message]);

  if (!message) return null;
  return (
    <Animated.View
      key={message.turn}
      style={[styles.bar, { height }, fading]}
      pointerEvents="none"
      accessibilityRole="alert"
    >
      <CircleCheck size={16} color={whiteColor} />
      <Text style={styles.text}>{message.text}</Text>
    </Animated.View>
  );
}

const fading = {
  animationName: { '0%': { opacity: 0 }, '17%': { opacity: 1 }, '83%': { opacity: 1 }, '100%': { opacity: 0 } },
  animationDuration: SHOWN_FOR,
  animationFillMode: 'forwards',
} as const;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.s,
    backgroundColor: 'rgba(58,121,239,0.85)',
  },
  text: { fontSize: fontSizes.body, color: whiteColor },
});
