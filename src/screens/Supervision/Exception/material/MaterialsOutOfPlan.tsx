import type { ScreenProps } from '~/navigation/ScreenProps';
import { TitleWithCount } from '~/screens/Supervision/shared/TitleWithCount';
import type { UnplannedMaterial } from '~/services/Supervision/exception';
import { useStores } from '~/stores/useStores';
import { LinesCell } from '../cells';
import { type ExceptionColumns, UrgeTable } from '../ExceptionTable';
import { materialsOutOfPlan } from '../urgeKinds';

export default function MaterialsOutOfPlan({ route: { params } }: ScreenProps<'MaterialsOutOfPlan'>) {
  const { exceptionStore } = useStores();
  const { projectId } = params;
  return (
    <UrgeTable
      kind={materialsOutOfPlan}
      screen={params}
      topText="产生业务的材料不在计划中，需要特别关注"
      load={() => exceptionStore.fetchMaterialsOutOfPlan({ projectId })}
      columns={columns}
    />
  );
}

const columns: ExceptionColumns<UnplannedMaterial> = ({ count }) => [
  {
    title: () => <TitleWithCount name="材料名称" count={count} />,
    dataIndex: 'name',
    render: (name, { specificationType }) => <LinesCell name={name} note={`规格：${specificationType || '-'}`} />,
  },
  { title: '单位', width: 100, dataIndex: 'unit', render: (unit) => unit ?? '-' },
];
