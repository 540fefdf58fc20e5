import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { TableColumn } from '../../components/table/tableProps';
import type { ScaffoldStatRow } from '../../services/leaseStatistics';
import { useStores } from '../../stores/useStores';
import { touchSize } from '../../theme/sizes';
import { groupBy } from '../../utils/ArrayHelper';
import { daysFilter, lessorFilter } from '../Lease/shared/filters';
import { Filtered, itemFilter, LessorTables, nameColumn, orStroke, Total } from './parts';
import type { OpenedTotal } from './StatisticsDetailSheet';

interface TabProps {
  onOpen: (total: OpenedTotal) => void;
}

export const ScaffoldStatisticsTab = observer(function ScaffoldStatisticsTab({ onOpen }: TabProps) {
  const { leasesStore, projectId } = useStores();
  const columns = useMemo((): TableColumn<ScaffoldStatRow>[] => {
    const opening = (
      title: string,
      dataIndex: string,
      type: OpenedTotal['type'],
      width = 90,
    ): TableColumn<ScaffoldStatRow> => ({
      title,
      dataIndex,
      width,
      render: (figure, row) => (
        <TouchableOpacity
          style={styles.cell}
          onPress={() => onOpen({ type, params: { ...row, type } })}
          accessibilityRole="button"
          accessibilityLabel={`${row.materialName ?? ''}${title} ${orStroke(figure)}`}
        >
          <Total>{orStroke(figure)}</Total>
        </TouchableOpacity>
      ),
    });
    return [
      { ...nameColumn, width: 150 },
      opening('租货数量', 'leaseInSum', 'leaseIn'),
      opening('退租数量', 'leaseOutSum', 'leaseOut'),
      {
        title: '未还数量',
        dataIndex: 'leaseSumSub',
        width: 90,
        render: (figure) => <Total isPlain>{orStroke(figure)}</Total>,
      },
      opening('维修/丢失数量', 'leaseRepairCount', 'leaseRepair', 110),
    ];
  }, [onOpen]);

  return (
    <Filtered
      fields={[lessorFilter(projectId), itemFilter, daysFilter('使用日期')]}
      load={(filters) => leasesStore.fetchLeaseStatisticList(filters)}
    >
      {(rows) => <LessorTables groups={groupBy(rows, (row) => row.supplierName)} columns={columns} />}
    </Filtered>
  );
});

const styles = StyleSheet.create({ cell: { alignSelf: 'stretch', minHeight: touchSize, justifyContent: 'center' } });
