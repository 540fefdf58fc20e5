import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { FieldOptions, FieldValue, FormFieldSchema, FormValues } from '~/components/form/types';
import type { TableColumn } from '~/components/table/tableProps';
import type { MaterialRow } from '~/services/Material/material';
import { ColumnTitle } from './ColumnTitle';

/** What every cell gets besides the settings of its column. */
export interface MaterialCellProps {
  /** The row. */
  data: MaterialRow;
  value: FieldValue;
  onChange: (value: FieldValue) => void;
  /** False only shows the value. */
  editable: boolean;
  required?: boolean;
  /** Which value it is, for those who can't see the table. */
  label: string;
}

// biome-ignore lint/suspicious/noExplicitAny: each cell has settings of its own
type MaterialCell = ComponentType<any>;

/** A member of the rows that is filled in, in the table and in the sheet that edits one row. */
export interface MaterialTableColumn {
  label?: string;
  dataIndex: string;
  /** Chooses the cell in the table, and the field in the sheet. */
  type?: string;
  /** Chooses the cell in place of `type`. */
  tableType?: string;
  component?: MaterialCell;
  required?: boolean;
  width?: number;
  align?: TableColumn['align'];
  style?: StyleProp<ViewStyle>;
  /** Settings of the cell and of the field. */
  comConfig?: FormValues;
  /** Settings of the cell in place of `comConfig`. */
  tableConfig?: FormValues;
  hideInForm?: boolean;
  hideInTable?: boolean;
  render?: (value: FieldValue, row: MaterialRow, index: number) => React.ReactNode;
}

export type MaterialCells = Readonly<Record<string, MaterialCell>> & { default: MaterialCell };

interface CellSettings {
  cells: MaterialCells;
  editable?: boolean;
  /** Which rows have cells at all. */
  isFilled: (row: MaterialRow) => boolean;
  /** It must stay the same function, or every row is drawn again. */
  onChange: (key: string, value: FieldValue, index: number) => void;
}

/** The columns as a table takes them. */
export const getTableColumns = (
  columns: readonly MaterialTableColumn[] | null | undefined,
  { cells, editable = true, isFilled, onChange }: CellSettings,
) =>
  (columns ?? [])
    .filter(({ hideInTable }) => !hideInTable)
    .map(({ label, dataIndex, required, width = 80, align, style, render, ...column }): TableColumn<MaterialRow> => {
      const type = column.tableType ?? column.type ?? '';
      const Cell = column.component ?? (Object.hasOwn(cells, type) ? cells[type] : cells.default);
      const settings = column.tableConfig ?? column.comConfig;
      return {
        title: () => <ColumnTitle title={label} required={required} />,
        dataIndex,
        width,
        align,
        style,
        render: (value, row, index) => {
          if (render) return render(value, row, index);
          if (!isFilled(row)) return null;
          return (
            <Cell
              {...settings}
              label={`${row.materialName ?? ''}${label ?? ''}`}
              required={required}
              editable={editable && settings?.editable !== false}
              data={row}
              value={value}
              onChange={(next: FieldValue) => onChange(dataIndex, next, index)}
            />
          );
        },
      };
    });

/** A field of the sheet that edits one row. */
export const toEditorField = ({ comConfig, ...field }: FormFieldSchema): FormFieldSchema => ({
  ...field,
  comConfig: { noBorder: false, isSpace: false, isNumDot: comConfig?.keyboardType === 'numeric', ...comConfig },
});

/** The columns as such fields. */
export const getEditorFields = (columns: readonly MaterialTableColumn[] | null | undefined) =>
  (columns ?? [])
    .filter(({ hideInForm }) => !hideInForm)
    .map(({ label, dataIndex, type, required, comConfig }) =>
      toEditorField({ dataKey: dataIndex, label, type, required, comConfig }),
    );

/** The fields that say which material it is. */
export const getMaterialFields = (materialNameKey: string, nameConfig?: FormValues, nameOptions?: FieldOptions) => [
  toEditorField({
    dataKey: 'materialName',
    label: `${materialNameKey}名称`,
    required: true,
    comConfig: { placeholder: '请输入', ...nameConfig },
    config: nameOptions,
  }),
  toEditorField({ dataKey: 'specification', label: '规格', comConfig: { placeholder: '请输入' } }),
  toEditorField({ dataKey: 'unit', label: '单位', required: true, comConfig: { placeholder: '请输入' } }),
];
