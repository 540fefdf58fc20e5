import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { UndocumentedReceipt } from '~/services/Supervision/exception';
import { useStores } from '~/stores/useStores';
import { dayOf, LinesCell } from '../cells';
import { type ExceptionColumns, UrgeTable } from '../ExceptionTable';
import { noDocumentsReceipt } from '../urgeKinds';

export default function NoDocumentsReceipt({ route: { params } }: ScreenProps<'NoDocumentsReceipt'>) {
  const { exceptionListStore } = useStores();
  const { projectId } = params;
  const load = async () => {
    const groups = await exceptionListStore.fetchMaterialNoDocument({ projectId });
    const sections = groups.map(({ supplierName, exceptionNoWaitingOrderItemVOList: list }) => ({
      title: `${supplierName ?? '-'} `,
      list: list ?? [],
    }));
    return { sections };
  };
  return (
    <UrgeTable
      kind={noDocumentsReceipt}
      screen={params}
      topText="一个材料在没有签订合同，也没有零星采购记录的情况下发生了收料行为。"
      load={load}
      columns={columns}
      rowKey={keyOf}
      actionWidth={80}
    />
  );
}

/** A receipt can hold several materials. */
const keyOf = ({ id, supplierMaterial }: UndocumentedReceipt, index: number) => [id, supplierMaterial, index].join(' ');

const columns: ExceptionColumns<UndocumentedReceipt> = () => [
  {
    title: '材料名称',
    dataIndex: 'materialName',
    render: (name, { id, specification }) => (
      <LinesCell
        name={name}
        note={`规格:${specification || '-'}`}
        onPress={() => push('ReceivingOrderDetail', { id })}
      />
    ),
  },
  {
    title: '收货人',
    width: 120,
    dataIndex: 'signer',
    render: (signer, { signTime }) => <LinesCell name={signer} note={dayOf(signTime)} />,
  },
];
