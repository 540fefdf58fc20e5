import { Keyboard, StyleSheet } from 'react-native';
import { FieldRow, type FieldRowProps } from '~/components/form/FieldRow';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { PersonPickerParams, PickedPerson } from '~/screens/Organization/PersonPicker/routes';
import { placeholderTextColor } from '~/theme/colors';

interface JobUserRowProps
  extends Omit<FieldRowProps, 'children' | 'onPress'>,
    Pick<PersonPickerParams, 'projectId' | 'multi' | 'canNull' | 'hideNoSelect' | 'listHeader'> {
  userList: readonly { userId: string; userName?: string | null }[];
  onChange: (people: readonly PickedPerson[]) => void;
}

/** The people of a post; a press lets them be chosen. */
export function JobUserRow({
  userList,
  onChange,
  placeholder,
  projectId,
  multi,
  canNull,
  hideNoSelect,
  listHeader,
  ...row
}: JobUserRowProps) {
  const choose = () => {
    Keyboard.dismiss();
    navigate('Organization', {
      confirm: (people = []) => {
        onChange(people);
      },
      projectId,
      multi,
      canNull,
      hideNoSelect,
      checkedList: userList,
      listHeader,
    });
  };
  return (
    <FieldRow {...row} hasArrow onPress={choose}>
      <Text numberOfLines={1} style={[styles.names, !userList.length && styles.placeholder]}>
        {userList.length ? userList.map(({ userName }) => userName).join('、') : placeholder}
      </Text>
    </FieldRow>
  );
}

const styles = StyleSheet.create({
  names: { flex: 1, fontSize: 16, textAlign: 'right' },
  placeholder: { color: placeholderTextColor },
});
