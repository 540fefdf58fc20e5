/*
 * Draws the punch button, either large with pulsing circles or small as a single image. The
 * judgement's values choose the picture, the label and whether the button is announced as
 * disabled. A press is still handed on when no punch is allowed, so the caller decides what
 * happens then. The circles move by style alone and follow the focus of the screen.
 */
import { useIsFocused } from '@react-navigation/native';
import { Image, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import smallAbnormal from '~/assets/attendance/ic_attendance_btn_abnormal.png';
import disabled from '~/assets/attendance/ic_attendance_btn_disable.png';
import smallDisabled from '~/assets/attendance/ic_attendance_btn_disabled.png';
import abnormal from '~/assets/attendance/ic_attendance_btn_exception.png';
import smallNormal from '~/assets/attendance/ic_attendance_btn_normal.png';
import normal from '~/assets/attendance/ic_daka_btn.png';
import { useRunning } from '~/components/hooks/useRunning';
import { whiteColor } from '~/theme/colors';
import { isArrival, mayPunch } from './placeText';

interface PunchButtonProps {
  onPress?: () => unknown;
  /** 0 allows a punch. */
  isRangeValid?: number | null;
  /** 0 normal, 1 late or early. */
  status?: number | null;
  /** 0 on duty, else off duty. */
  attendanceType?: number | null;
  basicWidth?: number;
  small?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shows whether a punch is allowed now, and of which kind it is. */
export function PunchButton({
  onPress,
  isRangeValid,
  status,
  attendanceType,
  basicWidth = 200,
  small,
  style,
}: PunchButtonProps) {
  const [isRunning, run] = useRunning();
  const isAllowed = mayPunch({ isValidRange: isRangeValid, isAbnormal: status });
  // The index into both lists of images: 0 normal, 1 late or early, 2 disabled. A missing
  // isRangeValid is not 0 and so gives 2 whatever the status; isRangeValid 0 with status 1 gives
  // 1.
  const look = isRangeValid !== 0 ? 2 : status === 1 ? 1 : 0;
  return (
    <TouchableOpacity
      style={[!small && { width: basicWidth, height: basicWidth }, styles.button, style]}
      activeOpacity={isAllowed ? 0.7 : 1}
      onPress={() => void run(() => onPress?.())}
      accessibilityRole="button"
      accessibilityLabel={isArrival(attendanceType) ? '上班打卡' : '下班打卡'}
      accessibilityState={{ disabled: !isAllowed, busy: isRunning }}
    >
      {small ? (
        <Image source={[smallNormal, smallAbnormal, smallDisabled][look]} style={styles.small} />
      ) : (
        <>
          <Pulse size={basicWidth} />
          <View style={[styles.disc, circle(0.7 * basicWidth)]}>
            <Image
              source={[normal, abnormal, disabled][look]}
              style={{ width: 0.37 * basicWidth, height: 0.535 * basicWidth }}
            />
          </View>
        </>
      )}
    </TouchableOpacity>
  );
}

/** Circles that grow and fade one after the other, without React, and rest while the button isn't seen. */
function Pulse({ size }: { size: number }) {
  const animationPlayState = useIsFocused() ? 'running' : 'paused';
  // The delays are 0, about 1333 and about 2667 ms, which spreads the three circles evenly over
  // the 4000 ms of one round.
  return [0, 1, 2].map((i) => (
    <Animated.View
      key={i}
      style={[styles.pulse, circle(size), pulse, { animationPlayState, animationDelay: (i * PULSE) / 3 }]}
    />
  ));
}

const PULSE = 4000;

/**
 * The scale outside the keyframes equals their first one, so a circle waiting for its delay
 * doesn't jump when it starts.
 */
const pulse = {
  transform: [{ scale: 0.5 }],
  animationName: { from: { transform: [{ scale: 0.5 }], opacity: 1 }, to: { transform: [{ scale: 1.1 }], opacity: 0 } },
  animationDuration: PULSE,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

/**
 * Half the size as radius makes a square round. With the usual width of 200 the disc is
 * circle(140), with a radius of 70.
 */
const circle = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  small: { width: 89, height: 89 },
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: whiteColor },
  pulse: { position: 'absolute', backgroundColor: '#4EA9FF' },
});
