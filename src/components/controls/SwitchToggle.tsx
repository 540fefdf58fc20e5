import type { Ref } from 'react';
import { Pressable, type PressableProps, StyleSheet, type View } from 'react-native';
import Animated from 'react-native-reanimated';
import { primaryColor, whiteColor } from '~/theme/colors';

interface SwitchToggleProps extends Omit<PressableProps, 'onPress' | 'children'> {
  ref?: Ref<View>;
  value?: boolean;
  /** Gets the new state; the switch shows it once `value` says so. */
  onValueChange?: (value: boolean) => void;
}

export function SwitchToggle({ ref, value, onValueChange, disabled, style, ...rest }: SwitchToggleProps) {
  const on = Boolean(value);
  const track = on ? (disabled ? 'rgba(58,121,239,0.5)' : primaryColor) : '#e9e9eb';
  return (
    <Pressable
      ref={ref}
      hitSlop={8}
      accessibilityRole="switch"
      accessibilityState={{ checked: on, disabled: Boolean(disabled) }}
      {...rest}
      disabled={disabled}
      onPress={() => onValueChange?.(!on)}
      style={(state) => [styles.box, typeof style === 'function' ? style(state) : style]}
    >
      <Animated.View style={[moving.track, { backgroundColor: track }]}>
        <Animated.View
          style={[
            moving.knob,
            {
              borderColor: track,
              backgroundColor: disabled && !on ? '#f2f2f2' : whiteColor,
              transform: [{ translateX: on ? TRAVEL : 0 }],
            },
          ]}
        />
      </Animated.View>
    </Pressable>
  );
}

const KNOB = 30;
const WIDTH = KNOB * 1.7;
const MARGIN = 2.3;
const TRAVEL = WIDTH - KNOB - 2 * MARGIN;

const slide = { transitionProperty: ['transform', 'backgroundColor', 'borderColor'], transitionDuration: 150 } as const;

const styles = StyleSheet.create({
  box: { alignSelf: 'flex-start' },
});
const moving = {
  track: { width: WIDTH, height: KNOB, borderRadius: KNOB / 2, paddingHorizontal: MARGIN, ...slide },
  knob: { width: KNOB, height: KNOB, borderRadius: KNOB / 2, borderWidth: 2, ...slide },
};
