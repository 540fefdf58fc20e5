import { TwoLineDateCell } from '~/components/table/TwoLineDateCell';
import type { TableColumn } from '~/components/table/tableProps';
import { MaterialNameCell } from '~/screens/Material/shared/MaterialNameCell';
import { placeholderTextColor } from '~/theme/colors';
import { CellText, fixedColumn } from '../parts/columns';
import { textOf } from '../parts/values';

/** A column as templates and callers describe it; what it says of a table's column holds. */
export interface QuotedColumn extends TableColumn {
  label?: string;
  /** "date" writes the value as one. */
  type?: string;
  /** The placeholder stands in an empty cell. */
  comConfig?: { placeholder?: string };
}

export const nameColumn = (title: TableColumn['title'], hasTag?: boolean) =>
  fixedColumn(title, 'materialName', 126, { render: (_, row) => <MaterialNameCell data={row} hasTag={hasTag} /> });

export const toTableColumn = ({ label, type, comConfig, width, ...own }: QuotedColumn): TableColumn => ({
  title: label,
  width: width || 110,
  render: (value) => {
    if (type === 'date' && value) return <TwoLineDateCell date={value} />;
    return textOf(value) || <CellText color={placeholderTextColor}>{comConfig?.placeholder}</CellText>;
  },
  ...own,
});
