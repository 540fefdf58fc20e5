import { navigate } from '~/navigation/navigate';
import type { PersonPickerParams, PickedPerson } from '~/screens/Organization/PersonPicker/routes';
import { FieldRow, type FieldRowProps } from '../FieldRow';
import type { FieldComponentProps } from '../types';

interface FormPersonFieldProps
  extends FieldComponentProps<Partial<PickedPerson> | null>,
    Pick<PersonPickerParams, 'projectId' | 'type'>,
    Omit<FieldRowProps, 'value' | 'label' | 'errors' | 'children' | 'onPress'> {
  /** Opens the picker in place of the current screen's. */
  navigation?: { navigate: (name: string, params: object) => void };
}

/** One person, such as the one who has to put something right. */
export default function FormPersonField({
  value,
  onChange,
  navigation,
  projectId,
  type,
  placeholder = '',
  ...row
}: FormPersonFieldProps) {
  const ticked = value?.userId ? [{ userId: value.userId, userName: value.userName }] : [];
  const choose = () => {
    const picker: PersonPickerParams = {
      projectId,
      type,
      checkedList: ticked,
      confirm: ([person]) => {
        onChange?.(person);
      },
    };
    if (navigation) navigation.navigate('Organization', picker);
    else navigate('Organization', picker);
  };

  return <FieldRow {...row} hasArrow value={value?.userName || undefined} placeholder={placeholder} onPress={choose} />;
}
