import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { RowEditorSheet, type RowEditorSheetProps } from '~/components/form/RowEditorSheet';
import { isIOS } from '~/native/platform';
import type { MaterialRow } from '~/services/Material/material';
import { getEditorFields, getMaterialFields, type MaterialTableColumn } from '../columns';

interface MaterialRowEditorProps extends Pick<RowEditorSheetProps, 'visible' | 'onClose' | 'showDelete'> {
  /** The row, with its place in the table. */
  data: MaterialRow;
  columns?: readonly MaterialTableColumn[];
  materialNameKey: string;
  onDelete: (row: MaterialRow) => void;
  /** Unless it gives false, the sheet closes. */
  onSubmit: (values: MaterialRow, index: number) => unknown;
}

/** One row of a purchase table: its material, and what the business wants to know of it. */
export function MaterialRowEditor({
  data,
  columns,
  materialNameKey,
  onDelete,
  onSubmit,
  ...sheet
}: MaterialRowEditorProps) {
  const { height } = useWindowDimensions();
  const { index = 0 } = data;
  const fields = useMemo(() => {
    const rule = { required: true, message: `${materialNameKey}名称必填` };
    return [...getMaterialFields(materialNameKey, undefined, { rules: [rule] }), ...getEditorFields(columns)];
  }, [columns, materialNameKey]);
  return (
    <RowEditorSheet
      {...sheet}
      title={`填写${materialNameKey}明细`}
      index={index}
      info={data}
      columns={fields}
      onDelete={() => onDelete(data)}
      onSave={(values) => onSubmit(values, index)}
      style={{ maxHeight: height - (isIOS() ? 420 : 280) }}
    />
  );
}
