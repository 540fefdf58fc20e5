import type { InviteRouteParams } from '../../src/screens/Invite/routes';
import type { ProjectAdminRouteParams } from '../../src/screens/ProjectAdmin/routes';
import type { ScannerRouteParams } from '../../src/screens/Scanner/routes';
import { handBack, type Samples } from './types';

export const projectAdmin: Samples<ProjectAdminRouteParams & InviteRouteParams & ScannerRouteParams> = {
  ProjectManager: undefined,
  ProjectSwitch: { selectedProject: handBack },
  ProjectAdd: undefined,
  MembersReviewed: { projectId: 'p1' },
  PeopleManage: { projectId: 'p1', projectName: '滨江花园三期' },
  SelectMainManager: { projectId: 'p1', adminUserId: 'u1' },
  InviteIndex: undefined,
  QrcodeScanner: undefined,
};
