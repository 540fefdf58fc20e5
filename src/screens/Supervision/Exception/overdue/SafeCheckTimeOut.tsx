import type { ScreenProps } from '~/navigation/ScreenProps';
import type { OverdueCheck } from '~/services/Safety/safety';
import { useStores } from '~/stores/useStores';
import { DaysCell, LinesCell, TwoLineTitle } from '../cells';
import { type ExceptionColumns, UrgeTable } from '../ExceptionTable';
import { safeCheckTimeOut } from '../urgeKinds';

export default function SafeCheckTimeOut({ route: { params } }: ScreenProps<'SafeCheckTimeOut'>) {
  const { exceptionStore } = useStores();
  const { projectId } = params;
  return (
    <UrgeTable
      kind={safeCheckTimeOut}
      screen={params}
      topText="要求的安全检查未在指定时间内处理"
      load={() => exceptionStore.fetchSafeCheckTimeOut({ projectId })}
      columns={columns}
    />
  );
}

const columns: ExceptionColumns<OverdueCheck> = ({ count }) => [
  {
    title: () => <TwoLineTitle title={`检查项(${count})`} note="责任人" />,
    dataIndex: 'name',
    render: (name, { examiner }) => <LinesCell name={name} note={examiner} />,
  },
  {
    title: '要求检查时间',
    width: 135,
    dataIndex: 'nextTime',
    render: (time) => <DaysCell date={time} isPlain isOverdue />,
  },
];
