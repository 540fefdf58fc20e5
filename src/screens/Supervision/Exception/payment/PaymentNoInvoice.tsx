import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { UrgeTable } from '../ExceptionTable';
import { paymentNoInvoice } from '../urgeKinds';
import { amountColumn, orderColumn, type PaymentColumns } from './paymentColumns';

export default function PaymentNoInvoice({ route: { params } }: ScreenProps<'PaymentNoInvoice'>) {
  const { exceptionStore } = useStores();
  const { projectId } = params;
  return (
    <UrgeTable
      kind={paymentNoInvoice}
      screen={params}
      topText="在未收到发票的情况下先行付款"
      load={() => exceptionStore.fetchPaymentNoInvoice({ projectId })}
      columns={columns}
      actionWidth={70}
    />
  );
}

const columns: PaymentColumns = (context) => [
  orderColumn(context, {
    isShort: true,
    open: ({ id, applyOrderNo, source }) => ({ id: Number(source) === 1 ? id : applyOrderNo, source }),
  }),
  amountColumn,
];
