import { useFollowing } from '../../hooks/useFollowing';
import { FieldRow, type FieldRowProps } from '../FieldRow';
import type { FieldComponentProps } from '../types';
import { IconChoices } from './IconChoices';

type Id = string | number;

export interface CheckListRowProps
  extends FieldComponentProps<Id | null>,
    Omit<FieldRowProps, 'value' | 'label' | 'errors' | 'children'> {
  list: readonly { id: Id; title: string }[];
  newIcon?: boolean;
}

/** One of a few records, all in sight with a box to tick; the form keeps its id. */
export default function CheckListRow({ value, onChange, list, newIcon, ...row }: CheckListRowProps) {
  const [picked, setPicked] = useFollowing(value);
  const pick = (id: Id) => {
    onChange?.(id);
    setPicked(id);
  };
  return (
    <FieldRow {...row}>
      <IconChoices
        options={list.map(({ id, title }) => ({ label: title, value: id }))}
        value={value ?? picked}
        onPick={pick}
        newIcon={newIcon}
      />
    </FieldRow>
  );
}
