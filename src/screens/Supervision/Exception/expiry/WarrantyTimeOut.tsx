import type { ScreenProps } from '~/navigation/ScreenProps';
import type { ExpiringWarranty } from '~/services/Supervision/exception';
import { useStores } from '~/stores/useStores';
import { DaysCell, LinesCell } from '../cells';
import { type ExceptionColumns, UrgeTable } from '../ExceptionTable';
import { warrantyTimeOut } from '../urgeKinds';

export default function WarrantyTimeOut({ route: { params } }: ScreenProps<'WarrantyTimeOut'>) {
  const { exceptionStore } = useStores();
  const { projectId } = params;
  return (
    <UrgeTable
      kind={warrantyTimeOut}
      screen={params}
      topText="距离保修到期小于X天（X为预警设置中设置的天数）"
      load={async () => ({
        sections: [{ title: '已超过到期日期', list: await exceptionStore.fetchWarrantyTimeOut({ projectId }) }],
      })}
      columns={columns}
    />
  );
}

const columns: ExceptionColumns<ExpiringWarranty> = () => [
  {
    title: '保修名称',
    dataIndex: 'warrantyName',
    render: (name, { projectName }) => <LinesCell name={name} note={projectName} />,
  },
  { title: '到期日期', width: 120, dataIndex: 'warrantyExpireDate', render: (date) => <DaysCell date={date} /> },
];
