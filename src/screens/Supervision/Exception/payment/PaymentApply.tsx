import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { formatThousandNumber } from '~/utils/number';
import { ExcessCell, TwoLineTitle } from '../cells';
import { CallTable } from '../ExceptionTable';
import { operatorOf, orderColumn, type PaymentColumns } from './paymentColumns';

export default function PaymentApply({ route: { params } }: ScreenProps<'PaymentApply'>) {
  const { exceptionStore } = useStores();
  const { projectId } = params;
  return (
    <CallTable
      screen={params}
      topText="付款金额超过了审批通过的申请金额"
      load={() => exceptionStore.fetchPaymentApply({ projectId })}
      columns={columns}
      calleeOf={operatorOf}
    />
  );
}

const columns: PaymentColumns = (context) => [
  orderColumn(context, { width: 150, open: ({ applyOrderNo }) => ({ id: applyOrderNo, source: 2 }) }),
  {
    title: () => <TwoLineTitle title="超付金额" note="万元" isRight />,
    dataIndex: 'exceedAmount',
    align: 'flex-end',
    render: (amount, { paymentAmount }) => (
      <ExcessCell
        isRight
        excess={amount}
        write={(excess) => `超付 ${formatThousandNumber(excess, '0,0.00')}`}
        note={`申请金额 ${formatThousandNumber(paymentAmount, '0,0.00', '-')}`}
      />
    ),
  },
];
