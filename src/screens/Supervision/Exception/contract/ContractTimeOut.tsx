import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { UrgeTable } from '../ExceptionTable';
import { contractTimeOut } from '../urgeKinds';
import { type ContractColumns, contractColumn } from './contractColumns';

export default function ContractTimeOut({ route: { params } }: ScreenProps<'ContractTimeOut'>) {
  const { exceptionStore } = useStores();
  const { projectId } = params;
  return (
    <UrgeTable
      kind={contractTimeOut}
      screen={params}
      topText="合同申请审批通过后，超过X小时（X为超时业务提醒设置中设置的小时数）仍未签署"
      load={() => exceptionStore.fetchContractTimeOut({ projectId })}
      columns={columns}
      actionWidth={70}
    />
  );
}

const columns: ContractColumns = ({ count }) => [
  contractColumn(count),
  { title: '审批通过日期', width: 104, dataIndex: 'gmtModified', render: (time) => time ?? '-' },
];
