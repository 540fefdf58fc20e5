import { StyleSheet, View } from 'react-native';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import type { DailyLeaseSheet } from '~/services/Machinery/machinery';
import { useStores } from '~/stores/useStores';
import { noteColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { dateColumn, dateFilter, figureColumn, RecordTable, supplierFilter, textColumn } from './RecordTable';
import { dailyTypes } from './rules';

const filters = [dateFilter, { key: 'materialName', label: '品名', comType: 'machine' }, supplierFilter];

const columns: TableColumn<DailyLeaseSheet>[] = [
  dateColumn('recordDate'),
  {
    title: '品名',
    dataIndex: 'materialName',
    width: 114,
    render: (name, { specification }) => (
      <View>
        <Text>{name || '--'}</Text>
        {specification ? <Text style={styles.note}>{specification}</Text> : null}
      </View>
    ),
  },
  {
    title: '长度',
    dataIndex: 'length',
    width: 76,
    render: (length, row) => `${length || '--'} ${row.lengthUnitName ?? ''}`,
  },
  {
    title: '重量',
    dataIndex: 'weight',
    width: 85,
    render: (weight, row) => `${weight || '--'} ${row.weightUnitName ?? ''}`,
  },
  {
    title: '租赁类型',
    dataIndex: 'type',
    width: 95,
    render: (type) => dailyTypes.find(({ id }) => id === type)?.label ?? '',
  },
  textColumn('供应商', 'supplierName', 107),
  figureColumn('今日进场数', 'todayInCount', 112),
  figureColumn('今日出场数', 'todayOutCount', 112),
  figureColumn('进场结算数', 'settlementInCount', 112),
  figureColumn('出场结算数', 'settlementOutCount', 112),
];

export default function DailyLeaseRecordList() {
  const { getDailyLeasePageStore } = useStores().machineTeamStore;
  return <RecordTable create={getDailyLeasePageStore} filters={filters} columns={columns} detail="DailyLeaseDetail" />;
}

const styles = StyleSheet.create({ note: { fontSize: fontSizes.small, color: noteColor } });
