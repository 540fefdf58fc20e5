import type { InviteRouteParams } from '../../src/screens/Invite/routes';
import type { ProjectAdminRouteParams } from '../../src/screens/ProjectAdmin/routes';
import type { ScannerRouteParams } from '../../src/screens/Scanner/routes';

type Routes = keyof (ProjectAdminRouteParams & InviteRouteParams & ScannerRouteParams) | 'PhoneInvite';

export const projectAdmin: Record<Routes, object | undefined> = {
  ProjectManager: undefined,
  ProjectSwitch: undefined,
  ProjectAdd: undefined,
  MembersReviewed: { projectId: 'p1' },
  PeopleManage: { projectId: 'p1', projectName: '滨江花园三期' },
  SelectMainManager: { projectId: 'p1', adminUserId: 'u1' },
  InviteIndex: undefined,
  PhoneInvite: undefined,
  QrcodeScanner: undefined,
};
