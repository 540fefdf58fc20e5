import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { PostAssignment, UsageMember } from '~/services/Organization/authority';
import type { HeldPost } from '~/stores/Organization/PermissionManagerStore';
import { lightOptions } from '~/theme/headers';

/** Without a project the current one is meant. */
interface InProject {
  projectId?: string;
}

export interface AuthorityRouteParams {
  PermissionManagerPlus: InProject;
  /** The person whose posts are changed. */
  ModifyPermission: { data: { projectId: string; userId: string } };
  AddPosition: InProject & {
    /** Ticked at first. */
    checkedList?: readonly HeldPost[];
    checkedCallback?: (posts: readonly HeldPost[]) => void;
  };
  PermissionsOverview: InProject;
  PostAssignment: InProject;
  PersonnelAuthority: InProject & { userId: string; onRefresh?: () => void };
  /** Without `data` a new post is made. */
  AddOrEditJob: InProject & { data?: PostAssignment; onRefresh?: () => void };
  UsageOverview: undefined;
  UsageDetail: { data: UsageMember };
}

export const authorityRoutes: Routes<AuthorityRouteParams> = {
  PermissionManagerPlus: route(() => import('./PermissionManagerPlus'), { options: lightOptions('权限管理') }),
  ModifyPermission: route(() => import('./ModifyPermission'), { options: lightOptions('权限管理') }),
  AddPosition: route(() => import('./AddPosition'), { options: lightOptions('添加权限') }),
  PermissionsOverview: route(() => import('./PermissionsOverview'), { options: lightOptions('权限分配总览') }),
  PostAssignment: route(() => import('./PostAssignment'), {
    path: 'permission/posts',
    options: lightOptions('权限管理'),
  }),
  PersonnelAuthority: route(() => import('./PersonnelAuthority'), { options: lightOptions('查看权限') }),
  AddOrEditJob: route(() => import('./AddOrEditJob'), {
    options: (props) => lightOptions(props.route.params.data ? '编辑岗位' : '添加岗位')(props),
  }),
  UsageOverview: route(() => import('./UsageOverview'), {
    path: 'permission/usage',
    options: lightOptions('Vorrim使用情况'),
  }),
  UsageDetail: route(() => import('./UsageDetail'), { options: lightOptions('个人问题详情') }),
};
