import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { TwoLineTitle } from '../cells';
import { CallTable } from '../ExceptionTable';
import { type ContractColumns, contractColumn, modifierOf } from './contractColumns';
import { OverpayTags } from './OverpayTags';

export default function ContractOverpay({ route: { params } }: ScreenProps<'ContractOverpay'>) {
  const { exceptionStore } = useStores();
  const { projectId } = params;
  return (
    <CallTable
      screen={params}
      topText="合同的累计付款金额超过了合同金额、累计对账金额、累计发票金额中的任意一项或多项"
      load={() => exceptionStore.fetchContractOverpay({ projectId })}
      columns={columns}
      calleeOf={modifierOf}
      actionWidth={70}
    />
  );
}

const columns: ContractColumns = ({ count }) => [
  contractColumn(count),
  {
    title: () => <TwoLineTitle title="超付金额" note="万元" isRight />,
    width: 120,
    dataIndex: 'id',
    align: 'flex-end',
    render: (_, row) => <OverpayTags data={row} />,
  },
];
