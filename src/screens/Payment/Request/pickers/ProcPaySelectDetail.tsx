import type { ScreenProps } from '~/navigation/ScreenProps';
import { DocumentTable } from './DocumentTable';
import { purchaseColumns } from './documentColumns';

export default function ProcPaySelectDetail({ route }: ScreenProps<'ProcPaySelectDetail'>) {
  return <DocumentTable columns={purchaseColumns} rows={route.params.initData} />;
}
