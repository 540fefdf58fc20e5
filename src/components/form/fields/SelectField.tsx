import { Toast } from '~/utils/feedback';
import { pickerType } from '../../pickers/picker';
import { FormRow, type FormRowProps } from '../FormRow';
import type { FieldComponentProps } from '../types';
import { type FieldOption, isSame, maySwitch, type SwitchQuestion } from './options';

export interface SelectFieldProps
  extends FieldComponentProps,
    SwitchQuestion,
    Omit<FormRowProps, 'value' | 'label' | 'errors' | 'children' | 'onPress'> {
  options?: readonly FieldOption[] | null;
  /** Said when there are no options. */
  empty?: string;
  /** Why nothing can be chosen yet. */
  obstacle?: string | false;
}

/** One of several options, chosen on a wheel. */
export default function SelectField({
  value,
  onChange,
  options,
  empty,
  obstacle,
  isRule,
  ruleText,
  ...row
}: SelectFieldProps) {
  const chosen = options?.find((option) => isSame(option.value, value));
  const text = chosen ? chosen.label : typeof value === 'object' ? value?.name : value;

  const choose = async () => {
    if (obstacle || !options?.length) {
      Toast.show(obstacle || empty || '无选项');
      return;
    }
    if (!(await maySwitch({ isRule, ruleText }))) return;
    const picked = await pickerType({
      pickerTitleText: row.label ? `选择${row.label}` : '请选择',
      pickerTextEllipsisLen: 20,
      pickerData: options,
      selectedValue: text,
    }).catch(() => undefined);
    if (picked) onChange?.(picked.value);
  };

  return <FormRow {...row} hasArrow value={text === '' ? undefined : text} onPress={choose} />;
}
