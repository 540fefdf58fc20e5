import { useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FormRow, type FormRowProps } from '~/components/form/FormRow';
import ImagePickerField from '~/components/form/fields/ImagePickerField';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { MaterialNameCell } from '~/screens/Material/shared/MaterialNameCell';
import { OverQuantityDetailModal } from '~/screens/Material/shared/OverQuantityDetailModal';
import type { MaterialRow } from '~/services/Material/material';
import { dangerColor, grayTextColor, normalColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { CompareNum } from '~/utils/amounts';

export interface StockColumn extends TableColumn<MaterialRow> {
  label?: string;
  /** "numeric", "imagePicker" or "radioButton"; any other shows the value as it is. */
  type?: string;
  unit?: string;
}

interface StockMaterialTableProps extends Omit<FormRowProps, 'value' | 'children'> {
  value?: readonly MaterialRow[] | null;
  /** After the material. */
  columns?: readonly StockColumn[] | null;
  /** Shown as it is given. */
  total?: number | string | null;
  /** The materials stay in sight while the other columns scroll. */
  fixed?: boolean;
  /** A tap on a material shows how much of it is budgeted, contracted and received. */
  isAside?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The materials of a saved stock document, and what they come to. */
export function StockMaterialTable({
  value,
  columns,
  total,
  fixed = true,
  isAside = false,
  containerStyle,
  ...row
}: StockMaterialTableProps) {
  const [shown, setShown] = useState<{ isOpen: boolean; data?: MaterialRow }>({ isOpen: false });
  const tableColumns = useMemo(
    (): TableColumn<MaterialRow>[] => [
      {
        title: '材料/规格',
        dataIndex: 'materialName',
        width: 106,
        fixed,
        align: 'flex-start',
        render: (_, data) => (
          <MaterialNameCell
            data={data}
            hasTag={false}
            onPress={isAside ? () => setShown({ isOpen: true, data }) : undefined}
          />
        ),
      },
      ...(columns ?? []).map(toTableColumn),
    ],
    [columns, fixed, isAside],
  );

  return (
    <FormRow {...row} inline={false}>
      <View style={styles.content}>
        <View style={[styles.frame, containerStyle]}>
          <DataTable columns={tableColumns} dataSource={value ?? []} rowKey={keyOf} hasSideBorder={false} />
        </View>
        <Text style={styles.total}>合计金额：{total ?? '-'}</Text>
        {isAside && (
          <OverQuantityDetailModal
            visible={shown.isOpen}
            data={shown.data}
            onClose={() => setShown((last) => ({ ...last, isOpen: false }))}
          />
        )}
      </View>
    </FormRow>
  );
}

/** One material may have come in with several receipts. */
const keyOf = ({ supplierMaterial }: MaterialRow, index: number) => `${supplierMaterial}-${index}`;

function toTableColumn({ label, type, unit, width = 110, render, ...column }: StockColumn): TableColumn<MaterialRow> {
  const cells: Record<string, StockColumn['render']> = {
    numeric: (count, row) => (
      <Quantity
        count={count}
        unit={unit || row.unitName || row.unit}
        limit={column.dataIndex === 'applyCount' ? row.surplusCount : undefined}
      />
    ),
    imagePicker: (files) => <ImagePickerField preview value={files} imageMaxNum={20} imageSize={pictureSize} />,
    radioButton: (answer) => (String(answer) === '0' ? '否' : '是'),
  };
  return { title: label, width, render: render ?? cells[type ?? ''], ...column };
}

const pictureSize = { width: 32, height: 32 };

type Figure = MaterialRow['count'];

function Quantity({ count, unit, limit }: { count: Figure; unit?: string | null; limit: Figure }) {
  const hasLimit = Boolean(Number(limit));
  const isOver = hasLimit && Number(CompareNum(count, limit)) > 0;
  return (
    <View style={styles.quantity}>
      <Text style={styles.count}>
        <Text style={[styles.count, { color: isOver ? dangerColor : normalColor }]}>{count ?? '-'}</Text> {unit}
      </Text>
      {hasLimit && <Text style={styles.limit}>可申请:{limit}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  frame: { marginTop: spaces.edge, borderLeftWidth: 0.5, borderRightWidth: 0.5, borderColor: '#999' },
  total: { paddingTop: spaces.edge, fontWeight: '500', textAlign: 'right' },
  quantity: { alignSelf: 'stretch', alignItems: 'flex-end' },
  count: { fontSize: 14, textAlign: 'right' },
  limit: { fontSize: 11, color: grayTextColor },
});
