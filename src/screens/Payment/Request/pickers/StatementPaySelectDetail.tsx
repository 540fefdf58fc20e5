import type { ScreenProps } from '~/navigation/ScreenProps';
import { DocumentTable } from './DocumentTable';
import { settlementColumns } from './documentColumns';

export default function StatementPaySelectDetail({ route }: ScreenProps<'StatementPaySelectDetail'>) {
  return <DocumentTable columns={settlementColumns} rows={route.params.initData} />;
}
