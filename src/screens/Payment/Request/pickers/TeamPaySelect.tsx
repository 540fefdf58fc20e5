import { useLoaded } from '~/components/hooks/useLoaded';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { ChoiceSelect } from './ChoiceSelect';

export default function TeamPaySelect({ route }: ScreenProps<'TeamPaySelect'>) {
  const { projectId } = route.params;
  const { paymentRequestStore } = useStores();
  const choices = useLoaded(() => paymentRequestStore.fetchPayTeamList({ projectId }), projectId);
  return <ChoiceSelect route={route} choices={choices} placeholder="搜索班组名称" />;
}
