import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useRunning } from '~/components/hooks/useRunning';
import { pickerDate } from '~/components/pickers/picker';
import { Text } from '~/components/text/Text';
import { SheetLine } from '~/screens/Machinery/shared/SheetRows';
import { primaryColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';
import { getToday } from '~/utils/date';

interface DeclarePeriodRowProps {
  start?: string;
  end?: string;
  onChange: (fields: { periodStart?: string; periodEnd?: string }) => void;
}

/** The first and last day of a declaration. */
export const DeclarePeriodRow = ({ start, end, onChange }: DeclarePeriodRowProps) => (
  <SheetLine title="申报周期" isEdit required>
    <DayTile day={start} placeholder="起始时间" onChange={(periodStart) => onChange({ periodStart })} />
    <Text>~</Text>
    <DayTile day={end} placeholder="截止时间" onChange={(periodEnd) => onChange({ periodEnd })} />
  </SheetLine>
);

interface DayTileProps {
  day?: string;
  placeholder: string;
  onChange: (day: string) => void;
}

function DayTile({ day, placeholder, onChange }: DayTileProps) {
  const [, run] = useRunning();
  const choose = async () => onChange(await pickerDate({ pickerTitleText: '请选择年月日', selectedValue: getToday() }));
  return (
    <TouchableOpacity
      style={styles.tile}
      onPress={() => void run(choose)}
      accessibilityRole="button"
      accessibilityLabel={placeholder}
    >
      <Text style={!day && styles.empty}>{day || placeholder}</Text>
      {!day && <ChevronDown size={16} color={primaryColor} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.xs,
    minHeight: touchSize,
  },
  empty: { color: primaryColor },
});
