/*
 * Shows a project's logs by month without naming a recorder, so the list isn't narrowed to one
 * person. The header button opens the choice of a person and passes the same project along.
 */
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { whiteColor } from '~/theme/colors';
import { MonthLogs } from './MonthLogs';

/** The logs of everybody in a project. */
export default function ConstructionLogList({ route: { params } }: ScreenProps<'ConstructionLogList'>) {
  const { projectId, projectName } = params;
  useHeaderButton('按人查询', () => navigate('ConstructionLogPersonSelected', { projectId, projectName }), {
    color: whiteColor,
  });
  return <MonthLogs projectId={projectId} projectName={projectName} />;
}
