import type { ScreenProps } from '~/navigation/ScreenProps';
import { settlementColumns } from './columns';
import { ChosenSheets } from './SheetPages';

export default function StatementDetail({ route }: ScreenProps<'StatementDetail'>) {
  return <ChosenSheets columns={settlementColumns} dataSource={route.params.initData} />;
}
