import { useState } from 'react';
import { View } from 'react-native';
import { DateWheel } from '../pickers/DateWheel';
import { RangeTile, tileRow } from './RangeTile';

type DateRange = readonly (string | undefined)[];

interface DateRangeEditorProps {
  /** Start and end, as 2024-05-10 or 2024-05; either may be missing. */
  value?: DateRange;
  onChange?: (range: DateRange) => void;
  type?: 'day' | 'month';
  placeholders?: readonly string[];
  /** On iOS an empty end takes the present as soon as its wheel shows. */
  hasDefault?: boolean;
  /** False for a single date. */
  isShowDeadlines?: boolean;
}

/** A start and an end date on one wheel, or a single date. */
export function DateRangeEditor({
  value = [],
  onChange,
  type = 'day',
  placeholders = ['开始时间', '截止时间'],
  hasDefault,
  isShowDeadlines = true,
}: DateRangeEditorProps) {
  const [active, setActive] = useState(0);
  const change = (date: string) => {
    const range = [...value];
    range[active] = date;
    onChange?.(range);
  };
  return (
    <View>
      {isShowDeadlines && (
        <View style={tileRow}>
          {[0, 1].map((index) => (
            <RangeTile
              key={index}
              title={placeholders[index]}
              isActive={index === active}
              onPress={() => setActive(index)}
            >
              {value[index] || '请选择'}
            </RangeTile>
          ))}
        </View>
      )}
      <DateWheel key={active} type={type} value={value[active]} onChange={change} hasDefault={hasDefault} />
    </View>
  );
}
