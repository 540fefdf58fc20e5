import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FormRow, type FormRowProps } from '~/components/form/FormRow';
import InputRow from '~/components/form/fields/InputRow';
import { DataTable } from '~/components/table/DataTable';
import { Text } from '~/components/text/Text';
import type { MaterialRow } from '~/services/Material/material';
import { dividerColor, grayTextColor, normalColor, noteColor, placeholderTextColor } from '~/theme/colors';
import { sumOf } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';
import { type Fields, type List, listOf, textOf } from '../parts/values';
import { nameColumn, type QuotedColumn, toTableColumn } from '../purchasing/quotedColumns';

export { type QuotedColumn, toTableColumn };

type QuotedRow = MaterialRow & Fields<'subtotal'>;

interface EnquiryMaterialFormProps extends Omit<FormRowProps, 'value' | 'children'> {
  value?: List<QuotedRow>;
  columns?: readonly QuotedColumn[];
  containerStyle?: StyleProp<ViewStyle>;
  hasSideBorder?: boolean;
  hasTag?: boolean;
  /** Stands in place of the total. */
  totalPlaceholder?: string;
  totalTextColor?: string;
}

/** A single subtotal stays as it came. */
function totalOf(rows: readonly QuotedRow[]) {
  const subtotals = rows.map((row) => textOf(row.subtotal)).filter(Boolean);
  return subtotals.length > 1 ? formatNumber(sumOf(subtotals), '0.00') : subtotals[0];
}

/** The materials that an enquiry asks to be quoted, and what they come to. */
export default function EnquiryMaterialForm({
  value,
  columns = [],
  containerStyle,
  hasSideBorder,
  hasTag,
  totalPlaceholder,
  totalTextColor = normalColor,
  ...row
}: EnquiryMaterialFormProps) {
  const rows = listOf(value);
  const note = <Text style={styles.note}>{`(共${value ? rows.length : ''}种材料需要报价)`}</Text>;
  return (
    <FormRow
      {...row}
      inline={false}
      titleExtra={note}
      leftStyle={[styles.label, row.leftStyle]}
      extraStyle={[styles.block, row.extraStyle]}
    >
      <View style={styles.content}>
        {row.label ? null : <View style={styles.alone}>{note}</View>}
        <DataTable
          columns={[nameColumn(nameTitle, hasTag), ...columns.map(toTableColumn)]}
          dataSource={rows}
          hasSideBorder={hasSideBorder}
          style={containerStyle}
        />
        <InputRow
          label="总价(元)"
          isTable
          editable={false}
          textColor={totalPlaceholder ? placeholderTextColor : totalTextColor}
          value={totalPlaceholder || totalOf(rows)}
        />
      </View>
    </FormRow>
  );
}

/** The name by which inquiries know it. */
export const EnquiryMaterialTable = EnquiryMaterialForm;

const nameTitle = () => <Text style={styles.title}>名称/规格</Text>;

const styles = StyleSheet.create({
  block: { paddingBottom: 0, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: dividerColor },
  label: { paddingLeft: 12 },
  title: { fontSize: 14, color: grayTextColor },
  content: { flex: 1 },
  alone: { paddingVertical: 8 },
  note: { marginLeft: 4, fontSize: 13, color: noteColor },
});
