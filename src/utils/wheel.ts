import type { PickerOption } from './calendar';

/** One list, whose options bring the next column with them, or a list for each column. */
export type WheelData = PickerOption[] | PickerOption[][];

/** The columns that show while they stand at `value`, and what they really come to stand at. */
export function alignWheels(data: WheelData, value: readonly string[]) {
  const lists = Array.isArray(data[0]) ? (data as PickerOption[][]) : undefined;
  const columns: PickerOption[][] = [];
  const picked: string[] = [];
  const labels: string[] = [];
  let column: PickerOption[] | undefined = lists ? lists[0] : (data as PickerOption[]);
  while (column) {
    const option = nearest(column, value[columns.length]);
    columns.push(column);
    picked.push(option?.value ?? '');
    labels.push(option?.label ?? '');
    column = lists ? lists[columns.length] : option?.children;
  }
  return { columns, picked, labels };
}

/** The 31st turned to a month of 30 days stands at the 30th. */
function nearest(column: PickerOption[], value = ''): PickerOption | undefined {
  const last = column[column.length - 1];
  const isAfter = Number.parseInt(value, 10) > Number.parseInt(last?.value, 10);
  return column.find((option) => option.value === value) ?? (isAfter ? last : column[0]);
}
