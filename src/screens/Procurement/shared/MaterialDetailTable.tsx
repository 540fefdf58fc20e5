import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import type { FormRowProps } from '~/components/form/FormRow';
import type { FieldComponentProps } from '~/components/form/types';
import { Row } from '~/components/layout/Row';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { ColorLabelTag } from '~/components/text/ColorLabelTag';
import { FormatNumber } from '~/components/text/FormatNumber';
import { Text } from '~/components/text/Text';
import { CompareNumberInput } from '~/screens/Material/shared/CompareNumberInput';
import { DayCell, PictureCell, ValueCell } from '~/screens/Material/shared/cells/cells';
import type { MaterialCellProps, MaterialCells, MaterialTableColumn } from '~/screens/Material/shared/columns';
import { getTableColumns } from '~/screens/Material/shared/columns';
import { EditableMaterialNameCell } from '~/screens/Material/shared/EditableMaterialNameCell';
import { MaterialCountTitle } from '~/screens/Material/shared/MaterialCountTitle';
import type { MaterialRow } from '~/services/Material/material';
import { dividerColor, grayTextColor, primaryColor, successColor } from '~/theme/colors';
import { DINProBoldFont, fontSizes, spaces, touchSize } from '~/theme/sizes';
import { decimal, sumOf } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';
import { isEmpty } from '~/utils/objects';

const TO_BE_BOUGHT = 3;

type Rows = readonly MaterialRow[];

interface MaterialDetailTableProps
  extends FieldComponentProps<Rows | null>,
    Omit<FormRowProps, 'value' | 'label' | 'errors' | 'children'> {
  /** After the names of the materials. */
  columns?: readonly MaterialTableColumn[] | null;
  hasTotal?: boolean;
  totalTitle?: string;
  totalStyle?: StyleProp<TextStyle>;
  /** Mark materials beyond the budget, and beyond the plan. */
  hasTag?: boolean;
  hasUnplannedTag?: boolean;
  /** Tell how far each material of a plan, or of an enquiry, has come. */
  hasPlanTag?: boolean;
  hasEnquiryTag?: boolean;
  rowKey?: string | ((row: MaterialRow, index: number) => string | number);
  // Whose rows these are. Their figures come with the record, so the table asks for none.
  businessType?: string;
  businessId?: string | null;
  projectId?: string | null;
  supplierId?: string | null;
}

/** The materials of a record, only to be read. */
export default function MaterialDetailTable({
  value,
  columns,
  hasTotal,
  totalTitle = '总价(元)',
  totalStyle,
  hasTag = false,
  hasUnplannedTag,
  hasPlanTag,
  hasEnquiryTag,
  rowKey,
  label,
  titleExtra,
  isTable,
  extraStyle,
}: MaterialDetailTableProps) {
  const rows = Array.isArray(value) ? (value as Rows).filter(Boolean) : [];
  const name: TableColumn<MaterialRow> = {
    title: () => <MaterialCountTitle count={rows.length} />,
    width: 130,
    fixed: true,
    render: (_, data) => (
      <EditableMaterialNameCell
        data={data}
        hasTag={hasTag}
        hasUnplannedTag={hasUnplannedTag}
        placeholder="-"
        tags={
          <>
            {hasPlanTag && data.status === TO_BE_BOUGHT && <ColorLabelTag labelText="待采购" color={primaryColor} />}
            {hasEnquiryTag && String(data.isAppoint) === '1' && (
              <ColorLabelTag labelText="已选定" color={successColor} />
            )}
          </>
        }
      />
    ),
  };
  const plain = columns?.map((column) => ({ ...column, required: false }));
  const others = getTableColumns(plain, { cells, editable: false, isFilled: () => true, onChange: () => {} });

  return (
    <View style={[isTable && styles.cell, extraStyle]}>
      {label || titleExtra ? (
        <Row style={styles.heading}>
          <Text style={styles.label}>{label}</Text>
          {titleExtra}
        </Row>
      ) : null}
      <DataTable columns={[name, ...others]} dataSource={rows} rowKey={rowKey ?? ((_, index) => index)} />
      {hasTotal && (
        <Row style={styles.total}>
          <Text style={styles.label}>{totalTitle}</Text>
          <FormatNumber
            value={rows.some(isPriced) ? sumOf(rows, amountOf) : undefined}
            noneText="-"
            style={[styles.sum, totalStyle]}
          />
        </Row>
      )}
    </View>
  );
}

/** Materials that wait for their prices have no total yet, and not one of 0. */
const isPriced = ({ totalPrice, subtotal, price }: MaterialRow) => ![totalPrice, subtotal, price].every(isEmpty);

const amountOf = (row: MaterialRow) =>
  row.totalPrice ??
  row.subtotal ??
  decimal(row.price)
    .times(decimal(row.calledCount ?? row.consumption))
    .toNumber();

const PlainCell = ({ value }: MaterialCellProps) => <ValueCell value={value} placeholder="-" />;

const cells: MaterialCells = {
  default: PlainCell,
  amount: (cell: MaterialCellProps) => <PlainCell {...cell} value={formatNumber(cell.value, '0,0.[0000]')} />,
  numberCompareText: (cell: MaterialCellProps) => <CompareNumberInput {...cell} placeholder="-" />,
  selectDate: (cell: MaterialCellProps) => <DayCell {...cell} isDetail />,
  imagePicker: PictureCell,
};

const styles = StyleSheet.create({
  cell: { borderBottomWidth: 1, borderColor: dividerColor },
  heading: {
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spaces.s,
    minHeight: touchSize,
    paddingHorizontal: spaces.edge,
  },
  label: { fontSize: fontSizes.body, color: grayTextColor },
  total: { alignItems: 'center', justifyContent: 'space-between', padding: spaces.edge },
  sum: { fontFamily: DINProBoldFont, fontSize: fontSizes.title },
});
