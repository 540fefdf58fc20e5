import type { ScannerRouteParams } from '~/screens/Common/Scanner/routes';
import type { InviteRouteParams } from '~/screens/Organization/Invite/routes';
import type { ProjectAdminRouteParams } from '~/screens/Organization/ProjectAdmin/routes';
import { handBack, type Samples } from '../types';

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
