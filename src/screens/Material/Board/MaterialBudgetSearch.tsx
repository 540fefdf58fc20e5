import type { ScreenProps } from '~/navigation/ScreenProps';
import { BoardMaterialList } from './BoardMaterialList';
import { SearchPage } from './pages';

export default function MaterialBudgetSearch({ route }: ScreenProps<'MaterialBudgetSearch'>) {
  return (
    <SearchPage routeKey={route.key}>{(name) => <BoardMaterialList kind="budget" params={{ name }} />}</SearchPage>
  );
}
