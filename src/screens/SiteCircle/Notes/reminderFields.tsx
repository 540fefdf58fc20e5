import { SwitchToggle } from '~/components/controls/SwitchToggle';
import { FieldRow } from '~/components/form/FieldRow';
import DateSelectField from '~/components/form/fields/DateSelectField';
import SelectField, { type SelectFieldProps } from '~/components/form/fields/SelectField';
import type { FieldComponentProps, FormFieldSchema } from '~/components/form/types';
import { pickerTime } from '~/components/pickers/picker';
import { getToday } from '~/utils/date';
import { cycleOptions, dayOptions, ReminderCycleEnum } from './reminders';

function ReminderSwitch({ value, onChange, label }: FieldComponentProps<number | null>) {
  return (
    <FieldRow label={label} required>
      <SwitchToggle
        value={Boolean(value)}
        onValueChange={(isOn) => onChange?.(isOn ? 1 : 0)}
        accessibilityLabel={label}
      />
    </FieldRow>
  );
}

/** With another kind of reminder the day is another one, too. */
function CycleField({ onChange, form, ...field }: SelectFieldProps) {
  const change = (cycle: number) => {
    onChange?.(cycle);
    form?.setFieldsValue({ cycleValue: cycle === ReminderCycleEnum.daily ? 1 : undefined });
  };
  return <SelectField {...field} options={cycleOptions} onChange={change} />;
}

const DayField = ({ cycle, ...field }: SelectFieldProps & { cycle?: unknown }) => (
  <SelectField {...field} options={dayOptions(cycle)} />
);

function ReminderTimeRow({
  value,
  onChange,
  placeholder = '请选择时间',
  ...row
}: FieldComponentProps<string | null> & { placeholder?: string }) {
  const choose = async () => {
    const time = await pickerTime({ pickerTitleText: '选择时间', selectedValue: value ?? undefined }).catch(
      () => undefined,
    );
    if (time) onChange?.(time);
  };
  return <FieldRow {...row} placeholder={placeholder} hasArrow value={value || undefined} onPress={choose} />;
}

const field = (dataKey: string, label: string, more: Partial<FormFieldSchema>): FormFieldSchema => ({
  id: dataKey,
  dataKey,
  label,
  required: true,
  ...more,
  comConfig: { placeholder: '请选择', ...more.comConfig },
});

/** When a note reminds of itself. What is hidden is sent, but not asked for. */
export const reminderFields = (): FormFieldSchema[] => [
  field('remindStatus', '提醒设置', {
    group: true,
    required: false,
    component: ReminderSwitch,
    association: { 1: ['cycle', 'remindDate', 'cycleValue', 'remindTime'] },
  }),
  field('cycle', '提醒类型', {
    component: CycleField,
    association: {
      [ReminderCycleEnum.once]: ['remindDate'],
      [ReminderCycleEnum.weekly]: ['cycleValue'],
      [ReminderCycleEnum.monthly]: ['cycleValue'],
    },
  }),
  field('remindDate', '提醒日期', {
    component: DateSelectField,
    comConfig: { minDate: getToday() },
  }),
  field('cycleValue', '提醒日期', {
    component: DayField,
    relations: ['cycle'],
    relationConfig: { cycle: { props: { cycle: true } } },
  }),
  field('remindTime', '提醒时间', { component: ReminderTimeRow, config: { initialValue: '08:00' } }),
];
