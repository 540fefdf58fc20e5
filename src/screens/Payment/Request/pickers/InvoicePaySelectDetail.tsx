import type { ScreenProps } from '~/navigation/ScreenProps';
import { DocumentTable } from './DocumentTable';
import { linkedInvoiceColumns } from './documentColumns';

export default function InvoicePaySelectDetail({ route }: ScreenProps<'InvoicePaySelectDetail'>) {
  return <DocumentTable columns={linkedInvoiceColumns} rows={route.params.initData} />;
}
