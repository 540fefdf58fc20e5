import { uriPrefix } from '~/utils/links';
import { CallMaterialBidRegistrationPermissions, CallMaterialDetailsPermissions } from '~/utils/permissions';
import { company } from '../data/company';
import { contractRights } from '../data/contracts';
import { largeCompany, me, people } from '../data/people';
import { picture } from '../data/pictures';
import { address } from '../data/places';
import { functionsIn, functionsOf, resources } from '../data/posts';
import { adminSortOf, projectAdmins } from '../data/projectAdmins';
import { projects, projectsOfCompany } from '../data/projects';
import { type Endpoints, page } from '../types';
import { unreadIn } from './message';

/** What the person's posts permit; an administrator needs none. */
export function permittedIn(projectId: string) {
  const permitted = functionsOf(projectId, me.userId);
  if (permitted.length) return permitted;
  return adminSortOf(projectId, me.userId) < 3 ? functionsIn(resources) : [];
}

const region = (code: string, name: string) => ({ code, name });

function withLeader(project: (typeof projects)[number]) {
  const leader = people.find(({ userId }) => userId === projectAdmins[project.id]?.main);
  return { ...project, projectLeader: leader?.userName, leaderPhone: leader?.phone };
}

export const home: Endpoints = {
  'POST /office/carousel/page/v1': () =>
    page([
      {
        url: picture('冬季施工安全', '#3A79EF'),
        type: 1,
        pageUrl: `${uriPrefix}notice/detail?id=notice-1`,
        title: '冬季施工安全',
      },
      {
        url: picture('实名制考勤上线', '#33A06F'),
        type: 1,
        pageUrl: `${uriPrefix}notice/detail?id=notice-2`,
        title: '实名制考勤上线',
      },
    ]),
  'GET /message/store/getForceRemindMessage': () => [],
  'GET /message/store/force/read': () => ({}),
  'GET /organization/app/jurisdiction/listCompanyProject/v1': () => ({ projectList: projects }),
  'GET /organization/app/jurisdiction/company/list/v1': () =>
    [company, { ...largeCompany, tenantId: 't2' }].map((one) => ({ ...one, badgeNumber: unreadIn(one.id) })),
  'GET /organization/app/jurisdiction/projectPosition/list/v1': (_, { companyId }) =>
    projectsOfCompany(companyId).map(withLeader),
  'POST /organization/app/project/admin/getByProjectUserId/v1': ({ projectId, userId }) => {
    const type = adminSortOf(projectId, userId);
    return type < 3 ? { type } : null;
  },
  'GET /account/user/authInfo/get/v1': () => ({ id: me.userId, orgName: me.userName, avatar: me.avatar }),
  'GET /contract/supervise/project/home': () => [],
  'POST /office/feedback/add/v1': () => ({}),
  'GET /office/project/daily/day': () => ({}),
  'GET /auth/mobile/dashboard/userCards': () => ({}),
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
  'POST /third/amap/regeo': () => ({ formattedAddress: address }),
  'POST /third/weather/detail': () => ({ weather: '多云', temperature: '12' }),
  'GET /dictionary/region/province/v1': () => [region('330000', '浙江省'), region('320000', '江苏省')],
  'GET /dictionary/region/city/v1': ({ provinceCode }) =>
    provinceCode === '330000'
      ? [region('330100', '杭州市'), region('330200', '宁波市')]
      : [region('320100', '南京市'), region('320500', '苏州市')],
  'GET /dictionary/region/area/v1': ({ cityCode }) =>
    cityCode === '330100'
      ? [region('330106', '西湖区'), region('330110', '余杭区')]
      : [region(`${cityCode}1`, '市辖区')],
};
