import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { StockQuantityInput } from '~/components/controls/StockQuantityInput';
import { DataTable } from '~/components/table/DataTable';
import type { RowSelection, TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { MaterialCountTitle } from '~/screens/Material/shared/MaterialCountTitle';
import { MaterialNameCell } from '~/screens/Material/shared/MaterialNameCell';
import { OverQuantityDetailModal } from '~/screens/Material/shared/OverQuantityDetailModal';
import type { MaterialRow } from '~/services/Material/material';
import { placeholderTextColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { clearNoNumDot } from '~/utils/amounts';
import { formatDate } from '~/utils/date';
import { type Counts, isAbnormal } from './applicationRules';

interface ApplicationTableProps {
  rows: readonly MaterialRow[];
  counts: Counts;
  /** Whether the project compares quantities with its budget. */
  isInner: boolean;
  /** Without these the table is only read. */
  edit?: {
    onCount: (row: MaterialRow, index: number, text: string) => void;
    onDate: (row: MaterialRow, index: number) => void;
    onDelete: (row: MaterialRow) => void;
    onBatch: () => void;
  };
  /** While rows are being chosen to get one date. */
  batch?: RowSelection;
}

/** The materials of an application with their quantities and dates. */
export function ApplicationTable({ rows, counts, isInner, edit, batch }: ApplicationTableProps) {
  const [explained, setExplained] = useState<MaterialRow>();
  const rowEdit = batch ? undefined : edit;
  const figuresOf = (row?: MaterialRow) => counts[row?.supplierMaterial ?? ''];

  const columns: TableColumn<MaterialRow>[] = [
    {
      title: () => <MaterialCountTitle count={rows.length} />,
      ...(batch ? { width: 160 } : { flex: 1 }),
      render: (_, row) => (
        <MaterialNameCell data={row} hasTag={isInner} onClose={rowEdit && (() => rowEdit.onDelete(row))} />
      ),
    },
    {
      title: '申请数量',
      width: 138,
      render: (_, row, index) => (
        <StockQuantityInput
          accessibilityLabel={`${row.materialName ?? ''}申请数量`}
          value={row.applyCount}
          unit={row.unitName || row.unit}
          keyboardType="numeric"
          editable={Boolean(rowEdit)}
          showEditIcon={Boolean(rowEdit)}
          showInventory={Boolean(figuresOf(row)?.showInventory)}
          data={{ inventory: figuresOf(row)?.inventory as number }}
          isRed={isInner && isAbnormal(row, counts)}
          onAlert={() => setExplained(row)}
          onChange={(text) => rowEdit?.onCount(row, index, clearNoNumDot(text))}
        />
      ),
    },
    {
      width: 100,
      align: 'center',
      title: () => (
        <View style={styles.heading}>
          <Text style={styles.text}>进场时间</Text>
          {edit && (
            <TouchableOpacity onPress={edit.onBatch} hitSlop={14} accessibilityRole="button">
              <Text style={styles.batch}>批量设置</Text>
            </TouchableOpacity>
          )}
        </View>
      ),
      render: (_, row, index) => (
        <TouchableOpacity
          style={styles.date}
          disabled={!rowEdit}
          onPress={() => rowEdit?.onDate(row, index)}
          accessibilityRole="button"
        >
          <Text style={[styles.text, !row.arrivalDate && styles.placeholder]}>
            {row.arrivalDate ? `${formatDate(row.arrivalDate, 'YY-MM-DD')}` : edit ? '请选择' : '-'}
          </Text>
        </TouchableOpacity>
      ),
    },
  ];

  return (
    <>
      <DataTable
        rowKey="materialId"
        columns={columns}
        dataSource={rows}
        scrollX={Boolean(batch)}
        rowSelection={batch}
      />
      <OverQuantityDetailModal
        visible={Boolean(explained)}
        data={figuresOf(explained)}
        unitName={explained?.unitName || explained?.unit || undefined}
        onClose={() => setExplained(undefined)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  heading: { alignItems: 'center', paddingVertical: spaces.xs },
  text: { fontSize: 14 },
  batch: { fontSize: fontSizes.small, color: primaryColor },
  date: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', minHeight: touchSize },
  placeholder: { color: placeholderTextColor },
});
