import { StyleSheet, View } from 'react-native';
import { FormRow } from '~/components/form/FormRow';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { type QuotedColumn, toTableColumn } from '~/screens/Approval/Views/shared/EnquiryMaterialForm';
import { spaces } from '~/theme/sizes';

interface NumberedTableFieldProps {
  label: string;
  value: readonly object[];
  columns: readonly QuotedColumn[];
}

const position: TableColumn = { title: '序号', flex: 1, align: 'center', render: (_, __, index) => index + 1 };

/** Rows that are only read, counted from 1. */
export const NumberedTableField = ({ label, value, columns }: NumberedTableFieldProps) => (
  <FormRow label={label} inline={false} leftStyle={styles.label} extraStyle={styles.row}>
    <View style={styles.table}>
      <DataTable columns={[position, ...columns.map(toTableColumn)]} dataSource={value} hasSideBorder={false} />
    </View>
  </FormRow>
);

const styles = StyleSheet.create({
  row: { paddingBottom: 0 },
  label: { paddingLeft: spaces.edge },
  table: { flex: 1 },
});
