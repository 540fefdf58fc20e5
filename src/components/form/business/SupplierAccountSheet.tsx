import { ColumnsSheet, type ColumnsSheetProps } from '../ColumnsSheet';

type SupplierAccountSheetProps = Omit<ColumnsSheetProps, 'title' | 'hasFooter' | 'style'>;

/** The bank account of a supplier. */
export const SupplierAccountSheet = (sheet: SupplierAccountSheetProps) => (
  <ColumnsSheet {...sheet} title="供应商账户信息" style={{ height: 310 }} />
);
