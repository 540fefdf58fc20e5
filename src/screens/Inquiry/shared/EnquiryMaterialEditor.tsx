import Lock from 'lucide-react-native/icons/lock';
import { useEffect, useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FormRow, type FormRowProps } from '~/components/form/FormRow';
import DetailRow from '~/components/form/fields/DetailRow';
import type { FieldComponentProps, FieldValue } from '~/components/form/types';
import { useStable } from '~/components/hooks/useStable';
import { DataTable } from '~/components/table/DataTable';
import { TwoLineDateCell } from '~/components/table/TwoLineDateCell';
import type { TableColumn } from '~/components/table/tableProps';
import { CellInput } from '~/screens/Material/shared/CellInput';
import { ColumnTitle } from '~/screens/Material/shared/ColumnTitle';
import type { MaterialTableColumn } from '~/screens/Material/shared/columns';
import { MaterialNameCell } from '~/screens/Material/shared/MaterialNameCell';
import { withRow } from '~/screens/Material/shared/rows';
import type { MaterialRow } from '~/services/Material/material';
import { grayTextColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { calcTotal, clearNoNumDot, sumOf } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';

type Rows = readonly MaterialRow[];

interface EnquiryMaterialEditorProps
  extends FieldComponentProps<Rows | null>,
    Omit<FormRowProps, 'value' | 'label' | 'errors' | 'children'> {
  columns?: readonly (MaterialTableColumn & Omit<TableColumn, 'title' | 'render'>)[] | null;
  autoTableStyle?: StyleProp<ViewStyle>;
  /** Of what is typed. */
  textColor?: string;
  onChangeTotal?: (total?: number | string) => void;
}

/** The prices that a supplier quotes for the materials of an enquiry. */
export default function EnquiryMaterialEditor({
  value,
  onChange,
  columns,
  autoTableStyle,
  textColor = normalColor,
  onChangeTotal,
  ...row
}: EnquiryMaterialEditorProps) {
  const rows = useMemo(
    () => (value ?? []).map((one) => ({ ...withSubtotal(one), tempId: one.id ?? one.supplierMaterial ?? undefined })),
    [value],
  );
  const total = getTotal(rows);
  const reportTotal = useStable(onChangeTotal);
  useEffect(() => {
    reportTotal(total);
  }, [total, reportTotal]);

  const change = useStable((key: string, text: string, index: number) => {
    const changed = { ...rows[index], [key]: text };
    const isFactor = FACTORS.includes(key);
    onChange?.(withRow(rows, index, isFactor ? withSubtotal({ ...changed, subtotal: undefined }) : changed));
  });
  const tableColumns = useMemo(
    (): TableColumn<MaterialRow>[] => [
      {
        title: '材料/规格',
        dataIndex: 'name',
        width: 126,
        fixed: 'left',
        align: 'flex-start',
        render: (_, data) => <MaterialNameCell data={data} hasTag={false} />,
      },
      ...(columns ?? []).map(({ label, type, required, comConfig, ...column }) => ({
        width: type === 'singleInput' ? 110 : 80,
        ...column,
        title: () => <ColumnTitle title={label} required={required} />,
        render(cell: FieldValue, data: MaterialRow, index: number) {
          if (type !== 'singleInput' && type !== 'textarea' && type !== 'date') return String(cell ?? '');
          if (!data.supplierMaterial) return null;
          if (type === 'date') return cell && cell !== 'null' ? <TwoLineDateCell date={cell} /> : null;
          if (type === 'singleInput' && comConfig?.isLock && ['1', '3'].includes(String(data.status))) {
            return <LockedCell value={cell} />;
          }
          const isNumber = comConfig?.keyboardType === 'numeric';
          return (
            <CellInput
              value={cell || ''}
              onChange={(text) => change(column.dataIndex, isNumber ? clearNoNumDot(text) : text, index)}
              placeholder={type === 'singleInput' ? '请输入' : undefined}
              keyboardType={comConfig?.keyboardType}
              multiline={type === 'textarea' || !isNumber}
              accessibilityLabel={`${data.name ?? data.materialName ?? ''}${label ?? ''}`}
              style={[{ color: textColor }, isNumber && styles.number]}
            />
          );
        },
      })),
    ],
    [columns, textColor, change],
  );

  return (
    <FormRow {...row} inline={false}>
      <View style={styles.content}>
        <DataTable
          columns={tableColumns}
          dataSource={rows}
          rowKey="tempId"
          hasSideBorder={false}
          hasEmpty={false}
          style={autoTableStyle}
        />
        <DetailRow
          label="总价(元)"
          value={total}
          placeholder=""
          isDetail={false}
          isTable
          noBorder={false}
          extraStyle={styles.total}
        />
      </View>
    </FormRow>
  );
}

/** A price that was agreed on can't be changed any more. */
const LockedCell = ({ value }: { value: FieldValue }) => (
  <View style={styles.locked} accessible accessibilityLabel={`已锁定 ${value ?? ''}`}>
    <Lock size={25} color={whiteColor} style={styles.lock} />
    <CellInput value={value || ''} editable={false} style={styles.lockedText} />
  </View>
);

const FACTORS = ['quotePrice', 'consumption'];

const withSubtotal = (row: MaterialRow): MaterialRow =>
  FACTORS.every((key) => row[key]) ? { ...row, subtotal: formatNumber(calcTotal(row, FACTORS), '0.00') } : row;

/** One subtotal alone stays as the service wrote it. */
function getTotal(rows: Rows) {
  const priced = rows.filter(({ subtotal }) => subtotal);
  if (priced.length < 2) return priced[0]?.subtotal ?? undefined;
  return formatNumber(sumOf(priced, 'subtotal'), '0.00');
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  total: { borderBottomColor: grayTextColor },
  number: { textAlign: 'right' },
  // Fills the cell.
  locked: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    minHeight: 44,
    marginVertical: -10,
    marginHorizontal: -5,
    paddingHorizontal: 5,
    backgroundColor: primaryColor,
  },
  lock: { position: 'absolute', top: 0, left: 0 },
  lockedText: { color: whiteColor, textAlign: 'right' },
});
