import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateColumns, type DateWheelProps } from '~/components/pickers/DateColumns';
import type { NativeDateWheelProps } from '~/components/pickers/NativeDateWheel';

const types: { [unitType: number]: DateWheelProps['type'] } = { 1: 'halfDay', 3: 'month', 4: 'day' };

/** The host's date wheel: it opens somewhere, and from then on only tells where it was turned to. */
export function NativeDateWheel({
  typeInfo,
  defaultValue,
  defaultSelect,
  onSelectValue,
  style,
  ...rest
}: NativeDateWheelProps) {
  const [time, setTime] = useState(defaultSelect ?? defaultValue);
  return (
    <View style={style} {...rest}>
      <DateColumns
        type={types[typeInfo.unitType ?? 0] ?? 'time'}
        value={time}
        minYear={1970}
        maxYear={2060}
        height={Number(StyleSheet.flatten(style)?.height)}
        onChange={(turned) => {
          setTime(turned);
          onSelectValue?.({ nativeEvent: { time: turned } } as Parameters<typeof onSelectValue>[0]);
        }}
      />
    </View>
  );
}
