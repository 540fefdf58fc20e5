import { useMemo, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Button } from '~/components/controls/Button';
import { useStable } from '~/components/hooks/useStable';
import { PagedListView } from '~/components/lists/PagedListView';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import type { PagedListStore } from '~/framework/PagedListStore';
import { navigate } from '~/navigation/navigate';
import type { OutBudgetMaterialRow } from '~/services/Material/materialBoard';
import { alertColor, tableLook } from './cells';
import { LinkDetailDialog } from './LinkDetailDialog';
import { MaterialFacts } from './MaterialFacts';

const CONFIRMED = '确认为预算外材料';

interface OutBudgetListProps {
  store: PagedListStore<OutBudgetMaterialRow>;
  /** 0 those that wait, 1 those that are decided. */
  isCorrelate: number;
  projectId?: string;
  name?: string;
  /** Hears that a decision has been taken. */
  onRefresh?: () => void;
}

/** Materials that were bought beyond the budget. */
export function OutBudgetList({ store, isCorrelate, projectId, name, onRefresh }: OutBudgetListProps) {
  const [shown, setShown] = useState<{ isOpen: boolean; row: OutBudgetMaterialRow }>();
  const close = () => setShown((last) => last && { ...last, isOpen: false });
  const decide = useStable((materialInfo: OutBudgetMaterialRow) =>
    navigate('ConnectBudgetMaterial', { materialInfo, projectId, onRefresh }),
  );
  const waiting = useMemo(
    (): TableColumn<OutBudgetMaterialRow>[] => [
      {
        title: '预算外材料',
        flex: 1,
        align: 'flex-start',
        render: (_, row) => <OutBudgetNameCell row={row} projectId={projectId} />,
      },
      {
        title: '操作',
        width: 80,
        align: 'center',
        render: (_, row) => (
          <Button transparent block onPress={() => decide(row)}>
            处理
          </Button>
        ),
      },
    ],
    [projectId, decide],
  );

  return (
    <>
      <PagedListView
        {...tableLook}
        store={store}
        params={{ projectId, isCorrelate, name }}
        rowKey="supplierMaterial"
        columns={isCorrelate ? decided : waiting}
        onRow={isCorrelate ? (row) => ({ onPress: () => setShown({ isOpen: true, row }) }) : undefined}
      />
      {shown && (
        <LinkDetailDialog
          visible={shown.isOpen}
          row={shown.row}
          onClose={close}
          onRelink={() => {
            decide(shown.row);
            close();
          }}
        />
      )}
    </>
  );
}

const OutBudgetNameCell = ({ row, projectId }: { row: OutBudgetMaterialRow; projectId?: string }) => (
  <TouchableOpacity
    style={styles.cell}
    onPress={() => navigate('MaterialBoardDetail', { supplierMaterial: row.supplierMaterial, projectId })}
    accessibilityRole="button"
  >
    <MaterialFacts {...row} />
  </TouchableOpacity>
);

const decided: TableColumn<OutBudgetMaterialRow>[] = [
  { title: '预算外材料', dataIndex: 'name', flex: 1, align: 'flex-start', ellipsis: 1 },
  {
    title: '预算材料',
    flex: 1,
    align: 'flex-start',
    render(_, row) {
      const name = row.assMaterialMachine?.name || CONFIRMED;
      return <Text style={[styles.linked, name === CONFIRMED && styles.red]}>{name}</Text>;
    },
  },
];

const styles = StyleSheet.create({
  cell: { alignSelf: 'stretch' },
  linked: { fontSize: 14 },
  red: { color: alertColor },
});
