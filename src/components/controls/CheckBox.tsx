import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import off from '~/assets/ic_checkbox_off.png';
import on from '~/assets/ic_checkbox_on.png';
import { primaryColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { Text } from '../text/Text';

interface CheckBoxProps {
  checked?: boolean;
  /** Some, but not all, of what the box stands for is chosen. */
  indeterminate?: boolean;
  /** Gets the new state. Without it a press goes to whatever the box lies in. */
  onPress?: (checked: boolean) => void;
  /** How far around the box a press still counts. */
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function CheckBox({ checked = false, indeterminate, onPress, hitSlop = 12, style, children }: CheckBoxProps) {
  const box = {
    style: [styles.box, style],
    accessibilityRole: 'checkbox' as const,
    accessibilityState: { checked: indeterminate ? ('mixed' as const) : checked },
  };
  const content = (
    <>
      <View>
        <Image source={checked && !indeterminate ? on : off} style={styles.picture} />
        {indeterminate && <View style={styles.some} />}
      </View>
      {typeof children === 'string' ? <Text style={styles.label}>{children}</Text> : children}
    </>
  );
  if (!onPress) {
    return (
      <View accessible {...box}>
        {content}
      </View>
    );
  }
  return (
    <TouchableOpacity {...box} hitSlop={hitSlop} onPress={() => onPress(!checked)}>
      {content}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: 20, height: 20 },
  some: {
    position: 'absolute',
    top: 5,
    left: 5,
    width: 10,
    height: 10,
    borderRadius: 2,
    backgroundColor: primaryColor,
  },
  label: { flexShrink: 1, marginLeft: spaces.s },
});
