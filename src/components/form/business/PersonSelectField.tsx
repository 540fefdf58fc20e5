import { push } from '~/navigation/navigate';
import type { PersonPickerParams, PickedPerson } from '~/screens/Organization/PersonPicker/routes';
import { FormRow, type FormRowProps } from '../FormRow';
import type { FieldComponentProps } from '../types';

interface PersonSelectFieldProps
  extends FieldComponentProps<readonly PickedPerson[] | null>,
    Pick<PersonPickerParams, 'multi' | 'projectId' | 'type' | 'hideNoSelect'>,
    Omit<FormRowProps, 'value' | 'label' | 'errors' | 'children' | 'onPress'> {}

/** People of the company or of a project. */
export default function PersonSelectField({
  value,
  onChange,
  multi = true,
  projectId,
  type,
  hideNoSelect,
  ...row
}: PersonSelectFieldProps) {
  const names = value?.map(({ orgName, userName }) => orgName || userName).join('，');
  const choose = () =>
    push('Organization', {
      projectId,
      type,
      hideNoSelect,
      multi,
      checkedList: value,
      confirm: (people) => {
        onChange?.(people);
      },
    });

  return <FormRow isLabelCenter {...row} hasArrow value={names || undefined} onPress={choose} />;
}
