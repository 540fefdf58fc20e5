import type { ProjectRouteParams } from '../../src/screens/Project/routes';
import { uriPrefix } from '../../src/utils/links';

/** Pages about a project that features still to come will bring. */
const later = {
  TeamSummary: { projectId: 'p1' },
  WorkerDirectory: { projectId: 'p1' },
  ManagerRoster: { projectId: 'p1' },
  ScenePersons: { projectId: 'p1' },
  TeamAttendance: { projectId: 'p1' },
  ManagersAttendance: { projectId: 'p1' },
  MaterialReceipt: { projectId: 'p1' },
};

type Sample = object | undefined;

export const project: Record<keyof ProjectRouteParams | keyof typeof later, Sample | Sample[]> = {
  ...later,
  ProjectStageTabs: undefined,
  ProjectDetail: [undefined, { projectId: 'p4' }],
  SelectProject: { isUser: true, showAll: true },
  EntranceProjectPicker: { resId: 'safety', routeUrl: `${uriPrefix}update/index?from=home` },
};
