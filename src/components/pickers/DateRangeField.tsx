import dayjs from 'dayjs';
import { type Ref, useImperativeHandle } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { primaryColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';
import { Row } from '../layout/Row';
import { Text } from '../text/Text';
import { DateRangeWheel } from './DateRangeWheel';
import { type DateRangeOptions, useDateRange } from './useDateRange';

export interface DateRangeFieldRef {
  /** 2024-05-10 by days, 2024-05 by months; empty without a date. */
  getStartDate: () => string;
  getEndDate: () => string;
  clearDate: () => void;
  /** An empty text changes nothing. */
  setStartDate: (text?: string | null) => void;
  setEndDate: (text?: string | null) => void;
}

interface DateRangeFieldProps extends DateRangeOptions {
  ref?: Ref<DateRangeFieldRef>;
  /** Brings a button that clears the dates. */
  title?: string;
  titleFontWeight?: TextStyle['fontWeight'];
  style?: StyleProp<ViewStyle>;
  timeStyle?: StyleProp<TextStyle>;
  /** Marks the dates that are missing. */
  hint?: boolean;
  /** Told when a finger starts to move on one of the dates, so that what lies around can stay still. */
  onMoveShouldSetResponder?: () => void;
}

/** A start and an end date within a panel, which reads them when it is confirmed. */
export function DateRangeField({
  ref,
  title,
  titleFontWeight = 'bold',
  type = 'month',
  earliestDate,
  style,
  timeStyle,
  hint,
  onMoveShouldSetResponder,
  ...dates
}: DateRangeFieldProps) {
  const range = useDateRange({ type, ...dates });
  useImperativeHandle(ref, () => ({
    getStartDate: () => range.texts[0],
    getEndDate: () => range.texts[1],
    clearDate: range.clearAll,
    setStartDate: (text) => range.set(0, text),
    setEndDate: (text) => range.set(1, text),
  }));

  return (
    <View style={style}>
      {title ? (
        <Row style={styles.header}>
          <Text style={{ fontWeight: titleFontWeight }}>{title}</Text>
          <TouchableOpacity style={styles.clear} onPress={range.clearAll} accessibilityRole="button">
            <Text style={styles.clearText}>清空</Text>
          </TouchableOpacity>
        </Row>
      ) : null}
      <DateRangeWheel
        range={range}
        type={type}
        titles={['实际开始', '完成时间']}
        placeholders={['开始日期', '结束日期']}
        isMissing={[hint, hint]}
        dateStyle={timeStyle}
        onMoveShouldSetResponder={onMoveShouldSetResponder}
        minYear={earliestDate ? dayjs(earliestDate).year() : 1990}
        maxYear={dayjs().year()}
        height={150}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: touchSize, alignItems: 'center', paddingLeft: spaces.edge, justifyContent: 'space-between' },
  clear: { minHeight: touchSize, justifyContent: 'center', paddingHorizontal: spaces.edge },
  clearText: { color: primaryColor },
});
