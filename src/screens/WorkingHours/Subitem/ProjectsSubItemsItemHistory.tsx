import type { ScreenProps } from '~/navigation/ScreenProps';
import { DeclarationList } from './DeclarationList';

export default function ProjectsSubItemsItemHistory({ route }: ScreenProps<'ProjectsSubItemsItemHistory'>) {
  return <DeclarationList params={{ subitemId: route.params.id }} />;
}
