import { FormRow, type FormRowProps } from '~/components/form/FormRow';
import type { FieldComponentProps } from '~/components/form/types';
import { push } from '~/navigation/navigate';
import type { PayScope } from '~/services/Payment/payRequest';
import { calcListTotal } from '~/utils/amounts';
import { allows, type RowGuards } from './payEntries';

interface LinkFieldProps
  extends FieldComponentProps<readonly { id: string }[] | null | undefined>,
    Pick<RowGuards, 'beforeOnPress'>,
    Omit<FormRowProps, 'value' | 'label' | 'errors'> {
  /** Whose documents are offered. */
  scope?: PayScope;
  editable?: boolean;
}

const kinds = {
  settlement: { picker: 'StatementPaySelect', total: '可申请金额合计', amountKey: 'applicableAmount' },
  invoice: { picker: 'InvoicePaySelect', total: '税额合计', amountKey: 'taxAmount' },
  purchase: { picker: 'ProcPaySelect', total: '合计', amountKey: 'totalPrice' },
} as const;

/** The documents of one kind that justify a request, by their total. */
function LinkField({
  kind,
  value,
  onChange,
  scope,
  editable = true,
  beforeOnPress,
  ...row
}: LinkFieldProps & { kind: keyof typeof kinds }) {
  const { picker, total, amountKey } = kinds[kind];
  const isLinked = kind === 'settlement' ? value?.length : value;
  const open = async () => {
    if (!(await allows(beforeOnPress))) return;
    if (editable) push(picker, { ...scope, initData: value, editable, callBack: onChange });
    else push(`${picker}Detail`, { initData: value });
  };
  const summary = isLinked ? `${total}${calcListTotal(value, [amountKey]) ?? '-'}元` : undefined;
  return <FormRow {...row} isLabelCenter hasArrow value={summary} onPress={open} />;
}

export const SettlementLinkField = (props: LinkFieldProps) => <LinkField {...props} kind="settlement" />;
export const InvoiceLinkField = (props: LinkFieldProps) => <LinkField {...props} kind="invoice" />;
export const PurchaseLinkField = (props: LinkFieldProps) => <LinkField {...props} kind="purchase" />;
