import { CheckBox } from '~/components/controls/CheckBox';
import { FieldRow } from '~/components/form/FieldRow';
import type { FieldComponentProps } from '~/components/form/types';
import { Toast } from '~/utils/feedback';

interface SingleCheckBoxFieldProps extends FieldComponentProps<boolean> {
  /** Whether a tap changes the value; otherwise `checkHint` is said. */
  isCheck?: boolean;
  checkHint?: string;
  indeterminate?: boolean;
}

export const SingleCheckBoxField = ({
  value,
  onChange,
  isCheck,
  checkHint = '',
  indeterminate,
  ...row
}: SingleCheckBoxFieldProps) => (
  <FieldRow {...row} onPress={() => (isCheck ? onChange?.(!value) : Toast.show(checkHint))}>
    <CheckBox checked={Boolean(value)} indeterminate={indeterminate} />
  </FieldRow>
);
