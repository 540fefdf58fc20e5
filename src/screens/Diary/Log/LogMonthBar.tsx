/*
 * Shows a month between two buttons that step back or forward, with a picker behind the name. It
 * keeps no month of its own: every choice goes out through onChange as YYYY-MM, and the bar
 * changes when the parent passes the new month back.
 */
import dayjs from 'dayjs';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useRunning } from '~/components/hooks/useRunning';
import { Row } from '~/components/layout/Row';
import { pickerMonth } from '~/components/pickers/picker';
import { Text } from '~/components/text/Text';
import { primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

interface LogMonthBarProps {
  /** 2026-12 */
  month: string;
  /** How the month is written. */
  pattern?: string;
  /**
   * Receives the same form as month, so the value can be passed straight back in.
   */
  onChange: (month: string) => void;
}

/**
 * Ignores the day and pads the month, so March 2027 gives 2027-03.
 */
const monthOf = (day: dayjs.Dayjs) => day.format('YYYY-MM');

/** The month shown, between the ways to its neighbours; a tap on it offers all others. */
export function LogMonthBar({ month, pattern = 'YYYY年MM月', onChange }: LogMonthBarProps) {
  // Starting from the first day keeps month steps exact, as every month has one. From 2026-12, a
  // step of 1 gives 2027-01 and a step of -1 gives 2026-11.
  const first = dayjs(`${month}-01`);
  const [, run] = useRunning();
  // onChange runs only after the picker resolves, so a rejected pick leaves the month as it was.
  // The current year is read at each tap and is the latest one offered.
  const pick = () => run(async () => onChange(await pickerMonth({ selectedValue: month, maxYear: dayjs().year() })));
  const beside = (text: string, step: number) => (
    <TouchableOpacity
      style={styles.side}
      onPress={() => onChange(monthOf(first.add(step, 'month')))}
      accessibilityRole="button"
    >
      <Text style={styles.white}>{text}</Text>
    </TouchableOpacity>
  );
  return (
    <Row style={styles.bar}>
      {beside('上个月', -1)}
      <TouchableOpacity style={styles.touch} onPress={pick} accessibilityRole="button">
        <Row style={styles.month}>
          <Text style={styles.name}>{first.format(pattern)}</Text>
          <ChevronDown size={16} color={primaryColor} />
        </Row>
      </TouchableOpacity>
      {beside('下个月', 1)}
    </Row>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', justifyContent: 'space-between', backgroundColor: primaryColor },
  side: { minHeight: touchSize, paddingHorizontal: spaces.m, justifyContent: 'center' },
  white: { color: whiteColor },
  touch: { minHeight: touchSize, justifyContent: 'center' },
  month: {
    alignItems: 'center',
    gap: spaces.xs,
    paddingVertical: 6,
    paddingHorizontal: spaces.edge,
    borderRadius: 16,
    backgroundColor: whiteColor,
  },
  name: { fontSize: fontSizes.body, fontWeight: '500', color: primaryColor },
});
