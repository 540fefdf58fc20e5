/*
 * Shows the schedule report of the project named in the route, as the single page of a tab view
 * below a light status bar.
 */
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { TabView } from '~/components/layout/TabView';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ScheduleReportView } from '~/screens/Schedule/Report/shared/ScheduleReportView';
import { primaryColor } from '~/theme/colors';

/** Why a project is at risk. */
export default function ProjectSuperviseDetail({ route: { params } }: ScreenProps<'ProjectSuperviseDetail'>) {
  const { projectId, projectName } = params;
  // A null name becomes undefined, so the report has only a missing name to deal with.
  const report = <ScheduleReportView projectId={projectId} projectName={projectName ?? undefined} isTab />;
  return (
    <>
      <FocusStatusBar barStyle="light-content" backgroundColor={primaryColor} />
      <TabView pages={[{ heading: '进度', content: report }]} />
    </>
  );
}
