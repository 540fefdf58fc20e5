import { FieldRow, type FieldRowProps } from '~/components/form/FieldRow';
import type { FieldComponentProps } from '~/components/form/types';
import { navigate } from '~/navigation/navigate';
import type { InvoiceRow } from '~/services/Expense/reimbursement';
import { formatSum } from './reimbursements';

interface InvoiceSelectFieldProps
  extends FieldComponentProps<readonly InvoiceRow[] | null>,
    Omit<FieldRowProps, 'value' | 'label' | 'errors' | 'children' | 'onPress'> {
  projectId?: string;
  /** 2 for the invoices of a project, otherwise those of the company. */
  projectOrCompany?: number;
}

/** The invoices that a reimbursement writes off, shown by what they come to. */
export default function InvoiceSelectField({
  value,
  onChange,
  projectId,
  projectOrCompany,
  ...row
}: InvoiceSelectFieldProps) {
  const choose = () =>
    navigate('SelectInvoice', {
      callBack: (invoices) => onChange?.([...invoices]),
      initValue: value,
      projectId,
      projectOrCompany,
    });
  return <FieldRow {...row} hasArrow value={formatSum(value, 'billingAmountTax')} onPress={choose} />;
}
