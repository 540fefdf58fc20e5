import { StyleSheet } from 'react-native';
import { Text } from '~/components/text/Text';
import { formatDate } from '~/utils/date';

interface InspectionDayHeaderProps {
  /** 2024-05-10 */
  time: string;
  contentManageTop?: number;
}

const DAY = 86_400_000;

export function dayTitle(time: string) {
  if (time === formatDate(Date.now())) return '今天';
  if (time === formatDate(Date.now() - DAY)) return '昨天';
  const [, month, day] = time.split('-');
  return `${month}月${day}日`;
}

export const InspectionDayHeader = ({ time, contentManageTop = 0 }: InspectionDayHeaderProps) => (
  <Text accessibilityRole="header" style={[styles.day, { paddingTop: 20 + contentManageTop }]}>
    {dayTitle(time)}
  </Text>
);

const styles = StyleSheet.create({ day: { paddingBottom: 10, fontSize: 20, fontWeight: 'bold' } });
