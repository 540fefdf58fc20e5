import type { ProjectRouteParams } from '~/screens/Organization/Project/routes';
import { uriPrefix } from '~/utils/links';
import { handBack, type Samples } from '../types';

export const project: Samples<ProjectRouteParams> = {
  ProjectStageTabs: undefined,
  ProjectDetail: [undefined, { projectId: 'p4' }],
  SelectProject: { isUser: true, showAll: true, onChange: handBack },
  EntranceProjectPicker: { resId: 'safety', routeUrl: `${uriPrefix}update/index?from=home` },
};
