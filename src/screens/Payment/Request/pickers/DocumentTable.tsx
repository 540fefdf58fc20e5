import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EmptyView } from '~/components/states/EmptyView';
import { DataTable } from '~/components/table/DataTable';
import type { RowSelection, TableColumn } from '~/components/table/tableProps';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

interface DocumentTableProps<Row> {
  columns: readonly TableColumn<Row>[];
  rows?: readonly Row[] | null;
  rowSelection?: RowSelection<Row>;
  /** Above the table, where there is one. */
  notice?: ReactNode;
}

/** A page of documents that are, or can be, linked to a request. */
export const DocumentTable = <Row,>({ columns, rows, rowSelection, notice }: DocumentTableProps<Row>) => (
  <View style={styles.page}>
    {rows?.length ? (
      <ScrollView contentContainerStyle={styles.content}>
        {notice}
        <DataTable hasSideBorder columns={columns} dataSource={rows} rowSelection={rowSelection} />
      </ScrollView>
    ) : (
      <EmptyView code="content" title="暂无数据" />
    )}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  content: { gap: spaces.edge, padding: spaces.s },
});
