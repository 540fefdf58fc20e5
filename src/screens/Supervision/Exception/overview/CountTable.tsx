import { StyleSheet, View } from 'react-native';
import { AccentSectionHeader } from '~/components/layout/AccentSectionHeader';
import { DataTable, type DataTableProps } from '~/components/table/DataTable';
import { Text } from '~/components/text/Text';
import { quietTable } from '~/screens/Payment/Plan/shared/BluePage';
import { linkColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface CountTableProps<Row> {
  title: string;
  /** What is counted, and the field that names it. */
  nameTitle: string;
  nameField: keyof Row & string;
  list?: readonly Row[] | null;
  rowKey: DataTableProps<Row>['rowKey'];
  onOpen: (row: Row) => void;
}

/** How many exceptions there are of each; a tap opens them. */
export const CountTable = <Row,>({ title, nameTitle, nameField, list, rowKey, onOpen }: CountTableProps<Row>) => (
  <View style={styles.group}>
    <AccentSectionHeader label={title} isBottomBorder={false} />
    <DataTable<Row>
      {...quietTable}
      style={styles.table}
      columns={[
        { title: nameTitle, dataIndex: nameField, large: true },
        {
          title: '异常数',
          dataIndex: 'count',
          width: 86,
          align: 'flex-end',
          render: (count) => <Text style={styles.count}>{count ?? '-'}</Text>,
        },
      ]}
      dataSource={list}
      rowKey={rowKey}
      hasEmpty={Boolean(list)}
      onRow={(row) => ({ onPress: () => onOpen(row) })}
    />
  </View>
);

const styles = StyleSheet.create({
  group: { paddingBottom: spaces.m },
  table: { marginHorizontal: spaces.s },
  count: { fontSize: fontSizes.title, color: linkColor },
});
