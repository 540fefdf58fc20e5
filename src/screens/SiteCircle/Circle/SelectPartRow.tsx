import { FieldRow, type FieldRowProps } from '~/components/form/FieldRow';
import type { FieldComponentProps } from '~/components/form/types';
import { push } from '~/navigation/navigate';

interface SelectPartRowProps
  extends FieldComponentProps<string | null>,
    Omit<FieldRowProps, 'value' | 'label' | 'errors' | 'children' | 'onPress'> {
  /** Whose parts are offered. */
  projectId?: string;
}

/** The part of the building, of a project that has been chosen. */
export function SelectPartRow({ value, onChange, projectId, ...row }: SelectPartRowProps) {
  const choose = () => push('SelectPart', { projectId, callBack: (part) => onChange?.(part ?? null) });
  return <FieldRow {...row} value={value || undefined} hasArrow onPress={choose} />;
}
