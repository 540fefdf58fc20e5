import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { LinesCell } from '../cells';
import { CallTable } from '../ExceptionTable';
import { type ContractColumns, contractColumn, modifierOf } from './contractColumns';

export default function ContractNoApproval({ route: { params } }: ScreenProps<'ContractNoApproval'>) {
  const { exceptionStore } = useStores();
  const { projectId } = params;
  return (
    <CallTable
      screen={params}
      topText="合同没有经过审批直接签署归档"
      load={() => exceptionStore.fetchContractNoApproval({ projectId })}
      columns={columns}
      calleeOf={modifierOf}
      actionWidth={70}
    />
  );
}

const columns: ContractColumns = ({ count }) => [
  contractColumn(count),
  {
    title: '签署人',
    width: 104,
    dataIndex: 'modifierName',
    render: (name, { gmtModified }) => <LinesCell name={name} note={gmtModified} />,
  },
];
