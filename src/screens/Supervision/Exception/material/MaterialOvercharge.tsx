import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { ExcessMaterial } from '~/services/Supervision/exception';
import { useStores } from '~/stores/useStores';
import { ExcessCell, LinesCell } from '../cells';
import { type ExceptionColumns, ExceptionTable } from '../ExceptionTable';

export default function MaterialOvercharge({ route: { params } }: ScreenProps<'MaterialOvercharge'>) {
  const { exceptionListStore } = useStores();
  const { projectId } = params;
  const load = async () => {
    const groups = await exceptionListStore.fetchExcessList({ projectId });
    const sections = groups.map(({ supplierName, exceptionExcessItemVOList: list }) => ({
      title: `${supplierName ?? '-'} `,
      list: list ?? [],
      hasHeader: false,
    }));
    return { sections };
  };
  return <ExceptionTable screen={params} topText="材料累计收货数量大于合同采购数量。" load={load} columns={columns} />;
}

const columns: ExceptionColumns<ExcessMaterial> = ({ projectId }) => [
  {
    dataIndex: 'materialName',
    render: (name, row) => (
      <LinesCell
        name={name}
        note={`规格:${row.specification || '-'}`}
        onPress={() => push('MaterialOverchargeDetail', { data: { ...row, projectId: row.projectId ?? projectId } })}
      />
    ),
  },
  {
    width: 148,
    dataIndex: 'excessCount',
    align: 'flex-end',
    render: (count, { contractCount, unit }) => (
      <ExcessCell
        isRight
        excess={count}
        write={(excess) => `超收 ${excess} ${unit ?? ''}`}
        note={`合同量 ${contractCount ?? '-'} ${unit ?? ''}`}
      />
    ),
  },
];
