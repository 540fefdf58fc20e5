import { FormRow, type FormRowProps } from '~/components/form/FormRow';
import type { FieldComponentProps } from '~/components/form/types';
import { push } from '~/navigation/navigate';
import type { PayChoice } from '~/services/Payment/payRequest';

export interface RowGuards {
  /** Whether the row may open. */
  beforeOnPress?: () => boolean | Promise<boolean>;
  /** Whether another value may be taken. */
  beforeOnChange?: () => boolean | Promise<boolean>;
}

export const allows = async (guard: RowGuards['beforeOnPress']) => !guard || guard();

interface PayEntryProps
  extends FieldComponentProps<PayChoice | null>,
    RowGuards,
    Omit<FormRowProps, 'value' | 'label' | 'errors'> {
  projectId?: string;
}

function PayEntry({
  picker,
  value,
  onChange,
  projectId,
  beforeOnPress,
  beforeOnChange,
  ...row
}: PayEntryProps & { picker: 'TeamPaySelect' | 'SubpackagePaySelect' }) {
  const take = async (choice: PayChoice) => {
    if (choice.id !== value?.id && (await allows(beforeOnChange))) onChange?.(choice);
  };
  const choose = async () => {
    if (await allows(beforeOnPress)) push(picker, { initData: value, projectId, callBack: take });
  };
  return <FormRow {...row} isLabelCenter hasArrow value={value?.name} onPress={choose} />;
}

export const TeamPayEntry = (props: PayEntryProps) => <PayEntry {...props} picker="TeamPaySelect" />;
export const SubpackagePayEntry = (props: PayEntryProps) => <PayEntry {...props} picker="SubpackagePaySelect" />;
