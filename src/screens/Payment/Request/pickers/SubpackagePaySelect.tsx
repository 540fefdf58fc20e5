import { useLoaded } from '~/components/hooks/useLoaded';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { ChoiceSelect } from './ChoiceSelect';

/** The cost subjects that are subcontract projects. */
const subjectTypes = [2];

export default function SubpackagePaySelect({ route }: ScreenProps<'SubpackagePaySelect'>) {
  const { projectId } = route.params;
  const { paymentRequestStore } = useStores();
  const choices = useLoaded(() => paymentRequestStore.fetchSubpackageList({ projectId, subjectTypes }), projectId);
  return <ChoiceSelect route={route} choices={choices} placeholder="搜索工程名称" />;
}
