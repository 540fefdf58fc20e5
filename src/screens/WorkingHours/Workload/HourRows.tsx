import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useRunning } from '~/components/hooks/useRunning';
import { Chevron } from '~/components/layout/Chevron';
import { picker } from '~/components/pickers/picker';
import { Text } from '~/components/text/Text';
import type { WorkloadDay } from '~/services/WorkingHours/workload';
import { dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { getWorkData, getWorkHourData, type PickerOption } from '~/utils/calendar';
import { formatNumber } from '~/utils/number';
import type { HourKind } from './changes';

interface HourRowsProps {
  /** The hours of the selected day. Without them it is unchanged, until a choice is made. */
  hours?: Pick<WorkloadDay, HourKind>;
  unit: string;
  canChange: boolean;
  onChange: (kind: HourKind, value: number) => void;
}

const UNCHANGED = '未修改';

const rows: [HourKind, label: string][] = [
  ['normalWorkload', '上班工时'],
  ['overtimeWorkload', '加班工时'],
];

/** What the wheel opens on can lie between its steps, or before them: who confirms it as it opened keeps that. */
function withPresent(steps: PickerOption[], present: string) {
  if (steps.some(({ value }) => value === present)) return steps;
  const isLess = ({ value }: PickerOption) => Number.parseFloat(value) < Number.parseFloat(present);
  const between = { label: present, value: present };
  return [...steps.filter(isLess), between, ...steps.filter((step) => !isLess(step))];
}

/** The two kinds of a day's hours, each changed on a wheel. */
export function HourRows({ hours, unit, canChange, onChange }: HourRowsProps) {
  const [, run] = useRunning();
  const choose = async (kind: HourKind, label: string, value: number) => {
    const steps = unit === '工' ? getWorkData(0, 3) : getWorkHourData(0, 24, 1);
    const present = hours ? `${value}${unit || '小时'}` : UNCHANGED;
    const [picked] = await picker({
      pickerTitleText: label,
      pickerData: withPresent(steps, present),
      selectedValue: [present],
    });
    if (picked !== UNCHANGED) onChange(kind, Number.parseFloat(picked));
  };
  return (
    <View style={styles.rows}>
      {rows.map(([kind, label]) => {
        const value = Number(hours?.[kind] ?? 0);
        return (
          <TouchableOpacity
            key={kind}
            style={styles.row}
            disabled={!canChange}
            onPress={() => void run(() => choose(kind, label, value))}
            accessibilityRole="button"
            accessibilityLabel={label}
          >
            <Text style={styles.label}>{label}</Text>
            <Text style={styles.tip}>{canChange ? '点击可进行修改' : ''}</Text>
            <Text style={styles.value}>{hours ? `${formatNumber(value, '0.0[0]')}${unit}` : UNCHANGED}</Text>
            {canChange && <Chevron />}
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { marginTop: spaces.edge, backgroundColor: whiteColor },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    marginLeft: spaces.m,
    paddingRight: spaces.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  label: { fontSize: 16 },
  tip: { flex: 1, marginLeft: spaces.s, fontSize: fontSizes.small, color: grayTextColor },
  value: { fontSize: 16 },
});
