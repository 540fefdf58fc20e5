import type { ScreenProps } from '~/navigation/ScreenProps';
import { wageColumns } from './columns';
import { ChosenSheets } from './SheetPages';

export default function StatementSalaryDetail({ route }: ScreenProps<'StatementSalaryDetail'>) {
  return <ChosenSheets columns={wageColumns} dataSource={route.params.initData} />;
}
