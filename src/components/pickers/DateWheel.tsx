import { useRef } from 'react';
import { hasHostView } from '~/native/host';
import { isAndroid } from '~/native/platform';
import { DateColumns, type DateWheelProps, wheelText } from './DateColumns';
import { NativeDateWheel } from './NativeDateWheel';

export type { DateWheelProps };

/** One date, month or time of day on turning wheels: the kit's columns on iOS, the host's own view on Android, if it has one. */
export const DateWheel = (props: DateWheelProps) =>
  isAndroid() && hasHostView('NativeDateWheel') ? <HostWheel {...props} /> : <DateColumns {...props} />;

const unitTypes: { [type in NonNullable<DateWheelProps['type']>]?: number } = { halfDay: 1, year: 3, month: 3, day: 4 };

function HostWheel({ type = 'day', unitType, value, defaultValue, onChange, height = 180 }: DateWheelProps) {
  const textOf = (date: DateWheelProps['value']) => wheelText(type === 'year' ? 'month' : type, date || defaultValue);
  const text = textOf(value);
  // The host's wheel is moved by hand alone: when it is to stand elsewhere, a new one opens there.
  const wheel = useRef({ key: 0, opensAt: text, standsAt: text }).current;
  if (text !== wheel.standsAt) Object.assign(wheel, { key: wheel.key + 1, opensAt: text, standsAt: text });

  return (
    <NativeDateWheel
      key={wheel.key}
      typeInfo={{ unitType: unitTypes[type] ?? unitType, show: true }}
      defaultValue={wheel.opensAt}
      defaultSelect={type === 'halfDay' ? wheel.opensAt : undefined}
      getData={1}
      style={{ width: '100%', height }}
      onSelectValue={({ nativeEvent }) => {
        const picked = nativeEvent.time ?? '';
        wheel.standsAt = textOf(picked);
        onChange?.(picked);
      }}
    />
  );
}
