/*
 * Opens the shared report view for the project given in the route's parameters.
 */
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ScheduleReportView } from './shared/ScheduleReportView';

export default function ScheduleReport({ route: { params } }: ScreenProps<'ScheduleReport'>) {
  return <ScheduleReportView projectId={params.projectId} projectName={params.projectName} />;
}
