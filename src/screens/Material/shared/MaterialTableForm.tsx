import { useEffect, useMemo, useRef, useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { FormRowProps } from '~/components/form/FormRow';
import type { FieldComponentProps, FieldValue } from '~/components/form/types';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useStable } from '~/components/hooks/useStable';
import type { TableColumn } from '~/components/table/tableProps';
import { MaterialBusinessType, type MaterialRow } from '~/services/Material/material';
import { useStores } from '~/stores/useStores';
import { calcListTotal } from '~/utils/amounts';
import { confirm, Toast } from '~/utils/feedback';
import { detailCells, formCells } from './cells/formCells';
import { getTableColumns, type MaterialTableColumn } from './columns';
import { EditableMaterialNameCell } from './EditableMaterialNameCell';
import { MaterialCountTitle } from './MaterialCountTitle';
import { type BatchAction, dayAction, MaterialTable } from './MaterialTable';
import type { MaterialSelectParams } from './pickerParams';
import { useMaterialPicker } from './rowModel/useMaterialPicker';
import { keyOfRow, makeEmptyRow, namedRows, placeOf, withAmount, withFigures, withMember, withRow } from './rows';
import { HandMaterialPopup } from './sheets/HandMaterialPopup';

type Rows = readonly MaterialRow[];

export interface MaterialTableFormProps
  extends FieldComponentProps<Rows | null>,
    Omit<FormRowProps, 'value' | 'label' | 'errors' | 'children'> {
  /** What is filled in for each material. */
  columns?: readonly MaterialTableColumn[] | null;
  businessType?: string;
  businessId?: string;
  /** How the picker is opened. */
  materialOrigins?: MaterialSelectParams;
  /** The materials come from one supplier, who has to be chosen first. */
  isSupplier?: boolean;
  /** The members with quantity, unit price and their product. */
  countKey?: string;
  priceKey?: string;
  amountKey?: string;
  hasTotal?: boolean;
  totalTitle?: string;
  totalStyle?: StyleProp<TextStyle>;
  onMaterialTotal?: (total?: number) => void;
  /** Said when somebody wants to type over a material that was picked. */
  materialNameHintText?: string;
  /** What the table calls its items. */
  materialNameKey?: string;
  /** Whether materials can be picked, typed by hand, and taken away. */
  hasSelectMaterial?: boolean;
  hasHandMaterial?: boolean;
  isMaterialClose?: boolean;
  /** Offers to set the date of several materials at once. */
  hasSettingDate?: boolean;
  hasSideBorder?: boolean;
  /** Of the table. */
  extraStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
}

/** The materials of a document: picked or typed by hand, and filled in place. */
export default function MaterialTableForm({
  value,
  onChange,
  columns,
  businessType,
  businessId,
  materialOrigins,
  isSupplier,
  countKey = 'calledCount',
  priceKey = 'price',
  amountKey = 'subtotal',
  hasTotal,
  totalTitle = '总价(元)',
  totalStyle,
  onMaterialTotal,
  materialNameHintText = '所选材料的信息不可修改',
  materialNameKey = '材料',
  hasSelectMaterial = true,
  hasHandMaterial = true,
  isMaterialClose = true,
  hasSettingDate,
  hasSideBorder,
  extraStyle,
  disabled = false,
  isDetail = false,
  ...row
}: MaterialTableFormProps) {
  const stores = useStores();
  const { projectId } = useFormProject(materialOrigins);
  const [edited, setEdited] = useState({ isOpen: false, index: 0 });

  const filled = useMemo(() => namedRows(value), [value]);
  // Figures may arrive while a question or a wheel is open.
  const latest = useRef(filled);
  latest.current = filled;
  const empty = useMemo(() => value?.find((one) => !namedRows([one]).length) ?? makeEmptyRow(), [value]);

  const isEdit = !disabled && !isDetail;
  const canSelect = isEdit && hasSelectMaterial;
  const canType = isEdit && hasHandMaterial;
  const rows = canSelect || canType ? [...filled, empty] : filled;
  const keys = { countKey, priceKey, amountKey };
  const sum = (list: Rows) =>
    calcListTotal(
      list.map((one) => ({ amount: one[amountKey] || 0 })),
      ['amount'],
    );

  const reportTotal = useStable((list: Rows) => onMaterialTotal?.(sum(list)));
  useEffect(() => {
    reportTotal(filled);
  }, [filled, reportTotal]);

  const take = async (picked: Rows) => {
    if (!picked.length) return onChange?.([makeEmptyRow()]);
    if (businessType === MaterialBusinessType.LEASE) return onChange?.(picked);
    const earlier = latest.current;
    const wasTyped = (one: MaterialRow, key: string) =>
      earlier.includes(one) && Boolean(columns?.some(({ dataIndex }) => dataIndex === key));
    onChange?.(picked.map((one) => withAmount(one, keys)));
    const { materialSelectedStore } = stores;
    const query = { materials: picked, projectId, supplierId: materialOrigins?.supplierId, businessType, businessId };
    const answers = await materialSelectedStore.fetchMaterialList(query).catch(() => []);
    if (!answers.length) return;
    onChange?.(withFigures(latest.current, picked, answers, wasTyped).map((one) => withAmount(one, keys)));
  };
  const picker = useMaterialPicker(filled, { isSupplier, materialOrigins, businessType, businessId }, take);

  const open = useStable((index: number) => {
    if (!canType) return picker.select();
    if (!picker.mayAdd()) return;
    const { supplierMaterial, tempId } = rows[index];
    if (supplierMaterial && !tempId) Toast.show(materialNameHintText);
    else setEdited({ isOpen: true, index });
  });
  const close = () => setEdited((last) => ({ ...last, isOpen: false }));

  const remove = useStable((index: number) => {
    const row = filled[index];
    confirm('确认删除当前行么？', undefined, { isDanger: true }).then(() => {
      close();
      const place = row ? placeOf(latest.current, row) : -1;
      if (place >= 0) onChange?.(latest.current.filter((_, at) => at !== place));
    }, ignore);
  });
  const change = useStable((key: string, next: FieldValue, index: number) => {
    const changed = { ...filled[index], [key]: next };
    onChange?.(withRow(filled, index, key === countKey || key === priceKey ? withAmount(changed, keys) : changed));
  });

  const canOpen = canSelect || canType;
  const canRemove = isEdit && isMaterialClose;
  const placeholder = canType ? `手动输入${materialNameKey}` : `选择${materialNameKey}`;
  const tableColumns = useMemo(
    (): TableColumn<MaterialRow>[] => [
      {
        title: () => <MaterialCountTitle count={filled.length} />,
        width: 130,
        fixed: true,
        render: (_, data, index) => (
          <EditableMaterialNameCell
            data={data}
            placeholder={placeholder}
            onPress={canOpen ? () => open(index) : undefined}
            onDelete={canRemove ? () => remove(index) : undefined}
          />
        ),
      },
      ...getTableColumns(columns, {
        cells: isDetail ? detailCells : formCells,
        editable: isEdit,
        isFilled: ({ materialName }) => Boolean(materialName),
        onChange: change,
      }),
    ],
    [columns, filled.length, placeholder, canOpen, canRemove, isDetail, isEdit, open, remove, change],
  );

  const dateKey = columns?.find(({ type }) => type === 'selectDate')?.dataIndex ?? 'arrivalDate';
  const batch: BatchAction[] =
    isEdit && hasSettingDate
      ? [dayAction((indexes, day) => onChange?.(withMember(latest.current, indexes, { [dateKey]: day })))]
      : [];

  return (
    <MaterialTable
      row={row}
      rows={rows}
      filledCount={filled.length}
      columns={tableColumns}
      rowKey={keyOfRow}
      hasSideBorder={hasSideBorder}
      style={extraStyle}
      total={hasTotal ? { title: totalTitle, value: sum(filled), style: totalStyle } : undefined}
      batch={batch}
      onSelect={canSelect ? picker.select : undefined}
      selectText={`选择${materialNameKey}`}
    >
      {canType && (
        <HandMaterialPopup
          {...keys}
          visible={edited.isOpen}
          onClose={close}
          info={rows[edited.index] ?? empty}
          index={edited.index}
          list={filled}
          projectId={projectId}
          columns={columns ?? []}
          onDelete={remove}
          showDelete={isMaterialClose}
          onSave={(saved) => onChange?.(withRow(latest.current, edited.index, withAmount(saved, keys)))}
          materialNameKey={materialNameKey}
          isLeases={businessType === MaterialBusinessType.LEASE}
        />
      )}
    </MaterialTable>
  );
}

const ignore = () => {};
