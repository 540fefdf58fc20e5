import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { UrgeTable } from '../ExceptionTable';
import { paymentNoContract } from '../urgeKinds';
import { amountColumn, orderColumn, type PaymentColumns } from './paymentColumns';

export default function PaymentNoContract({ route: { params } }: ScreenProps<'PaymentNoContract'>) {
  const { exceptionStore } = useStores();
  const { projectId } = params;
  return (
    <UrgeTable
      kind={paymentNoContract}
      screen={params}
      topText="收款的供应商没有签订合同"
      load={() => exceptionStore.fetchPaymentNoContract({ projectId })}
      columns={columns}
      actionWidth={70}
    />
  );
}

const columns: PaymentColumns = (context) => [
  orderColumn(context, {
    isShort: true,
    open: ({ id, applyOrderNo, source }) => ({ id: applyOrderNo || id, source }),
  }),
  amountColumn,
];
