/*
 * Draws the bar that lies over the bottom of a map: the range verdict beside the title, the
 * address, and a small punch button. The judgement is used twice: rangeOf turns its range fields
 * into the words in brackets, and the button gets its range, kind and status. No state is kept
 * here; a press on the button goes to onPunch.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import type { PunchCondition } from '~/services/ClockIn/attendance';
import { primaryColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { PunchButton } from './PunchButton';

interface MapClockInBarProps {
  judgement: PunchCondition;
  address: string;
  onPunch: () => unknown;
  /** Looks for the place again, after that has failed. */
  onLocate?: () => unknown;
}

/** Under the map: where the person stands, and the button that punches there. */
export const MapClockInBar = ({ judgement, address, onPunch, onLocate }: MapClockInBarProps) => (
  <View style={styles.bar}>
    <Text style={styles.title}>我的位置{rangeOf(judgement)}</Text>
    <Text style={[styles.address, onLocate && styles.link]} numberOfLines={3} onPress={onLocate}>
      {address}
    </Text>
    <PunchButton
      small
      style={styles.button}
      isRangeValid={judgement.isValidRange}
      attendanceType={judgement.importSign}
      status={judgement.isAbnormal}
      onPress={onPunch}
    />
  </View>
);

/** Nothing until the service has judged the place. */
function rangeOf({ isInRange, isValidRange }: PunchCondition) {
  // isInRange is asked first, so 1 reads as inside whatever isValidRange says. With isInRange 0
  // and isValidRange 0 it reads as outside, and an empty judgement adds no words.
  if (isInRange === 1) return '(在考勤区域内)';
  return isValidRange == null ? '' : '(不在考勤区域内)';
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 108,
    padding: 16,
    gap: 6,
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
  title: { fontSize: fontSizes.body, fontWeight: 'bold' },
  address: { width: 200, fontSize: fontSizes.note },
  link: { color: primaryColor },
  button: { position: 'absolute', top: 10, right: 17 },
});
