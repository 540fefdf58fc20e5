import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { OverduePurchase } from '~/services/Supervision/exception';
import { useStores } from '~/stores/useStores';
import { daysOver, ExcessCell, LinesCell } from '../cells';
import { type ExceptionColumns, UrgeTable } from '../ExceptionTable';
import { materialPurchaseOverdue } from '../urgeKinds';

export default function MaterialPurchaseOverdue({ route: { params } }: ScreenProps<'MaterialPurchaseOverdue'>) {
  const { exceptionListStore } = useStores();
  const { projectId } = params;
  return (
    <UrgeTable
      kind={materialPurchaseOverdue}
      screen={params}
      topText="材料采购申请通过后，材料在计划进场日期前X天（X为预警设置中设置的提前天数）仍未采购。"
      load={async () => ({
        sections: [{ title: '已超期未采购', list: await exceptionListStore.fetchAbnormalList({ projectId }) }],
      })}
      columns={columns}
      actionWidth={80}
    />
  );
}

const columns: ExceptionColumns<OverduePurchase> = ({ projectId }) => [
  {
    title: '材料名称',
    dataIndex: 'materialName',
    render: (name, { specification }) => (
      <LinesCell
        name={name}
        note={`规格:${specification || '-'}`}
        onPress={() => push('ProcurementWait', { projectId })}
      />
    ),
  },
  {
    title: '计划进场时间',
    width: 130,
    dataIndex: 'arrivalStartDate',
    render: (date, { intervalDate }) => <ExcessCell excess={intervalDate} write={daysOver} note={date ?? '-'} />,
  },
];
