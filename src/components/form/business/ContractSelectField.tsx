import { push } from '~/navigation/navigate';
import { FormRow, type FormRowProps } from '../FormRow';
import type { FieldComponentProps } from '../types';

/** A row of a project's contract list; it brings the list's other fields too. */
interface PickedContract {
  id: string;
  contractName?: string;
  /** The supplier. */
  partyBUnit?: string;
}

/** Which contracts are offered. */
interface ContractQuery {
  effectiveStatus?: number;
  projectId?: string;
  isSeal?: number;
}

export interface ContractPickerParams extends ContractQuery {
  /** Marked as chosen. */
  value?: PickedContract | null;
  onConfirm?: (contract: PickedContract) => void;
}

interface ContractSelectFieldProps
  extends FieldComponentProps<PickedContract | null>,
    ContractQuery,
    Omit<FormRowProps, 'value' | 'label' | 'errors' | 'children'> {}

/** One of a project's contracts. */
export default function ContractSelectField({
  value,
  onChange,
  effectiveStatus,
  projectId,
  isSeal,
  ...row
}: ContractSelectFieldProps) {
  const choose = () =>
    push('SelectContract', {
      effectiveStatus,
      projectId,
      isSeal,
      value,
      onConfirm: (contract) => onChange?.(contract),
    });
  return (
    <FormRow
      isLabelCenter
      hasArrow
      value={value ? value.contractName || '未命名合同' : undefined}
      onPress={choose}
      {...row}
    />
  );
}
