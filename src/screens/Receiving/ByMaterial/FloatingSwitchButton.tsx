import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right';
import { useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, TouchableOpacity } from 'react-native';
import { Text } from '~/components/text/Text';
import { brightBlueColor, whiteColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';

const TUCKED = 80;

/** A pill at the right edge that leads elsewhere; its icon tucks it out of the way. */
export function FloatingSwitchButton({ btnText, onPress }: { btnText: string; onPress: () => void }) {
  const [translateX] = useState(() => new Animated.Value(0));
  const isTucked = useRef(false);
  const slide = () => {
    isTucked.current = !isTucked.current;
    const toValue = isTucked.current ? TUCKED : 0;
    Animated.timing(translateX, { toValue, duration: 500, easing: Easing.linear, useNativeDriver: true }).start();
  };
  return (
    <Animated.View style={[styles.pill, { transform: [{ translateX }] }]}>
      <TouchableOpacity style={styles.icon} onPress={slide} accessibilityRole="button" accessibilityLabel="收起或展开">
        <ArrowLeftRight size={18} color={whiteColor} />
      </TouchableOpacity>
      <TouchableOpacity style={styles.button} onPress={onPress} accessibilityRole="button">
        <Text style={styles.text}>{btnText}</Text>
      </TouchableOpacity>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    top: 400,
    right: -20,
    width: 140,
    height: 40,
    flexDirection: 'row',
    borderRadius: 20,
    backgroundColor: brightBlueColor,
  },
  icon: { width: 40, alignItems: 'center', justifyContent: 'center' },
  button: { flex: 1, justifyContent: 'center' },
  text: { fontSize: fontSizes.body, color: whiteColor },
});
