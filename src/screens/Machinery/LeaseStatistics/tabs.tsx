import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { FieldItem } from '~/components/filter/fields';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { daysFilter, lessorFilter } from '~/screens/Machinery/ScaffoldLease/shared/filters';
import type { MachineWorkloadStat, OtherLeaseStatRow, ScaffoldStatRow } from '~/services/Machinery/leaseStatistics';
import { useStores } from '~/stores/useStores';
import { touchSize } from '~/theme/sizes';
import { groupBy } from '~/utils/ArrayHelper';
import { byPlace, Filtered, itemFilter, LessorTables, NoFigures, nameColumn, orStroke, Total, withDays } from './parts';
import type { OpenedTotal } from './StatisticsDetailSheet';

interface TabProps {
  onOpen: (total: OpenedTotal) => void;
}

const sheetDays = ['startDate', 'endDate'] as const;

const periodTypes = [
  { value: 1, label: '开关机时间' },
  { value: 5, label: '台班' },
  { value: 6, label: '次进出场' },
  { value: 7, label: '里程数' },
  { value: 8, label: '其他' },
];

const modeFilter: FieldItem = {
  key: 'periodType',
  label: '登记方式',
  comType: 'list',
  list: periodTypes,
  rowKey: 'value',
  labelKey: 'label',
  isShowSearchInput: false,
};

const machineColumns: TableColumn<MachineWorkloadStat>[] = [
  { ...nameColumn, flex: 1 },
  { title: '登记方式', dataIndex: 'periodTypeText', width: 96 },
  {
    title: '累计数量',
    dataIndex: 'workingHours',
    width: 123,
    align: 'flex-end',
    render: (hours, { periodTypeUnit }) => (
      <Text>
        <Total>{hours ?? '-'}</Total>
        {periodTypeUnit}
      </Text>
    ),
  },
];

export const MachineStatisticsTab = observer(function MachineStatisticsTab({ onOpen }: TabProps) {
  const { leasesStore, projectId } = useStores();
  return (
    <Filtered
      fields={[lessorFilter(projectId), itemFilter, modeFilter, daysFilter('使用日期', sheetDays)]}
      load={async (filters) => {
        const groups = await leasesStore.fetchMechanicalStatisticList(filters);
        return groups?.map((group) => ({ ...group, workloads: withDays(filters, group.workloads) }));
      }}
    >
      {(groups) => (
        <LessorTables
          groups={groups?.map(({ supplierName, workloads }) => ({ key: supplierName, data: workloads }))}
          columns={machineColumns}
          onRow={(params) => ({ onPress: () => onOpen({ type: 'machine', params }) })}
        />
      )}
    </Filtered>
  );
});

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
      align: 'flex-end',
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
      { ...nameColumn, width: 150, fixed: true },
      opening('租货数量', 'leaseInSum', 'leaseIn'),
      opening('退租数量', 'leaseOutSum', 'leaseOut'),
      {
        title: '未还数量',
        dataIndex: 'leaseSumSub',
        width: 90,
        align: 'flex-end',
        render: (figure) => <Total isPlain>{orStroke(figure)}</Total>,
      },
      opening('维修/丢失数量', 'leaseRepairCount', 'leaseRepair', 110),
    ];
  }, [onOpen]);

  return (
    <Filtered
      fields={[lessorFilter(projectId), itemFilter, daysFilter('使用日期')]}
      load={async (filters) => withDays(filters, await leasesStore.fetchLeaseStatisticList(filters))}
    >
      {(rows) => <LessorTables groups={groupBy(rows, (row) => row.supplierName)} columns={columns} />}
    </Filtered>
  );
});

const otherColumns: TableColumn<OtherLeaseStatRow>[] = [
  { title: '出租商', dataIndex: 'supplierName', flex: 1 },
  {
    title: '租货数量',
    dataIndex: 'quantity',
    width: 85,
    align: 'flex-end',
    render: (figure) => <Total>{orStroke(figure)}</Total>,
  },
  { title: '合计金额(元)', dataIndex: 'totalPrice', width: 120, format: 'price' },
];

export const OtherLeaseStatisticsTab = observer(function OtherLeaseStatisticsTab({ onOpen }: TabProps) {
  const { leasesStore, projectId } = useStores();
  return (
    <Filtered
      fields={[lessorFilter(projectId), daysFilter('登记日期', sheetDays)]}
      load={async (filters) => withDays(filters, await leasesStore.fetchLeaseOtherStatisticList(filters))}
    >
      {(rows) =>
        rows?.length ? (
          <DataTable
            scrollY
            columns={otherColumns}
            dataSource={rows}
            rowKey={byPlace}
            onRow={(params) => ({ onPress: () => onOpen({ type: 'other', params }) })}
          />
        ) : (
          <NoFigures />
        )
      }
    </Filtered>
  );
});

const styles = StyleSheet.create({
  cell: { alignSelf: 'stretch', minHeight: touchSize, alignItems: 'flex-end', justifyContent: 'center' },
});
