import { FieldRow, type FieldRowProps } from '~/components/form/FieldRow';
import type { FieldComponentProps } from '~/components/form/types';
import { navigate } from '~/navigation/navigate';
import type { PurchaseDocument } from '~/services/Expense/reimbursement';
import { formatSum } from './reimbursements';

interface PiecemealSelectFieldProps
  extends FieldComponentProps<readonly PurchaseDocument[] | null>,
    Omit<FieldRowProps, 'value' | 'label' | 'errors' | 'children' | 'onPress'> {
  projectId?: string;
}

/** The small purchases that a reimbursement writes off, shown by what they come to. */
export default function PiecemealSelectField({ value, onChange, projectId, ...row }: PiecemealSelectFieldProps) {
  const choose = () =>
    navigate('SelectPiecemeal', {
      callBack: (documents) => onChange?.([...documents]),
      initValue: value,
      projectId,
    });
  return <FieldRow {...row} hasArrow value={formatSum(value, 'purchaseAmount')} onPress={choose} />;
}
