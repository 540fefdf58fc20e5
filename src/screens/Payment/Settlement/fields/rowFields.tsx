import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { FieldRow } from '~/components/form/FieldRow';
import { AccentSectionHeader } from '~/components/layout/AccentSectionHeader';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ApprovalSettlementSheet } from '~/services/Payment/settlement';
import { primaryColor } from '~/theme/colors';
import { type DateValue, formatDate } from '~/utils/date';
import { FigureRow, NoRows, SheetTable, totalOf } from './frames';
import { type SheetColumn, toSheetColumn } from './sheetColumns';

interface RowFieldProps<Value> {
  label?: string;
  value?: Value | null;
}

export const SettlementTextField = ({
  label,
  value,
  onPress,
}: RowFieldProps<string | number> & { onPress?: () => void }) => (
  <FieldRow
    isTable
    noBorder={false}
    label={label}
    value={value === '' ? null : value}
    placeholder="/"
    isPrimaryValue={!!onPress}
    onPress={onPress}
  />
);

export const SettlementDateField = ({ label, value, format }: RowFieldProps<DateValue> & { format?: string }) => (
  <SettlementTextField label={label} value={formatDate(value, format) as string} />
);

export function SettlementContractField({
  label,
  value,
}: RowFieldProps<{ label?: string | null; id?: string | null }>) {
  const id = value?.label !== '无' && value?.id;
  return (
    <SettlementTextField
      label={label}
      value={value?.label}
      onPress={id ? () => navigate('ContractDetail', { id }) : undefined}
    />
  );
}

/** One category by its name, several as a table. */
export function SettlementCostCategoryField({
  label,
  value,
  columns = [],
}: RowFieldProps<Pick<ApprovalSettlementSheet, 'costCategory' | 'subjectObj'>> & { columns?: readonly TableColumn[] }) {
  const lines = value?.subjectObj ?? [];
  const isSingle = value?.costCategory === 1;
  return (
    <>
      <FieldRow isTable noBorder={false} label={label} value={isSingle ? lines[0]?.subjectName : null} placeholder="" />
      {!isSingle && lines.length > 0 && <SheetTable columns={columns} dataSource={lines} />}
    </>
  );
}

interface OtherFeesFieldProps extends RowFieldProps<readonly object[]> {
  columns?: readonly SheetColumn[];
  hasTotal?: boolean;
  totalKeys?: readonly string[];
  totalStyle?: StyleProp<TextStyle>;
}

/** Each cost adds or subtracts by its `sumSymbol`. */
export const SettlementOtherFeesField = ({
  value,
  columns = [],
  hasTotal = true,
  totalKeys = ['amount', 'sumSymbol'],
  totalStyle,
}: OtherFeesFieldProps) => (
  <>
    <AccentSectionHeader label="其他费用" isBottomBorder={false} />
    {value?.length ? (
      <>
        <SheetTable columns={columns.map(toSheetColumn)} dataSource={value} />
        {hasTotal && <FigureRow title="其他费用合计" figure={totalOf(value, totalKeys)} style={totalStyle} />}
      </>
    ) : (
      <NoRows />
    )}
  </>
);

interface Adjustment {
  name?: string | null;
  amount?: string | number | null;
  /** 1 stands for other settlements, whose ids are `receiptOrderIds`. */
  bizType?: number | null;
  receiptOrderIds?: readonly string[] | null;
  projectId?: string;
}

/** Additions for a `type` above 0, otherwise deductions. */
export const SettlementAdjustmentField = ({
  value,
  type = 0,
}: RowFieldProps<readonly Adjustment[]> & { type?: number }) => (
  <>
    <View style={styles.heading}>
      <View style={styles.dot} />
      <Text style={styles.title}>{type > 0 ? '增加项目' : '扣减项目'}</Text>
    </View>
    {value?.map(({ name, amount, bizType, receiptOrderIds, projectId }, index) => (
      <FigureRow
        key={index}
        title={name}
        figure={amount}
        onPress={
          bizType === 1
            ? () => navigate('StatementApprovalDetail', { settlementIds: [...(receiptOrderIds ?? [])], projectId })
            : undefined
        }
      />
    ))}
    {value?.length ? null : <NoRows />}
  </>
);

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingTop: 12 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: primaryColor },
  title: { fontSize: 16, fontWeight: 'bold' },
});
