import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { mayAskFor } from '~/components/filter/dayRange';
import type { EditorProps } from '~/components/filter/fields';
import { Chip } from '~/components/filter/OptionTags';
import { ResetConfirmFooter } from '~/components/filter/ResetConfirmFooter';
import { DateRangeField, type DateRangeFieldRef } from '~/components/pickers/DateRangeField';
import { spaces } from '~/theme/sizes';

const DAY = 'YYYY-MM-DD';

/** Where each begins; all end today. */
const presets = {
  今天: () => dayjs(),
  近7天: () => dayjs().subtract(7, 'day'),
  近14天: () => dayjs().subtract(14, 'day'),
  本月: () => dayjs().startOf('month'),
};

/** A span of days: one of the usual ones at a tap, or any on the wheel. */
export function MachineDateFilter({ value, onChange }: EditorProps) {
  const today = dayjs().format(DAY);
  const field = useRef<DateRangeFieldRef>(null);
  const [hint, setHint] = useState(false);
  const apply = () => {
    const span = [field.current?.getStartDate(), field.current?.getEndDate()];
    if (!span.every(Boolean)) setHint(true);
    else if (mayAskFor(span[0], span[1])) onChange(span);
  };
  return (
    <View>
      <View style={styles.presets}>
        {Object.entries(presets).map(([title, start]) => (
          <Chip
            key={title}
            title={title}
            style={styles.preset}
            isChosen={value?.[0] === start().format(DAY) && value[1] === today}
            onPress={() => onChange([start().format(DAY), today])}
          />
        ))}
      </View>
      <DateRangeField
        ref={field}
        type="day"
        hint={hint}
        startDate={value?.[0] ?? today}
        endDate={value?.[1] ?? today}
      />
      <ResetConfirmFooter onReset={() => field.current?.clearDate()} onConfirm={apply} />
    </View>
  );
}

const styles = StyleSheet.create({
  presets: { flexDirection: 'row', gap: spaces.s, padding: spaces.edge, paddingBottom: 0 },
  preset: { flex: 1 },
});
