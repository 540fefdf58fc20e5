import type { ScreenProps } from '~/navigation/ScreenProps';
import { BoardMaterialList } from './BoardMaterialList';
import { SearchPage } from './pages';

export default function MaterialPurchasedSearch({ route }: ScreenProps<'MaterialPurchasedSearch'>) {
  return (
    <SearchPage routeKey={route.key}>
      {(materialName) => (
        <BoardMaterialList kind="purchased" params={{ materialName }} projectId={route.params.projectId} />
      )}
    </SearchPage>
  );
}
