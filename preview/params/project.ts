import type { ProjectRouteParams } from '../../src/screens/Project/routes';
import { uriPrefix } from '../../src/utils/links';
import { handBack, type Samples } from './types';

export const project: Samples<ProjectRouteParams> = {
  ProjectStageTabs: undefined,
  ProjectDetail: [undefined, { projectId: 'p4' }],
  SelectProject: { isUser: true, showAll: true, onChange: handBack },
  EntranceProjectPicker: { resId: 'safety', routeUrl: `${uriPrefix}update/index?from=home` },
};
