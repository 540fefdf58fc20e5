import type { AuthorityRouteParams } from '../../src/screens/Authority/routes';
import { posts } from '../service/data/posts';
import { usageOf } from '../service/usage';

const busyMember = usageOf('p1')
  .flatMap(({ userLastLoginExceptionList }) => userLastLoginExceptionList)
  .find(({ userId }) => userId === 'u3');

export const authority: Record<
  keyof AuthorityRouteParams | 'RectifyDetails',
  object | undefined | (object | undefined)[]
> = {
  PermissionManagerPlus: [undefined, { projectId: 'p4' }],
  ModifyPermission: { data: { projectId: 'p1', userId: 'u3' } },
  AddPosition: { projectId: 'p1', checkedList: [{ positionId: 'post-p1-3' }] },
  PermissionsOverview: undefined,
  PostAssignment: [undefined, { projectId: 'p4' }],
  PersonnelAuthority: { userId: 'u3' },
  AddOrEditJob: [undefined, { data: posts[0] }],
  UsageOverview: undefined,
  UsageDetail: { data: busyMember },
  RectifyDetails: { id: 'rectify-1' },
};
