import Building from 'lucide-react-native/icons/building';
import Store from 'lucide-react-native/icons/store';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { FilterBar } from '~/components/filter/FilterBar';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { Chevron } from '~/components/layout/Chevron';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { PagedListView } from '~/components/lists/PagedListView';
import { DataTable } from '~/components/table/DataTable';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { isGiven } from '~/screens/Machinery/shared/sheetRules';
import type { Figure, MachineStat, MachineStatRow, MachineStatTable } from '~/services/Machinery/machinery';
import { useStores } from '~/stores/useStores';
import { dangerColor, newBackgroundColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { recordFilters } from './recordFilters';
import type { MachineryRouteParams } from './routes';

type Filter = MachineryRouteParams['MachineTeamDetail'];
const tables: MachineStatTable[] = ['subList', 'workloadSubList', 'inOutFactoryList', 'mileageList', 'otherList'];

/** It bears its title as a machine's name, also among suppliers. */
const isTotal = ({ materialName }: MachineStatRow) => materialName === '合计';

export default function MachineTeamRecords() {
  const [filter, setFilter] = useState<Filter>({});
  const [page, setPage] = useState(0);
  const [store] = useState(useStores().machineTeamStore.getMachinePageStore);
  const isSupplier = page === 0;
  return (
    <View style={styles.page}>
      <UnderlineTabBar
        tabs={['按供应商', '按机械']}
        activeTab={page}
        goToPage={setPage}
        containerWidth={useScreenSize().width}
      />
      <FilterBar fields={recordFilters} onConfirm={setFilter} />
      <PagedListView
        key={page}
        store={store}
        params={{ ...filter, groupBy: isSupplier ? 2 : 1 }}
        emptyCode="machine"
        emptyTitle="暂无内容"
        rowKey={isSupplier ? 'supplierId' : 'supplierMaterial'}
        renderRow={({ item }) => <StatCard stat={item} isSupplier={isSupplier} filter={filter} />}
      />
    </View>
  );
}

function StatCard({ stat, isSupplier, filter }: { stat: MachineStat; isSupplier: boolean; filter: Filter }) {
  const key = isSupplier ? 'supplierId' : 'supplierMaterial';
  const name = isSupplier ? 'supplierName' : 'materialName';
  const Icon = isSupplier ? Store : Building;
  const open = () => {
    const { supplierId, supplierMaterial, startDate, endDate } = filter;
    navigate('MachineTeamDetail', {
      supplierId,
      supplierMaterial,
      startDate,
      endDate,
      [key]: stat[key] || filter[key],
    });
  };
  const cell =
    (unit = '') =>
    (value: Figure, row: MachineStatRow) => (
      <Text style={[styles.cell, isTotal(row) && styles.bold]}>
        {isGiven(value) ? `${value}${unit}` : '-'}
        {unit === '张' && Number(row.isAbnormal) ? (
          <Text style={styles.abnormal}>{`\n${row.isAbnormal}张异常`}</Text>
        ) : null}
      </Text>
    );
  const nameCell = (text: Figure, row: MachineStatRow) => cell()(isTotal(row) ? row.materialName : text, row);
  const columns = [
    { title: isSupplier ? '供应商名称' : '机械名称', dataIndex: name, flex: 1, render: nameCell },
    { title: '单据数', dataIndex: 'workloads', width: 60, render: cell('张') },
    { title: '单位', dataIndex: 'periodTypeText', width: 50, render: cell() },
    { title: '数量', dataIndex: 'workingHours', width: 64, render: cell() },
    { title: '其他事项', dataIndex: 'otherFeesCount', width: 70, render: cell('次') },
  ].map((column) => ({ ...column, align: 'center' as const }));
  return (
    <Pressable style={styles.card} onPress={open}>
      <View style={styles.head}>
        <Icon size={18} color={primaryColor} />
        <Text style={[styles.name, styles.bold]}>{stat[name] || '-'}</Text>
        <Text style={styles.link}>查看明细</Text>
        <Chevron />
      </View>
      {tables.map(
        (table) =>
          (stat[table]?.length ?? 0) > 1 && (
            <DataTable
              key={table}
              hasSideBorder
              columns={columns}
              dataSource={stat[table]}
              onRow={() => ({ onPress: open })}
            />
          ),
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  card: { marginTop: spaces.s, padding: spaces.edge, gap: spaces.m, backgroundColor: whiteColor },
  head: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, marginHorizontal: spaces.s, fontSize: fontSizes.body },
  link: { fontSize: fontSizes.note, color: primaryColor },
  cell: { textAlign: 'center', fontSize: fontSizes.small },
  bold: { fontWeight: 'bold' },
  abnormal: { fontSize: fontSizes.small, color: dangerColor },
});
