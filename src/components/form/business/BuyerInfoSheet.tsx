import { ColumnsSheet, type ColumnsSheetProps } from '../ColumnsSheet';

interface BuyerInfoSheetProps extends Omit<ColumnsSheetProps, 'title' | 'style'> {
  modelTitle: string;
}

/** Where goods go and who called them in; the record also names that person by itself. */
export const BuyerInfoSheet = ({ modelTitle, onSave, ...sheet }: BuyerInfoSheetProps) => (
  <ColumnsSheet
    {...sheet}
    title={modelTitle}
    onSave={(record) => {
      const caller = record.callUserInfo?.[0];
      onSave({ ...record, callUserName: caller?.userName, callUserId: caller?.userId });
    }}
  />
);
