import { navigate } from '../../../navigation/navigate';
import { FieldRow } from '../../FieldRow';
import type { FieldComponentProps } from '../types';

interface ProjectValue {
  projectName?: string;
  projectId?: string;
  id?: string;
  /** Of saved records. */
  name?: string;
}

export interface ProjectSelectFieldProps extends FieldComponentProps<ProjectValue | string | null> {
  placeholder?: string;
}

/** One of the company's projects. */
export default function ProjectSelectField({
  value,
  onChange,
  label,
  required,
  placeholder,
  errors,
}: ProjectSelectFieldProps) {
  const name = typeof value === 'string' ? value : value?.name || value?.projectName;
  const choose = () =>
    navigate('SelectProject', {
      onChange: ({ title, id }) => onChange?.({ projectName: title, projectId: id, id }),
    });

  return (
    <FieldRow
      label={label}
      required={required}
      placeholder={placeholder}
      errors={errors}
      hasArrow
      value={name || undefined}
      info="如需选择项目审批人必须先选择对应项目"
      onPress={choose}
    />
  );
}
