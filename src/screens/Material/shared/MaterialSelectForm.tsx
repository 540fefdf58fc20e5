import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import type { FormRowProps } from '~/components/form/FormRow';
import type { FieldComponentProps } from '~/components/form/types';
import { useStable } from '~/components/hooks/useStable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import type { MaterialRow } from '~/services/Material/material';
import { noteColor } from '~/theme/colors';
import { calcListTotal } from '~/utils/amounts';
import { isEmpty } from '~/utils/objects';
import { MaterialCellRegistry } from './cells/MaterialCellRegistry';
import { getTableColumns } from './columns';
import { EditableMaterialNameCell } from './EditableMaterialNameCell';
import { MaterialTable } from './MaterialTable';
import { getTableSettings } from './MaterialTableConfig';
import { type MaterialRowsProps, useMaterialRows } from './rowModel/useMaterialRows';
import { checkEmpty } from './rows';
import { MaterialRowEditor } from './sheets/MaterialRowEditor';

export interface MaterialSelectFormProps
  extends Omit<FieldComponentProps, 'value' | 'onChange'>,
    MaterialRowsProps,
    Omit<FormRowProps, 'value' | 'label' | 'errors' | 'children'> {
  /** Hears what all rows come to, or nothing while one has no total. */
  onMaterialTotal?: (total?: number) => void;
  totalStyle?: StyleProp<TextStyle>;
}

/** The materials of a purchase plan, a purchase order or an enquiry: picked or typed by hand, and filled in place. */
export default observer(function MaterialSelectForm({
  label,
  onMaterialTotal,
  totalStyle,
  ...props
}: MaterialSelectFormProps) {
  const { businessType, isEdit = true } = props;
  const settings = useMemo(() => getTableSettings(businessType), [businessType]);
  const { columns, materialNameKey, materialTitle, totalKey, fixed, hasAdd, hasUnplannedTag } = settings;
  const { table, getTable, ...actions } = useMaterialRows(props, settings);
  const { rows, list } = table;

  const [edited, setEdited] = useState<{ isOpen: boolean; data: MaterialRow }>({ isOpen: false, data: {} });
  const open = useStable((data: MaterialRow) => setEdited({ isOpen: true, data }));
  const close = () => setEdited((last) => ({ ...last, isOpen: false }));
  const remove = useStable((row: MaterialRow) => actions.remove(row).then(close, () => {}));

  const total = totalOf(rows, totalKey);
  const reportTotal = useStable((all: readonly MaterialRow[]) => onMaterialTotal?.(totalOf(all, totalKey)));
  useEffect(() => {
    reportTotal(rows);
  }, [rows, reportTotal]);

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
      row={{ ...props, label: withCount(label, rows.length) }}
      rows={list}
      columns={tableColumns}
      rowKey="index"
      hasSideBorder={false}
      style={settings.tableStyle}
      {...settings.tableConfig}
      onRow={isEdit && hasAdd ? (data) => ({ onPress: () => open(data) }) : undefined}
      total={settings.hasTotal ? { title: settings.totalTitle, value: total, style: totalStyle } : undefined}
      onSelect={isEdit && settings.hasSelect ? actions.select : undefined}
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
          onSubmit={actions.save}
        />
      )}
    </MaterialTable>
  );
});

/** None while a row has none; the service writes that as null. */
const totalOf = (rows: readonly MaterialRow[], totalKey: string) =>
  rows.some((row) => isEmpty(row[totalKey])) ? undefined : calcListTotal(rows, [totalKey]);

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

const styles = StyleSheet.create({
  count: { fontSize: 17, color: noteColor },
  none: { fontSize: 14, color: noteColor },
});
