import { navigate } from '~/navigation/navigate';
import type { RouteParams } from '~/navigation/RouteParams';
import type { SelectedProject } from '~/screens/Organization/Project/routes';
import { FieldRow, type FieldRowProps } from '../FieldRow';
import type { FieldComponentProps } from '../types';

interface SelectProjectRowProps
  extends FieldComponentProps<SelectedProject | null>,
    Pick<RouteParams['SelectProject'], 'isUser' | 'showAll'>,
    Omit<FieldRowProps, 'value' | 'label' | 'errors' | 'children' | 'onPress'> {
  disabled?: boolean;
}

/** One of the person's own projects, or of the company's. */
export default function SelectProjectRow({
  value,
  onChange,
  disabled,
  isUser = true,
  showAll,
  ...row
}: SelectProjectRowProps) {
  const choose = () => navigate('SelectProject', { onChange, isUser, showAll });
  return (
    <FieldRow {...row} value={value?.title || undefined} hasArrow={!disabled} onPress={disabled ? undefined : choose} />
  );
}
