import type { WorkbenchRouteParams } from '~/screens/Workbench/Entries/routes';
import type { Samples } from '../types';

export const workbench: Samples<WorkbenchRouteParams> = {
  WorkbenchAllFeature: [{ type: 'company' }, { type: 'project' }],
  WorkbenchSearch: undefined,
  CommonEdit: [{ type: 'project', maxNum: '19' }, { type: 'approval' }],
  WorkFootprint: { projectId: 'p1' },
};
