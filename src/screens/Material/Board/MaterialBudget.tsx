import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { BoardMaterialList } from './BoardMaterialList';
import { ListPage } from './pages';

const pages = ['全部', '已采购', '未采购'].map((heading, label) => ({
  heading,
  content: (isActive: boolean) => <BoardMaterialList kind="budget" params={{ label }} isActive={isActive} />,
}));

export default function MaterialBudget({ route }: ScreenProps<'MaterialBudget'>) {
  return (
    <ListPage pointText={route.params.pointText} onSearch={() => navigate('MaterialBudgetSearch')} pages={pages} />
  );
}
