/*
 * Shows the month's logs narrowed to the user in the route. Its header button swaps this screen
 * for the choice of a person, identified by the route's key, so repeated choosing doesn't pile up
 * screens.
 */
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { whiteColor } from '~/theme/colors';
import { MonthLogs } from './MonthLogs';

/** One recorder's logs in a project. */
export default function ConstructionLogPersonList({ route }: ScreenProps<'ConstructionLogPersonList'>) {
  const { projectId, projectName, userId } = route.params;
  useHeaderButton(
    '按人查询',
    () => replaceScreen(route.key, 'ConstructionLogPersonSelected', { projectId, projectName }),
    { color: whiteColor },
  );
  return <MonthLogs projectId={projectId} projectName={projectName} recorderId={userId} />;
}
