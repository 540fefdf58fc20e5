import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { TitleWithCount } from '~/screens/Supervision/shared/TitleWithCount';
import type { LateApproval } from '~/services/Supervision/exception';
import { useStores } from '~/stores/useStores';
import { LinesCell } from '../cells';
import { type ExceptionColumns, UrgeTable } from '../ExceptionTable';
import { approvalTimeOut } from '../urgeKinds';

/** Approvals that wait too long: those of a project, or without one of the whole company. */
export default function ApprovalTimeOut({ route: { params } }: ScreenProps<'ApprovalTimeOut'>) {
  const { exceptionStore } = useStores();
  const { projectId = null } = params;
  return (
    <UrgeTable
      kind={approvalTimeOut}
      screen={params}
      topText="审批中发起后超过X小时（X为超时业务提醒设置中设置的小时数）仍未完成审批"
      load={() => exceptionStore.fetchCompanyApprovalTimeOut({ projectId })}
      columns={columns}
      rowKey="processId"
    />
  );
}

const columns: ExceptionColumns<LateApproval> = ({ count }) => [
  {
    title: () => <TitleWithCount name="审批名称" count={count} />,
    dataIndex: 'title',
    render: (title, { processId }) => <LinesCell name={title} onPress={() => push('ApprovalDetail', { processId })} />,
  },
  {
    title: '当前审批人',
    width: 110,
    dataIndex: 'nextApprover',
    render: (names, { waitTime }) => <LinesCell name={names} note={waitTime && `已等待${waitTime}`} />,
  },
];
