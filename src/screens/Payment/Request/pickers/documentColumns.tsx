import type { TableColumn } from '~/components/table/tableProps';
import { push } from '~/navigation/navigate';
import { LinkText } from '~/screens/Payment/Settlement/shared/LinkText';
import { settlementNameColumn } from '~/screens/Payment/Settlement/shared/settlementNameColumn';
import type { LinkedInvoice, LinkedPurchase, LinkedSettlement } from '~/services/Payment/payRequest';
import { formatDate } from '~/utils/date';

const narrow = <Row,>(title: string, dataIndex: string, render?: TableColumn<Row>['render']): TableColumn<Row> => ({
  title,
  dataIndex,
  // On a narrow phone that leaves the name room for more than three characters a line.
  width: 84,
  align: 'center',
  ellipsis: true,
  render,
});

export const settlementColumns: TableColumn<LinkedSettlement>[] = [
  settlementNameColumn,
  narrow('结算金额(元)', 'settlementAmount'),
  narrow('可申请(元)', 'applicableAmount'),
];

// The details are pushed: one of them may lie below the form, which going back to it would close.

const invoiceStart: TableColumn<LinkedInvoice>[] = [
  { title: '开票公司', dataIndex: 'counterPartyName', align: 'center', ellipsis: 4 },
  narrow<LinkedInvoice>('发票金额(元)', 'billingAmountTax', (amount, { id }) => (
    <LinkText content={String(amount ?? '-')} onPress={() => push('InvoiceDetail', { id })} />
  )),
];

export const invoiceColumns = [...invoiceStart, narrow<LinkedInvoice>('税额(元)', 'taxAmount')];

export const linkedInvoiceColumns = [
  ...invoiceStart,
  // The slashes make it too wide for one line there.
  {
    ...narrow<LinkedInvoice>('开票日期', 'invoiceDate', (date) => formatDate(date, 'YYYY/MM/DD') as string),
    width: 100,
  },
];

export const purchaseColumns: TableColumn<LinkedPurchase>[] = [
  {
    title: '采购单名称',
    dataIndex: 'name',
    align: 'center',
    render: (name, { id }) => (
      <LinkText content={`${name ?? ''}采购单`} onPress={() => push('ProcDetail', { orderId: id })} />
    ),
  },
  narrow('金额(元)', 'totalPrice'),
  narrow('创建日期', 'gmtCreate', (date) => formatDate(date) as string),
];
