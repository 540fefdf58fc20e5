import { StyleSheet, View } from 'react-native';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { whiteColor } from '~/theme/colors';
import { CompareNum } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';
import { CellText, column, figureColumn, fixedColumn } from '../parts/columns';
import { type Fields, textOf } from '../parts/values';

const budgetColor = '#FF6F18';

type ContractLine = Fields<
  'origin' | 'source' | 'consumption' | 'surplusAvailableQuantity' | 'unitPriceTax' | 'actualPrice'
>;

function budgetMarkerOf({ origin, source }: ContractLine) {
  if (origin !== 1) return undefined;
  if (source === 1) return '预算内';
  return source === 2 || source === 3 ? '预算外' : undefined;
}

/** Small lines that only a line inside the budget has. */
type Notes = (line: ContractLine) => string[];

const noted = (notes?: Notes) => (value: unknown, line: ContractLine) => (
  <>
    <CellText>{textOf(value)}</CellText>
    {budgetMarkerOf(line) === '预算内' &&
      notes?.(line).map((note) => (
        <Text key={note} style={styles.note}>
          {note}
        </Text>
      ))}
  </>
);

/** The first column of a contract's list: the name under the line's budget marker. */
export const markedColumn = (title: string, dataIndex: string, notes?: Notes) =>
  fixedColumn(title, dataIndex, 150, {
    render: (value, line) => {
      const marker = budgetMarkerOf(line);
      return (
        <>
          {marker && <Text style={styles.marker}>{marker}</Text>}
          <View style={marker && styles.marked}>{noted(notes)(value, line)}</View>
        </>
      );
    },
  });

const budgetCount: Notes = (line) => [`预算量：${line.consumption || '--'}`];
const surplus: Notes = (line) => [`剩余可采购量：${line.surplusAvailableQuantity || '--'}`];

interface ColumnOptions {
  /** A contract's change names no brands, and compares with a budget price of 0 too. */
  isChange?: boolean;
}

const brand = ({ isChange }: ColumnOptions) => (isChange ? [] : [column('品牌', 'brand', 125)]);

export const getFrameColumns = (options: ColumnOptions = {}): TableColumn[] => [
  markedColumn('材料类目', 'materialName', budgetCount),
  ...brand(options),
  figureColumn('数量', 'quantity', 125),
  figureColumn('合计价格', 'totalPriceTax', 125),
  column('备注', 'remark', 125),
];

export function getMeterialColumns(options: ColumnOptions = {}): TableColumn[] {
  const prices: Notes = ({ unitPriceTax, actualPrice }) => {
    const over = actualPrice || options.isChange ? CompareNum(unitPriceTax, actualPrice) : null;
    return [`超价：${formatNumber(over) || '--'}`, `预算价：${formatNumber(actualPrice) || '--'}`];
  };
  return [
    markedColumn('物料名称', 'materialName', budgetCount),
    ...brand(options),
    column('规格型号', 'specification', 125),
    column('单位', 'unit', 125),
    figureColumn('本期合同量', 'quantity', 130, { render: noted(surplus) }),
    figureColumn('本期采购价', 'unitPriceTax', 125, { render: noted(prices) }),
    figureColumn('采购价合计', 'totalPriceTax', 125),
    column('备注', 'remark', 125),
  ];
}

export const ContractMaterialColumns = { getFrameColumns, getMeterialColumns };

const styles = StyleSheet.create({
  marker: {
    position: 'absolute',
    top: 0,
    right: 0,
    overflow: 'hidden',
    paddingHorizontal: 4,
    paddingVertical: 1,
    borderTopLeftRadius: 6,
    borderBottomRightRadius: 6,
    fontSize: 10,
    fontWeight: 'bold',
    color: whiteColor,
    backgroundColor: budgetColor,
  },
  marked: { paddingTop: 8 },
  note: { marginTop: 2, fontSize: 11, color: budgetColor },
});
