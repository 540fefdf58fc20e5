import CircleX from 'lucide-react-native/icons/circle-x';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View } from 'react-native';
import { dangerColor, grayColor } from '~/theme/colors';
import { RangeTile, tileRow } from '../filter/RangeTile';
import { Row } from '../layout/Row';
import { Text } from '../text/Text';
import { DateWheel } from './DateWheel';
import type { DateRange, DateRangeType } from './useDateRange';

interface DateRangeWheelProps {
  range: DateRange;
  type: DateRangeType;
  /** Of the start and the end, like the two below. */
  titles: readonly string[];
  placeholders: readonly string[];
  /** Whose placeholder is red. */
  isMissing: readonly (boolean | undefined)[];
  /** Lets each date be cleared by itself. */
  onClear?: (index: 0 | 1) => void;
  dateStyle?: StyleProp<TextStyle>;
  /** Told when a finger starts to move on the dates. */
  onMoveShouldSetResponder?: () => void;
  minYear: number;
  maxYear: number;
  height?: number;
}

/** Two dates side by side, and below them the wheel that turns the active one. */
export const DateRangeWheel = ({
  range,
  type,
  titles,
  placeholders,
  isMissing,
  onClear,
  dateStyle,
  onMoveShouldSetResponder,
  ...wheel
}: DateRangeWheelProps) => (
  <>
    <View
      style={tileRow}
      onMoveShouldSetResponder={() => {
        onMoveShouldSetResponder?.();
        return false;
      }}
    >
      {([0, 1] as const).map((index) => (
        <RangeTile
          key={index}
          title={titles[index]}
          isActive={range.active === index}
          onPress={() => range.activate(index)}
        >
          {range.texts[index] ? (
            <Row style={styles.filled}>
              <Text style={[styles.date, dateStyle]}>{range.texts[index]}</Text>
              {onClear && (
                <TouchableOpacity hitSlop={14} accessibilityLabel="清除日期" onPress={() => onClear(index)}>
                  <CircleX size={16} color={grayColor} />
                </TouchableOpacity>
              )}
            </Row>
          ) : (
            <Text style={isMissing[index] ? styles.missing : styles.placeholder}>{placeholders[index]}</Text>
          )}
        </RangeTile>
      ))}
    </View>
    <DateWheel key={range.active} type={type} value={range.standsAt} onChange={range.turn} {...wheel} />
  </>
);

const styles = StyleSheet.create({
  filled: { alignItems: 'center', justifyContent: 'space-between' },
  date: { fontWeight: 'bold' },
  placeholder: { color: grayColor },
  missing: { color: dangerColor },
});
