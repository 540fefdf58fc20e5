import dayjs from 'dayjs';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { normalColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { addMonth } from '~/utils/calendar';

interface MonthBarProps {
  title: string;
  /** 2026-01 */
  month: string;
  onChange: (month: string) => void;
}

export const thisMonth = () => dayjs().format('YYYY-MM');

export const monthBeside = (month: string, step: 1 | -1) => dayjs(`${month}-01`).add(step, 'month').format('YYYY-MM');

/** A large title beside the month shown, with arrows to the ones before and after. */
export function MonthBar({ title, month, onChange }: MonthBarProps) {
  const arrow = (label: string, step: 1 | -1, icon: ReactNode) => (
    <TouchableOpacity
      style={styles.arrow}
      onPress={() => onChange(monthBeside(month, step))}
      accessibilityRole="button"
      accessibilityLabel={label}
    >
      {icon}
    </TouchableOpacity>
  );
  return (
    <Row style={styles.bar}>
      <Text style={styles.title} numberOfLines={1}>
        {title}
      </Text>
      {arrow('上个月', -1, <ChevronLeft size={20} color={normalColor} />)}
      <CalendarDays size={16} color={normalColor} />
      <Text style={styles.month}>{addMonth(`${month}-01`, 0)}</Text>
      {arrow('下个月', 1, <ChevronRight size={20} color={normalColor} />)}
    </Row>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', paddingLeft: spaces.m, paddingRight: spaces.xs },
  title: { flex: 1, fontSize: 24, fontWeight: 'bold' },
  arrow: { width: touchSize - 4, height: touchSize, alignItems: 'center', justifyContent: 'center' },
  month: { marginLeft: spaces.xs, fontSize: fontSizes.body },
});
