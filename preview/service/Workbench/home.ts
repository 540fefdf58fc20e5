import { uriPrefix } from '~/utils/links';
import { company } from '../data/company';
import { largeCompany, me } from '../data/people';
import { picture } from '../data/pictures';
import { adminSortOf, withLeader } from '../data/projectAdmins';
import { projects, projectsOfCompany } from '../data/projects';
import { type Endpoints, page } from '../types';
import { unreadIn } from './message';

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
};
