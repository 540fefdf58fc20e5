import type { ReactElement } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { Loaded } from '~/components/hooks/useLoaded';
import { Chevron } from '~/components/layout/Chevron';
import { DataList } from '~/components/lists/DataList';
import { EmptyView } from '~/components/states/EmptyView';
import { LoadState } from '~/components/states/LoadState';
import { FormatNumber } from '~/components/text/FormatNumber';
import { Text } from '~/components/text/Text';
import { dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

interface WageRow {
  paymentMoney?: number | string | null;
}

interface WageListProps<Row extends WageRow> {
  load: Loaded;
  header: ReactElement;
  data?: readonly Row[] | null;
  rowKey: keyof Row & string;
  nameOf: (row: Row) => string | null | undefined;
  onPress: (row: Row) => void;
}

/** What was paid, by month, team or worker. The header stays, since it may lead to another team. */
export const WageList = <Row extends WageRow>({ load, header, data, rowKey, nameOf, onPress }: WageListProps<Row>) => (
  <View style={styles.page}>
    {header}
    {load.isLoaded ? (
      <DataList
        data={data ?? []}
        rowKey={rowKey}
        ListEmptyComponent={<EmptyView code="content" title="暂无工资数据" />}
        refreshing={load.loading === 1}
        onRefresh={load.reload}
        renderRow={({ item }) => (
          <TouchableOpacity style={styles.row} onPress={() => onPress(item)} accessibilityRole="button">
            <Text style={styles.name}>{nameOf(item) || '-'}</Text>
            <FormatNumber value={item.paymentMoney} noneText="0" suffix="元" style={styles.amount} />
            <Chevron />
          </TouchableOpacity>
        )}
      />
    ) : (
      <LoadState loading={load.loading} onRefresh={load.reload} />
    )}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingHorizontal: spaces.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
    backgroundColor: whiteColor,
  },
  name: { flex: 1, marginRight: spaces.edge, fontWeight: 'bold' },
  amount: { marginRight: spaces.xs, color: grayTextColor },
});
