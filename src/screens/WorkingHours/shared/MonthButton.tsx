/*
 * Shows a month as text and lets a tap replace it by one from the wheel. The parent owns the
 * month: the choice only goes out through `onChange`.
 */
import dayjs from 'dayjs';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useRunning } from '~/components/hooks/useRunning';
import { pickerMonth } from '~/components/pickers/picker';
import { Text } from '~/components/text/Text';
import { primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

interface MonthButtonProps {
  /** 2024-05 */
  month: string;
  onChange: (month: string) => void;
  /** Asked before the wheel opens; a refusal keeps it closed. */
  ask?: () => unknown;
}

/** The month shown; a tap opens the wheel with the years since 2008. */
export function MonthButton({ month, onChange, ask }: MonthButtonProps) {
  const [, run] = useRunning();
  // Only a rejection of `ask` or of the wheel stops this before `onChange`. What `ask` resolves to
  // is ignored, so a plain false still opens the wheel.
  const choose = async () => {
    await ask?.();
    // The last year is stretched to the shown month's: with 2031-02 shown in 2030 the wheel ends
    // at 2031 and so still contains its selected value.
    onChange(
      await pickerMonth({
        pickerTitleText: '选择日期',
        minYear: 2008,
        maxYear: Math.max(dayjs().year(), Number(month.slice(0, 4))),
        selectedValue: month,
      }),
    );
  };
  return (
    <TouchableOpacity style={styles.button} onPress={() => void run(choose)} accessibilityRole="button">
      <Text style={styles.text}>{dayjs(`${month}-01`).format('YYYY年M月')}</Text>
      <CalendarDays size={18} color={primaryColor} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: spaces.s, minHeight: touchSize },
  text: { fontSize: fontSizes.title, fontWeight: 'bold' },
});
