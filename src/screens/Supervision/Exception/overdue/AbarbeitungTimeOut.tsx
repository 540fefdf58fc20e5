import { hostModule } from '~/native/host';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { LateRectification } from '~/services/Supervision/exception';
import { useStores } from '~/stores/useStores';
import { daysOver, ExcessCell, LinesCell, TwoLineTitle } from '../cells';
import { type ExceptionColumns, UrgeTable } from '../ExceptionTable';
import { abarbeitungTimeOut } from '../urgeKinds';

/** What inspections have found and nobody has put right in time. */
export default function AbarbeitungTimeOut({ route: { params } }: ScreenProps<'AbarbeitungTimeOut'>) {
  const { exceptionStore } = useStores();
  const { projectId } = params;
  return (
    <UrgeTable
      kind={abarbeitungTimeOut}
      screen={params}
      topText="巡检发现的问题超过要求整改时间仍未进行处理"
      load={() => exceptionStore.fetchAbarbeitungTimeOut({ projectId })}
      columns={columns}
    />
  );
}

const columns: ExceptionColumns<LateRectification> = ({ count, projectId }) => [
  {
    title: () => <TwoLineTitle title={`整改原因(${count})`} note="责任人" />,
    dataIndex: 'reason',
    render: (reason, { id, sourceId, requiredProcessorName }) => (
      <LinesCell
        name={reason}
        note={requiredProcessorName}
        onPress={() =>
          sourceId
            ? push('RectifyDetails', { id: sourceId })
            : hostModule('NavigationModule')?.navigateToInspectionDetail?.(
                String(id),
                projectId && String(projectId),
                0,
              )
        }
      />
    ),
  },
  {
    title: '要求整改时间',
    width: 135,
    dataIndex: 'requiredTime',
    render: (time, { exceedDays }) => <ExcessCell excess={exceedDays} write={daysOver} note={time ?? '-'} />,
  },
];
