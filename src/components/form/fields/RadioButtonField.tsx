import { FormRow, type FormRowProps } from '../FormRow';
import type { FieldComponentProps } from '../types';
import { IconChoices } from './IconChoices';
import { type FieldOption, maySwitch, type SwitchQuestion } from './options';

export interface RadioButtonFieldProps
  extends FieldComponentProps,
    SwitchQuestion,
    Omit<FormRowProps, 'value' | 'label' | 'errors' | 'children'> {
  options?: readonly FieldOption[] | null;
  newIcon?: boolean;
}

/** One of a few options, all in sight with a box to tick. */
export default function RadioButtonField({
  value,
  onChange,
  options,
  newIcon,
  isRule,
  ruleText,
  ...row
}: RadioButtonFieldProps) {
  const pick = async (picked: unknown) => {
    if (await maySwitch({ isRule, ruleText })) onChange?.(picked);
  };
  return (
    <FormRow isLabelCenter {...row}>
      <IconChoices options={options} value={value} onPick={pick} newIcon={newIcon} />
    </FormRow>
  );
}
