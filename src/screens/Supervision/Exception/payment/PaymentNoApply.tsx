import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { CallTable } from '../ExceptionTable';
import { amountColumn, operatorOf, orderColumn, type PaymentColumns } from './paymentColumns';

export default function PaymentNoApply({ route: { params } }: ScreenProps<'PaymentNoApply'>) {
  const { exceptionStore } = useStores();
  const { projectId } = params;
  return (
    <CallTable
      screen={params}
      topText="付款没有经过申请直接支付"
      load={() => exceptionStore.fetchPaymentNoApply({ projectId })}
      columns={columns}
      calleeOf={operatorOf}
      actionWidth={70}
    />
  );
}

const columns: PaymentColumns = (context) => [
  orderColumn(context, { isShort: true, open: ({ id }) => ({ id, source: 1 }) }),
  amountColumn,
];
