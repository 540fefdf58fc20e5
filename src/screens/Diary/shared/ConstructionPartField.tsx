import { FieldRow, type FieldRowProps } from '~/components/form/FieldRow';
import type { FieldComponentProps } from '~/components/form/types';
import { navigate } from '~/navigation/navigate';

interface ConstructionPartFieldProps
  extends FieldComponentProps<string | null | undefined>,
    Omit<FieldRowProps, 'value' | 'label' | 'errors' | 'children'> {
  projectId?: string;
  /** See the route `SelectPart`. */
  type?: string;
}

/** The part of the site that something is about. */
export default function ConstructionPartField({ onChange, projectId, type, ...row }: ConstructionPartFieldProps) {
  return (
    <FieldRow
      {...row}
      hasArrow
      onPress={() => navigate('SelectPart', { type, projectId, callBack: (part) => onChange?.(part) })}
    />
  );
}
