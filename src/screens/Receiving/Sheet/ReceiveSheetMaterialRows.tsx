import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import MaterialSpecTable, { type MaterialSpecColumn } from '~/screens/Approval/Views/shared/MaterialSpecTable';
import { SheetLine } from '~/screens/Machinery/shared/SheetRows';
import type { MaterialTableColumn } from '~/screens/Material/shared/columns';
import EditableMaterialTable from '~/screens/Material/shared/EditableMaterialTable';
import type { MaterialRow } from '~/services/Material/material';
import { spaces } from '~/theme/sizes';

const typed = { placeholder: '请输入' };
const figure = { ...typed, keyboardType: 'numeric' };

const columns: readonly MaterialTableColumn[] = [
  {
    label: '数量',
    type: 'singleInput',
    dataIndex: 'receiptCount',
    width: 100,
    required: true,
    comConfig: { ...figure, calledCount: true },
  },
  {
    label: '单价(元)',
    type: 'singleInput',
    dataIndex: 'price',
    width: 90,
    required: true,
    comConfig: { ...figure, unit: '元' },
  },
  { label: '科目', type: 'selectSubject', dataIndex: 'subjectName', width: 114, required: true },
  { label: '明细', type: 'countDetail', dataIndex: 'receiptCountDetails', width: 80 },
  { label: '品牌', type: 'singleInput', dataIndex: 'brand', width: 68, comConfig: typed },
  {
    label: '备注',
    type: 'textarea',
    dataIndex: 'remark',
    width: 200,
    comConfig: { ...typed, maxLength: 200, bordered: true },
  },
];

const readColumns = columns.map(
  ({ label, dataIndex, width, type, comConfig }): MaterialSpecColumn => ({
    label,
    dataIndex,
    width,
    type: comConfig?.keyboardType ?? type,
    unit: comConfig?.unit,
  }),
);

const tabKeys = ['common', 'contract', 'history', 'budget'] as const;

interface ReceiveSheetMaterialRowsProps {
  isEdit: boolean;
  /** Materials can be added and taken away. */
  canUpdata: boolean;
  projectId?: string;
  supplierId?: string;
  budgetOrigin?: string | number;
  showData?: readonly MaterialRow[] | null;
  onChange: (items: readonly MaterialRow[]) => void;
}

export const ReceiveSheetMaterialRows = memo(function ReceiveSheetMaterialRows({
  isEdit,
  canUpdata,
  projectId,
  supplierId,
  budgetOrigin,
  showData,
  onChange,
}: ReceiveSheetMaterialRowsProps) {
  return (
    <SheetLine title="材料明细" isEdit={isEdit} vertical>
      <View style={[styles.table, !(isEdit && canUpdata) && styles.last]}>
        {isEdit ? (
          <EditableMaterialTable
            {...edgeToEdge}
            isTable
            isShowData
            hasSettingSubject
            columns={columns}
            value={showData}
            onChange={(rows) => onChange((rows ?? []).filter((row) => !row.isShowEmptyTable))}
            hasSelectMaterial={canUpdata}
            isMaterialClose={canUpdata}
            isSupplier={!canUpdata}
            materialOrigins={{ isShowAdd: true, tabKeys, projectId, supplierId, status: 0 }}
            budgetOrigin={budgetOrigin}
          />
        ) : (
          <MaterialSpecTable {...edgeToEdge} columns={readColumns} value={showData} materialOrigin={budgetOrigin} />
        )}
      </View>
    </SheetLine>
  );
});

const styles = StyleSheet.create({
  table: { marginHorizontal: -spaces.s },
  /** Without a button below it, the table's last line is the row's. */
  last: { marginBottom: -spaces.edge - 1 },
  flush: { paddingHorizontal: 0, paddingVertical: 0 },
});

const edgeToEdge = { hasSideBorder: false, noBorder: true, extraStyle: styles.flush };
