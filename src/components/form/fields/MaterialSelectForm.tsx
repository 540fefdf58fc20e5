import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { navigate } from '../../../navigation/navigate';
import { getExactMaterial, type MaterialRow } from '../../../services/material';
import { useStores } from '../../../stores/useStores';
import { placeholderTextColor } from '../../../theme/colors';
import { calcListTotal } from '../../../utils/amounts';
import { confirm, Toast } from '../../../utils/feedback';
import { getTableColumns } from '../../material/columns';
import { EditableMaterialNameCell } from '../../material/EditableMaterialNameCell';
import { EditableRowList } from '../../material/EditableRowList';
import { MaterialCellRegistry } from '../../material/MaterialCellRegistry';
import { MaterialRowEditor } from '../../material/MaterialRowEditor';
import { MaterialTable } from '../../material/MaterialTable';
import { getTableSettings } from '../../material/MaterialTableConfig';
import type { PurchasePlanChoice } from '../../material/pickerParams';
import { checkEmpty, getTypedKeys, isEmpty, isSameMaterial, pickMembers, withAnswer } from '../../material/rows';
import { useMaterialFigures } from '../../material/useMaterialFigures';
import { Text } from '../../Text';
import type { TableColumn } from '../../tableProps';
import { useStable } from '../../useStable';
import type { FormRowProps } from '../FormRow';
import { firstReports } from '../firstReports';
import type { FieldComponentProps } from '../types';

type Rows = readonly MaterialRow[];

export interface MaterialSelectFormProps
  extends FieldComponentProps<Rows | null>,
    Omit<FormRowProps, 'value' | 'label' | 'errors' | 'children'> {
  /** Chooses the columns, and the figures that the service gives for the materials. */
  businessType?: string;
  /** The document that is edited. */
  businessId?: string;
  projectId?: string;
  supplierId?: string;
  isEdit?: boolean;
  /** Hears what all rows come to, or nothing while one has no total. */
  onMaterialTotal?: (total?: number) => void;
  /** Hears which purchase plan the picked rows belong to. */
  onSelectOrder?: (plan?: PurchasePlanChoice) => void;
  /** Whether a row has to stay. */
  checkDisabled?: (row: MaterialRow) => boolean;
  deleteDisabledTips?: string;
  /** Leaves the figures as they are. */
  disabledBusinessType?: boolean;
  /** For the picker. */
  extraData?: object;
  selectedOrderId?: string;
  totalStyle?: StyleProp<TextStyle>;
}

/** The materials of a purchase plan, a purchase order or an enquiry: picked or typed by hand, and filled in place. */
export default function MaterialSelectForm({
  value,
  onChange,
  label,
  businessType,
  businessId,
  projectId,
  supplierId,
  isEdit = true,
  onMaterialTotal,
  onSelectOrder,
  checkDisabled,
  deleteDisabledTips = '当前材料不能删除',
  disabledBusinessType,
  extraData,
  selectedOrderId,
  totalStyle,
  ...row
}: MaterialSelectFormProps) {
  const { loading } = useStores();
  const [edited, setEdited] = useState<{ isOpen: boolean; data: MaterialRow }>({ isOpen: false, data: {} });
  const close = () => setEdited((last) => ({ ...last, isOpen: false }));

  const settings = useMemo(() => getTableSettings(businessType), [businessType]);
  const { columns, materialNameKey, materialTitle, totalKey, fixed, hasAdd, hasUnplannedTag } = settings;
  const write = useStable((rows: Rows) => onChange?.(rows));
  const table = useMemo(() => {
    const { priceKey, amountKey: countKey, options } = settings;
    return new EditableRowList(value, { ...options, priceKey, countKey, totalKey, isEdit }, write);
  }, [value, settings, totalKey, isEdit, write]);
  const getTable = useStable(() => table) as () => EditableRowList;
  const { rows, list } = table;

  const total = calcListTotal(rows, [totalKey]);
  const reportTotal = useStable((all: Rows) => onMaterialTotal?.(calcListTotal(all, [totalKey])));
  useEffect(() => reportTotal(rows), [rows, reportTotal]);

  const query = { isOn: isEdit && !disabledBusinessType, businessType, businessId, supplierId, projectId };
  const typedKeys = useMemo(() => getTypedKeys(columns), [columns]);
  useMaterialFigures(rows, query, (figures) => {
    const isFigure = (key: string) => !typedKeys.has(key) && key !== 'index';
    const next = rows.map((one, at) => ({ ...one, ...pickMembers(figures[at], isFigure) }));
    // The service has changed them, not the person.
    firstReports.run(() => onChange?.(next));
  });

  const mayLose = (one: MaterialRow) => {
    if (!checkDisabled?.(one)) return true;
    Toast.show(deleteDisabledTips);
    return false;
  };

  const addFacts = async (typed: MaterialRow, earlier: MaterialRow, index: number) => {
    const { budgetType: type, remainType } = settings;
    const search = getExactMaterial({ ...typed, projectId, type, remainType }, { isSilent: true });
    loading.setFullLoading(search);
    const exact = await search.catch(() => null);
    // What the library said of the old material no longer holds.
    const facts = earlier.supplierMaterial
      ? Object.keys(earlier).filter((key) => !typedKeys.has(key) && key !== 'index')
      : [];
    const cleared = Object.fromEntries(facts.map((key) => [key, undefined]));
    getTable().onChange(withAnswer({ ...cleared, ...typed }, exact), index);
  };
  const save = (values: MaterialRow, index: number) => {
    const earlier = list[index];
    const typed = pickMembers(values, (key) => typedKeys.has(key));
    if (isSameMaterial(earlier, typed)) return table.onChange(typed, index);
    if (!mayLose(earlier)) return false;
    const places = rows.flatMap((one, at) => (isSameMaterial(one, typed) ? `第${at + 1}行` : []));
    if (places.length) {
      Toast.show(`${places.join()}已添加相同材料，请重新输入`);
      return false;
    }
    addFacts(typed, earlier, index);
  };

  const remove = useStable((one: MaterialRow) => {
    if (!mayLose(one)) return;
    confirm('确认删除当前行么？').then(() => {
      close();
      getTable().onDelete(one, one.index as number);
    }, ignore);
  });
  const open = useStable((data: MaterialRow) => setEdited({ isOpen: true, data }));

  const select = () =>
    navigate('SelectMaterialCommon', {
      value: rows,
      businessType,
      businessId,
      supplierId,
      projectId,
      extraData,
      selectedOrderId,
      onConfirm(picked, plan) {
        const now = getTable();
        const lost = now.rows.filter(
          ({ supplierMaterial }) => !picked.some((one) => one.supplierMaterial === supplierMaterial),
        );
        if (!lost.every(mayLose)) return;
        onSelectOrder?.(plan);
        now.onSelect(picked);
      },
    });

  const firstBlank = list.findIndex((one) => checkEmpty(one));
  const tableColumns = useMemo((): TableColumn<MaterialRow>[] => {
    const cells = getTableColumns(columns, {
      cells: MaterialCellRegistry,
      editable: isEdit,
      isFilled: (one) => !checkEmpty(one),
      onChange: (key, next, index) => getTable().onChangeField(key, next, index),
    });
    return [
      {
        title: materialTitle,
        width: 120,
        fixed,
        render: (_, data, index) =>
          checkEmpty(data) && index !== firstBlank ? null : (
            <EditableMaterialNameCell
              data={data}
              isEdit={isEdit}
              hasUnplannedTag={hasUnplannedTag}
              placeholder={isEdit ? undefined : '/'}
              onPress={isEdit ? () => open(data) : undefined}
              onDelete={isEdit ? () => remove(data) : undefined}
            />
          ),
      },
      ...(isEdit ? cells : cells.map(readOnly)),
    ];
  }, [columns, materialTitle, fixed, hasUnplannedTag, isEdit, firstBlank, getTable, open, remove]);

  return (
    <MaterialTable
      row={{ ...row, label: withCount(label, rows.length) }}
      rows={list}
      columns={tableColumns}
      rowKey="index"
      hasSideBorder={false}
      style={settings.tableStyle}
      {...settings.tableConfig}
      onRow={isEdit && hasAdd ? (data) => ({ onPress: () => open(data) }) : undefined}
      total={settings.hasTotal ? { title: settings.totalTitle, value: total, style: totalStyle } : undefined}
      onSelect={isEdit && settings.hasSelect ? select : undefined}
      selectText={`选择${materialNameKey}`}
    >
      {isEdit && (
        <MaterialRowEditor
          visible={edited.isOpen}
          onClose={close}
          data={edited.data}
          columns={columns}
          materialNameKey={materialNameKey}
          onDelete={remove}
          onSubmit={save}
        />
      )}
    </MaterialTable>
  );
}

const withCount = (label: ReactNode, count: number) =>
  count ? (
    <>
      {label}
      <Text style={styles.count}>({count})</Text>
    </>
  ) : (
    label
  );

const readOnly = ({ render, ...column }: TableColumn<MaterialRow>): TableColumn<MaterialRow> => ({
  ...column,
  render: (value, row, index) =>
    isEmpty(value) && !checkEmpty(row) ? <Text style={styles.none}>/</Text> : render?.(value, row, index),
});

const ignore = () => {};

const styles = StyleSheet.create({
  count: { fontSize: 17, color: placeholderTextColor },
  none: { fontSize: 14, color: placeholderTextColor },
});
