import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FormRow, type FormRowProps } from '~/components/form/FormRow';
import { Row } from '~/components/layout/Row';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { MaterialNameCell } from '~/screens/Material/shared/MaterialNameCell';
import type { InvoiceItem } from '~/services/Expense/invoice';
import { DINProMediumFont, fontSizes, spaces } from '~/theme/sizes';
import { sumOf } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';
import { type InvoiceColumn, withUnit } from './itemColumns';

interface InvoiceItemsViewProps extends Omit<FormRowProps, 'value' | 'children'> {
  value?: readonly InvoiceItem[] | null;
  columns: readonly InvoiceColumn[];
  /** Keeps the names in place while the table scrolls sideways. */
  fixed?: boolean;
  hasSideBorder?: boolean;
  rowKey?: string;
  /** What is added up. */
  amountKey?: keyof InvoiceItem;
  materialTitle?: string;
  hasTotal?: boolean;
  totalStyle?: StyleProp<ViewStyle>;
}

/** The lines of an invoice, to be read. */
export function InvoiceItemsView({
  value,
  columns,
  fixed = true,
  hasSideBorder = false,
  rowKey = 'supplierMaterial',
  amountKey = 'totalAmount',
  materialTitle = '发票明细',
  hasTotal = true,
  totalStyle,
  ...row
}: InvoiceItemsViewProps) {
  const items: readonly InvoiceItem[] = value?.length ? value : [{}];
  const hasAmount = items.some((item) => item?.[amountKey]);
  const name: TableColumn<InvoiceItem> = {
    title: materialTitle,
    ...(fixed ? { fixed, width: 126 } : { flex: 1 }),
    render: (_, { name, specification, unitName }) =>
      name ? <MaterialNameCell data={{ materialName: name, specification, unit: unitName }} hasTag={false} /> : '/',
  };

  return (
    <FormRow {...row} isTable={false} isSpace={false} leftStyle={[styles.label, row.leftStyle]} inline={false}>
      <View style={styles.content}>
        <DataTable
          columns={[name, ...columns.map(toColumn)]}
          dataSource={items}
          rowKey={rowKey}
          hasSideBorder={hasSideBorder}
        />
        {hasTotal && (
          <Row style={[styles.total, totalStyle]}>
            <Text style={styles.title}>
              总价<Text style={styles.unit}>(元)</Text>
            </Text>
            <Text style={styles.sum}>{hasAmount ? formatNumber(sumOf(items, amountKey)) : '/'}</Text>
          </Row>
        )}
      </View>
    </FormRow>
  );
}

const toColumn = ({ label, dataIndex, width = 80, align, comConfig }: InvoiceColumn): TableColumn => ({
  title: label,
  dataIndex,
  width,
  align,
  render: (value) => (value ? withUnit(value, comConfig?.unit) : '/'),
});

const styles = StyleSheet.create({
  label: { paddingHorizontal: spaces.edge },
  content: { flex: 1 },
  total: {
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingTop: spaces.edge,
    paddingHorizontal: spaces.edge,
  },
  title: { fontSize: fontSizes.body },
  unit: { fontSize: fontSizes.small },
  sum: { fontSize: fontSizes.title, fontFamily: DINProMediumFont },
});
