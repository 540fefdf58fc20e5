import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { StockQuantityInput } from '~/components/controls/StockQuantityInput';
import { FieldRow, type FieldRowProps } from '~/components/form/FieldRow';
import type { FieldComponentProps } from '~/components/form/types';
import { useFollowing } from '~/components/hooks/useFollowing';
import { TableBox } from '~/components/layout/Frames';
import { Row } from '~/components/layout/Row';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { ColumnTitle } from '~/screens/Material/shared/ColumnTitle';
import { MaterialCountTitle } from '~/screens/Material/shared/MaterialCountTitle';
import { MaterialNameCell } from '~/screens/Material/shared/MaterialNameCell';
import type { MaterialRow } from '~/services/Material/material';
import { useStores } from '~/stores/useStores';
import { dangerColor, grayTextColor, placeholderTextColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { CompareNum, calcTotal, clearNoNumDot, isPositive } from '~/utils/amounts';
import { quietly } from '~/utils/quietly';
import { formatSum } from './reimbursements';

interface SporadicMaterialRowsProps
  extends FieldComponentProps<readonly MaterialRow[] | null>,
    Omit<FieldRowProps, 'value' | 'label' | 'errors' | 'children' | 'onPress'> {
  /** False only shows the rows. */
  edit?: boolean;
}

/** The materials of a small purchase with what they cost. */
export default function SporadicMaterialRows({ value, onChange, edit = true, ...row }: SporadicMaterialRowsProps) {
  const { piecemealStore } = useStores();
  const rows = (value ?? []).map(withCost);

  useEffect(() => {
    // Without an answer only budgeted materials are offered.
    if (edit) quietly(piecemealStore.fetchChannel());
  }, [edit, piecemealStore]);

  const select = () =>
    navigate('SelectMaterial', {
      tabKeys: String(piecemealStore.channelResult) === 'true' ? ['wait', 'budget'] : ['budget'],
      initSelectList: JSON.stringify(rows),
      callBack: (chosen) => onChange?.(chosen.map(withCost)),
    });

  const figureColumn = (
    title: string,
    key: 'count' | 'price',
    unitOf: (one: MaterialRow) => string | null | undefined,
  ) => ({
    title: () => <ColumnTitle title={title} required />,
    dataIndex: key,
    width: edit ? 82 : 62,
    render(figure: MaterialRow['count'], one: MaterialRow, index: number) {
      if (!edit) return `${figure ?? ''}${unitOf(one) ?? ''}`;
      if (!one.materialName) return null;
      const change = (text: string) =>
        onChange?.(rows.map((other, at) => (at === index ? withCost({ ...one, [key]: text, isApply: 1 }) : other)));
      return (
        <>
          <FigureInput value={figure} onChange={change} label={`${one.materialName}${title}`} />
          {key === 'count' ? <Excess row={one} unit={unitOf(one) ?? undefined} /> : <LastPrice row={one} />}
        </>
      );
    },
  });

  const columns: TableColumn<MaterialRow>[] = [
    {
      title: () => <MaterialCountTitle count={rows.length} required />,
      dataIndex: 'materialName',
      flex: 1,
      render: (name, one, index) =>
        name ? (
          <MaterialNameCell
            data={one}
            hasTag={String(one.origin) === '2'}
            onClose={edit ? () => onChange?.(rows.filter((_, at) => at !== index)) : undefined}
          />
        ) : (
          <TouchableOpacity style={styles.select} onPress={select} accessibilityRole="button">
            <Text style={styles.placeholder}>选择材料</Text>
            <ChevronDown size={18} color={placeholderTextColor} />
          </TouchableOpacity>
        ),
    },
    figureColumn('数量', 'count', unitOf),
    figureColumn('单价(元)', 'price', () => '元'),
    ...(edit
      ? []
      : [{ title: '小计', dataIndex: 'procurementPrice', width: 62, render: (cost: number) => `${cost}元` }]),
  ];

  return (
    <FieldRow {...row} inline={false}>
      <View style={styles.content}>
        <TableBox style={styles.table}>
          <DataTable
            columns={columns}
            dataSource={edit ? [...rows, {}] : rows}
            rowKey="supplierMaterial"
            hasEmpty={false}
            scrollX={false}
          />
        </TableBox>
        {!edit && (
          <Text style={styles.total}>
            合计：{rows.length}种材料；<Text style={styles.sum}>{formatSum(rows, 'procurementPrice') ?? '0.00'}</Text>元
          </Text>
        )}
      </View>
    </FieldRow>
  );
}

const withCost = (row: MaterialRow) => ({ ...row, procurementPrice: calcTotal(row, ['count', 'price']) ?? 0 });

const unitOf = ({ unitName, unit }: MaterialRow) => unitName || unit;

interface FigureInputProps {
  value: MaterialRow['count'];
  onChange: (text: string) => void;
  label: string;
}

/** Empty to type into; the row gets what is typed as soon as it is a number above 0. */
function FigureInput({ value, onChange, label }: FigureInputProps) {
  const [text, setText] = useFollowing(value);
  return (
    <StockQuantityInput
      value={text}
      keyboardType="numeric"
      accessibilityLabel={label}
      onFocus={() => setText('')}
      onBlur={() => setText(value)}
      onChange={(typed) => {
        const figure = clearNoNumDot(typed);
        setText(figure);
        if (!figure || isPositive(figure)) onChange(figure);
      }}
    />
  );
}

function Excess({ row, unit }: { row: MaterialRow; unit?: string }) {
  const excess = CompareNum(row.count, row.applyCount);
  if (!unit || !excess) return null;
  return (
    <Row style={styles.notes}>
      <Text style={[styles.note, styles.excess]}>{excess > 0 ? `超出预算${excess}` : ''}</Text>
      <Text style={styles.note}>{unit}</Text>
    </Row>
  );
}

const LastPrice = ({ row }: { row: MaterialRow }) =>
  row.purchasePrice ? <Text style={styles.note}>上次采购价{String(row.purchasePrice)}元</Text> : null;

const styles = StyleSheet.create({
  content: { flex: 1 },
  table: { marginHorizontal: 0 },
  select: { flexDirection: 'row', alignItems: 'center', minHeight: touchSize },
  placeholder: { fontSize: fontSizes.body, color: placeholderTextColor },
  notes: { justifyContent: 'space-between' },
  note: { fontSize: fontSizes.small, color: grayTextColor },
  excess: { flexShrink: 1, color: dangerColor },
  total: { paddingVertical: spaces.s, fontSize: fontSizes.note, textAlign: 'right' },
  sum: { fontSize: 20, fontWeight: 'bold', color: dangerColor },
});
