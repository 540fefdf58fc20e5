import type { ScreenProps } from '~/navigation/ScreenProps';
import { TemplateFolder } from './TemplateFolder';

export default function ContractTemplateList({ route }: ScreenProps<'ContractTemplateList'>) {
  return <TemplateFolder list={route.params.list} isSystem={route.params.isSystem} />;
}
