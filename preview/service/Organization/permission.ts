import { CallMaterialBidRegistrationPermissions, CallMaterialDetailsPermissions } from '~/utils/permissions';
import { contractRights } from '../data/contracts';
import { me } from '../data/people';
import { functionsIn, functionsOf, resources } from '../data/posts';
import { adminSortOf, withLeader } from '../data/projectAdmins';
import { projectsOfCompany } from '../data/projects';
import type { Endpoints } from '../types';

/** What the person's posts permit; an administrator needs none. */
export function permittedIn(projectId: string) {
  const permitted = functionsOf(projectId, me.userId);
  if (permitted.length) return permitted;
  return adminSortOf(projectId, me.userId) < 3 ? functionsIn(resources) : [];
}

export const permission: Endpoints = {
  'GET /auth/app/resource/tree/v2': ({ projectId }) => [
    { scheme: 'groupWorkerEdit', children: [{ scheme: 'ProjectsSubItemsAdd' }, { scheme: 'ContractMaterial' }] },
    { scheme: 'GoodsManagement' },
    { scheme: 'AgencyMonitorSetting' },
    { scheme: 'ProjectsSubItemsEdit' },
    ...contractRights.map((scheme) => ({ scheme })),
    ...['save', 'confirm', 'edit', 'delete'].map((right) => ({ scheme: `material-receiving-${right}` })),
    { scheme: CallMaterialBidRegistrationPermissions },
    { scheme: CallMaterialDetailsPermissions },
    ...['InWarehouseDelete', 'InWarehouseEdit', 'OutWarehouseDelete', 'OutWarehouseEdit'].map((scheme) => ({ scheme })),
    ...(projectId ? permittedIn(projectId).map(({ resId }) => ({ scheme: resId })) : []),
  ],
  'GET /auth/app/resource/hasPermission': () => ({ hasPermission: 'true' }),
  'GET /auth/app/resource/getProjectByResCode': (_, { companyId }) =>
    projectsOfCompany(companyId).slice(0, 3).map(withLeader),
  'GET /auth/companyUser/listUserByPermission': () => [{ userId: me.userId, userName: me.userName }],
};
