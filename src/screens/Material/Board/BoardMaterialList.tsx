import { useState } from 'react';
import { useHasBeen } from '~/components/hooks/useHasBeen';
import { PagedListView } from '~/components/lists/PagedListView';
import type { TableColumn } from '~/components/table/tableProps';
import { navigate } from '~/navigation/navigate';
import type { BoardMaterialRow } from '~/services/Material/materialBoard';
import { useStores } from '~/stores/useStores';
import { BoardMaterialNameCell, PricePairCell, QuantityPairCell, StackedColumnTitle, tableLook } from './cells';

const getColumns = (hasBadge: boolean): TableColumn<BoardMaterialRow>[] => [
  {
    title: '材料名称',
    flex: 1,
    align: 'flex-start',
    render: (_, row) => <BoardMaterialNameCell row={row} hasBadge={hasBadge} />,
  },
  {
    title: () => <StackedColumnTitle topTitle="预算量" bottomTitle="收货量" />,
    width: 100,
    align: 'flex-end',
    render: (_, row) => <QuantityPairCell row={row} />,
  },
  {
    title: () => <StackedColumnTitle topTitle="预算单价" bottomTitle="结算单价" />,
    width: 104,
    align: 'flex-end',
    render: (_, row) => <PricePairCell row={row} />,
  },
];

const kinds = {
  budget: { make: 'getBudgetPageStore', columns: getColumns(false), rowKey: 'id' },
  purchased: { make: 'getPurchasedPageStore', columns: getColumns(true), rowKey: 'supplierMaterial' },
} as const;

interface BoardMaterialListProps {
  kind: keyof typeof kinds;
  params: object;
  /** Without one, the current project. */
  projectId?: string;
  /** A tab loads when it is first shown. */
  isActive?: boolean;
}

/** Materials with their quantity and price in the budget, over what was received and settled. */
export function BoardMaterialList({ kind, params, projectId, isActive = true }: BoardMaterialListProps) {
  const { materialsBoardStore } = useStores();
  const { make, columns, rowKey } = kinds[kind];
  const [store] = useState(materialsBoardStore[make]);
  if (!useHasBeen(isActive)) return null;
  return (
    <PagedListView
      {...tableLook}
      store={store}
      params={{ ...params, projectId }}
      frozen={!isActive}
      columns={columns}
      rowKey={rowKey}
      onRow={({ supplierMaterial }) => ({
        onPress: () => navigate('MaterialBoardDetail', { supplierMaterial, projectId }),
      })}
    />
  );
}
