import { navigate } from '~/navigation/navigate';
import { FieldRow, type FieldRowProps } from '../FieldRow';
import type { FieldComponentProps } from '../types';

interface ProjectValue {
  projectName?: string;
  projectId?: string;
  id?: string;
  /** Of saved records. */
  name?: string;
}

interface ProjectSelectFieldProps
  extends FieldComponentProps<ProjectValue | string | null>,
    Pick<FieldRowProps, 'placeholder' | 'noBorder' | 'isSpace'> {}

/** One of the company's projects. */
export default function ProjectSelectField({
  value,
  onChange,
  label,
  required,
  placeholder,
  noBorder,
  isSpace,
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
      noBorder={noBorder}
      isSpace={isSpace}
      errors={errors}
      hasArrow
      value={name || undefined}
      info="如需选择项目审批人必须先选择对应项目"
      onPress={choose}
    />
  );
}
