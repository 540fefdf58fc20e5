import type { AuthorityRouteParams } from '~/screens/Organization/Authority/routes';
import { posts } from '../../service/data/posts';
import { usageOf } from '../../service/Organization/usage';
import type { Samples } from '../types';

const [busyMember] = usageOf('p1')
  .flatMap(({ userLastLoginExceptionList }) => userLastLoginExceptionList)
  .filter(({ userId }) => userId === 'u3');

export const authority: Samples<AuthorityRouteParams> = {
  PermissionManagerPlus: [{}, { projectId: 'p4' }],
  ModifyPermission: { data: { projectId: 'p1', userId: 'u3' } },
  AddPosition: { projectId: 'p1', checkedList: [{ positionId: 'post-p1-3' }] },
  PermissionsOverview: {},
  PostAssignment: [{}, { projectId: 'p4' }],
  PersonnelAuthority: { userId: 'u3' },
  AddOrEditJob: [{}, { data: posts[0] }],
  UsageOverview: undefined,
  UsageDetail: { data: busyMember },
};
