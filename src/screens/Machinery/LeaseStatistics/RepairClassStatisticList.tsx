import { StyleSheet, View } from 'react-native';
import { HeaderBackButton } from '~/components/headers/HeaderBackButton';
import { NavigationBar } from '~/components/headers/NavigationBar';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { daysFilter } from '~/screens/Machinery/ScaffoldLease/shared/filters';
import type { RepairCount, RepairedItem } from '~/services/Machinery/leaseStatistics';
import { useStores } from '~/stores/useStores';
import { grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { byPlace, Filtered, itemFilter, NoFigures, nameColumn, orStroke } from './parts';

/** How many of each item of one lessor had which repair. */
export default function RepairClassStatisticList({ route, navigation }: ScreenProps<'RepairClassStatisticList'>) {
  const { supplierId, supplierName } = route.params;
  const { leasesStore } = useStores();
  return (
    <View style={styles.page}>
      <NavigationBar
        statusBar={{ barStyle: 'dark-content' }}
        leftButton={<HeaderBackButton onPress={() => onBack(navigation)} />}
        titleView={
          <>
            <Text bold style={styles.title}>
              出租商维修内容分类统计
            </Text>
            <Text numberOfLines={1} style={styles.lessor}>
              {supplierName}
            </Text>
          </>
        }
      />
      <Filtered
        key={supplierId}
        fields={[itemFilter, daysFilter('登记日期')]}
        load={(filters) => leasesStore.fetchRepairClassStatisticList({ ...filters, supplierId })}
      >
        {(answer) =>
          answer?.scaffoldLeaseStatisticRepair?.length ? (
            <DataTable
              scrollY
              columns={[{ ...nameColumn, width: 126, fixed: true }, ...(answer.total ?? []).map(repairColumn)]}
              dataSource={answer.scaffoldLeaseStatisticRepair}
              rowKey={byPlace}
            />
          ) : (
            <NoFigures />
          )
        }
      </Filtered>
    </View>
  );
}

const repairColumn = ({ repairName, count }: RepairCount): TableColumn<RepairedItem> => ({
  title: () => <Text style={styles.heading}>{`${repairName ?? '-'}\n(${count ?? 0})`}</Text>,
  width: 100,
  align: 'flex-end',
  render: (_, { leaseRepairList }) => orStroke(leaseRepairList?.find((one) => one.repairName === repairName)?.count),
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  title: { fontSize: fontSizes.title, textAlign: 'center' },
  lessor: { fontSize: fontSizes.note, color: grayTextColor, textAlign: 'center' },
  heading: { fontSize: fontSizes.note, textAlign: 'right' },
});
