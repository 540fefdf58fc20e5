import { observer } from 'mobx-react-lite';
import { signedAmount } from '~/screens/Expense/Invoice/shared/invoiceItems';
import { InvoiceInputCell, type InvoiceInputCellProps, InvoiceRemarkCell } from '../cells/InvoiceInputCell';
import { InvoiceTagCell, type InvoiceTagCellProps } from '../cells/InvoiceTagCell';
import type { FormKey, InvoiceDraft } from '../InvoiceDraft';

export interface SheetProps {
  draft: InvoiceDraft;
  edit: boolean;
  projectId?: string;
}

export const tags = (...pairs: [string, number][]) => pairs.map(([title, type]) => ({ title, type }));

type Bound<Props> = SheetProps & { name: FormKey } & Omit<Props, 'value' | 'onChange'>;

export const Input = observer(({ draft, name, ...cell }: Bound<InvoiceInputCellProps>) => (
  <InvoiceInputCell
    placeholder="请输入"
    {...cell}
    value={draft.invoiceInfo[name]}
    onChange={(text) => draft.change(name, cell.isPrice ? signedAmount(text) : text)}
  />
));

export const Tags = observer(({ draft, name, ...cell }: Bound<InvoiceTagCellProps>) => (
  <InvoiceTagCell {...cell} value={draft.invoiceInfo[name]} onChange={(type) => draft.change(name, type)} />
));

export const Remark = observer(({ draft, edit }: SheetProps) => (
  <InvoiceRemarkCell
    edit={edit}
    title="备注"
    value={draft.invoiceInfo.remarks}
    onChange={(text) => draft.change('remarks', text)}
  />
));
