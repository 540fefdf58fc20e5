import { observer } from 'mobx-react-lite';
import { useMemo, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { FormRowProps } from '~/components/form/FormRow';
import type { FieldComponentProps } from '~/components/form/types';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useStable } from '~/components/hooks/useStable';
import type { TableColumn } from '~/components/table/tableProps';
import { navigate } from '~/navigation/navigate';
import type { MaterialRow } from '~/services/Material/material';
import { confirm } from '~/utils/feedback';
import { getSubject, SubjectCell, tableCells, tableDetailCells } from './cells/tableCells';
import { getTableColumns, type MaterialTableColumn } from './columns';
import { EditableMaterialNameCell } from './EditableMaterialNameCell';
import { MaterialCountTitle } from './MaterialCountTitle';
import { type BatchAction, dayAction, MaterialTable } from './MaterialTable';
import { OverQuantityDetailModal } from './OverQuantityDetailModal';
import type { ChosenSubject, MaterialSelectParams } from './pickerParams';
import { useMaterialPicker } from './rowModel/useMaterialPicker';
import { keyOfRow, makeEmptyRow, placeOf, withMember } from './rows';

type Rows = readonly MaterialRow[];

export interface EditableMaterialTableProps
  extends FieldComponentProps<Rows | null>,
    Omit<FormRowProps, 'value' | 'label' | 'errors' | 'children'> {
  columns?: readonly MaterialTableColumn[] | null;
  /** How the picker is opened. */
  materialOrigins?: MaterialSelectParams;
  /** The materials come from one supplier, who has to be chosen first. */
  isSupplier?: boolean;
  /** A tap on a material shows how much of it is budgeted, contracted and received. */
  isShowData?: boolean;
  /** The project's way of budgeting; with any but "1" nothing counts as beyond the budget. */
  budgetOrigin?: string | number;
  /** Whether materials can be picked, and taken away. */
  hasSelectMaterial?: boolean;
  isMaterialClose?: boolean;
  /** Offers to set the arrival date, or the cost category, of several materials at once. */
  hasSettingDate?: boolean;
  hasSettingSubject?: boolean;
  /** Marks quantities beyond what may be applied for. */
  hasLimit?: boolean;
  hasSideBorder?: boolean;
  autoTableStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
}

/** Picked materials, with what the document says of each filled in place. */
export default observer(function EditableMaterialTable({
  value,
  onChange,
  columns,
  materialOrigins,
  isSupplier,
  isShowData,
  budgetOrigin = 1,
  hasSelectMaterial = true,
  isMaterialClose = true,
  hasSettingDate = columns?.some(({ type }) => type === 'selectDate'),
  hasSettingSubject,
  hasLimit = true,
  hasSideBorder,
  autoTableStyle,
  disabled = false,
  isDetail = false,
  ...row
}: EditableMaterialTableProps) {
  const { projectId } = useFormProject(materialOrigins);
  const [shown, setShown] = useState<{ isOpen: boolean; data?: MaterialRow }>({ isOpen: false });
  const rows = useMemo(() => (value ?? []).filter(isMaterial), [value]);
  const isEdit = !disabled && !isDetail;

  const picker = useMaterialPicker(rows, { isSupplier, materialOrigins }, (picked) => {
    const now = Date.now();
    const keyed = picked.map((one, index) => ({ ...one, tempId: one.tempId ?? now + index }));
    onChange?.(keyed.length ? keyed : [makeEmpty()]);
  });
  const change = useStable((indexes: readonly number[], changes: MaterialRow) =>
    onChange?.(withMember(rows, indexes, changes)),
  );
  const getRows = useStable(() => rows) as () => Rows;
  const remove = useStable((row: MaterialRow) => {
    confirm('确认删除当前行么？', undefined, { isDanger: true }).then(
      () => {
        const now = getRows();
        const place = placeOf(now, row);
        const rest = now.filter((_, at) => at !== place);
        onChange?.(rest.length ? rest : [makeEmpty()]);
      },
      () => {},
    );
  });
  const press = useStable((data: MaterialRow) => {
    if (isMaterial(data)) setShown({ isOpen: true, data });
    else picker.select();
  });

  const canSelect = isEdit && hasSelectMaterial;
  const canRemove = isEdit && isMaterialClose;
  const hasTag = String(budgetOrigin) === '1';
  const tableColumns = useMemo((): TableColumn<MaterialRow>[] => {
    const drawn = columns?.map((column): MaterialTableColumn => {
      if (column.type !== 'selectSubject') return { ...column, comConfig: { hasLimit, ...column.comConfig } };
      const render: MaterialTableColumn['render'] = (_, data, index) =>
        isFilled(data) && (
          <SubjectCell
            data={data}
            editable={isEdit}
            projectId={projectId}
            onChange={(subject) => change([index], subject)}
          />
        );
      return { ...column, render };
    });
    return [
      {
        title: () => <MaterialCountTitle count={rows.length} />,
        width: 130,
        fixed: true,
        render: (_, data) => (
          <EditableMaterialNameCell
            data={data}
            hasTag={hasTag}
            placeholder={canSelect ? '选择材料' : '/'}
            onPress={(isMaterial(data) ? isShowData : canSelect) ? () => press(data) : undefined}
            onDelete={canRemove ? () => remove(data) : undefined}
          />
        ),
      },
      ...getTableColumns(drawn, {
        cells: isDetail ? tableDetailCells : tableCells,
        editable: isEdit,
        isFilled,
        onChange: (key, next, index) => change([index], { [key]: next }),
      }),
    ];
  }, [
    columns,
    rows.length,
    hasLimit,
    hasTag,
    canSelect,
    canRemove,
    isShowData,
    isDetail,
    isEdit,
    projectId,
    change,
    remove,
    press,
  ]);

  const subjectAction: BatchAction = {
    text: '设置科目',
    run: (indexes) =>
      new Promise((resolve) => {
        const callBack = ([subject]: ChosenSubject[]) => {
          if (subject) change(indexes, getSubject({ ...subject, parentItem: undefined }));
          resolve(Boolean(subject));
        };
        navigate('SelectSubject', { projectId, isSingle: true, maxDepth: 1, callBack });
      }),
  };
  const batch = [
    ...(hasSettingDate ? [dayAction((indexes, arrivalDate) => change(indexes, { arrivalDate }))] : []),
    ...(hasSettingSubject ? [subjectAction] : []),
  ];

  return (
    <MaterialTable
      row={row}
      rows={rows.length ? rows : noMaterial}
      filledCount={rows.length}
      columns={tableColumns}
      rowKey={keyOfRow}
      hasSideBorder={hasSideBorder}
      style={autoTableStyle}
      batch={isEdit ? batch : undefined}
      onSelect={canSelect ? picker.select : undefined}
    >
      <OverQuantityDetailModal
        visible={shown.isOpen}
        data={shown.data}
        onClose={() => setShown((last) => ({ ...last, isOpen: false }))}
      />
    </MaterialTable>
  );
});

const isFilled = ({ supplierMaterial }: MaterialRow) => Boolean(supplierMaterial);
const isMaterial = (row: MaterialRow) => isFilled(row) || Boolean(row.materialName);

const noMaterial = [{}];

/** Keeps the table from being without rows; documents leave it out by its mark. */
const makeEmpty = (): MaterialRow => ({ ...makeEmptyRow(), isShowEmptyTable: true });
