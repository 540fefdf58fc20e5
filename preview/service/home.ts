import { uriPrefix } from '../../src/utils/links';
import { company } from './data/company';
import { me, people } from './data/people';
import { icon, picture } from './data/pictures';
import { address } from './data/places';
import { functionsIn, functionsOf, type Resource, resources } from './data/posts';
import { adminSortOf } from './data/projectAdmins';
import { projects } from './data/projects';
import { type Endpoints, page } from './types';

const day = (offset: number) => new Date(Date.now() + offset * 86_400_000).toISOString().slice(0, 10);

const entrance = ({ name, resId = '', background = '' }: Resource) => ({
  resId,
  name,
  icon: icon(name[0], background),
  scheme: `${uriPrefix}${resId}`,
});

const allEntrances = functionsIn(resources).map(entrance);

/** What the person's posts permit; an administrator needs none. */
function entrancesOf(projectId: string) {
  const permitted = functionsOf(projectId, me.userId).map(entrance);
  if (permitted.length) return permitted;
  return adminSortOf(projectId, me.userId) < 3 ? allEntrances : [];
}

const todos = [
  {
    todoId: 't1',
    name: '合同',
    title: '钢材采购合同付款节点确认：二期螺纹钢第三批到货款',
    gmtCreate: `${day(-1)} 09:20`,
    type: 'Contract',
    timer: true,
    endTime: day(3),
    scheme: `${uriPrefix}update/index`,
  },
  { todoId: 't2', name: '审批', title: '王建军的材料申请待您审批', gmtCreate: `${day(0)} 08:05`, type: 'Approval' },
];

const region = (code: string, name: string) => ({ code, name });

export const home: Endpoints = {
  'GET /auth/home/summary': () => ({ rectificationCount: 2, partake: 5 }),
  'GET /api/mobile/home/company': ({ projectId }) => ({
    commonUsed: {
      quickEntrances: [
        ...entrancesOf(projectId),
        { resId: 'more', isMore: true, scheme: `${uriPrefix}workbench/allFeature` },
      ],
    },
  }),
  'POST /office/carousel/page/v1': () =>
    page([
      { url: picture('安全生产月', '#3A79EF'), type: 1, pageUrl: `${uriPrefix}update/index`, title: '安全生产月' },
      { url: picture('实名制考勤上线', '#33A06F'), type: 2, pageUrl: 'news.html?id=1', title: '实名制考勤上线' },
    ]),
  'POST /message/push/todo/list/v1': (query) => page(todos, query),
  'POST /message/push/todo/forUser': (query) => page(todos, query),
  'POST /message/push/todo/urge': () => ({ success: true }),
  'GET /message/todo/getConfig': () => ({
    users: people.slice(1, 4).map(({ userId, userName }, i) => ({ userId, orgName: userName, count: i + 1 })),
  }),
  'GET /message/store/getAllUnReadMessage': () => 3,
  'GET /message/store/getForceRemindMessage': () => [],
  'GET /message/store/force/read': () => ({}),
  'GET /organization/app/jurisdiction/listCompanyProject/v1': () => ({ projectList: projects }),
  'GET /organization/app/jurisdiction/company/list/v1': () => [company],
  'GET /organization/app/jurisdiction/projectPosition/list/v1': () => projects,
  'POST /organization/app/project/admin/getByProjectUserId/v1': () => ({ type: 1 }),
  'GET /account/user/authInfo/get/v1': () => ({ id: me.userId, orgName: company.name, avatar: '' }),
  'GET /contract/supervise/config/get/v1': () => ({ companyConfig: [], projectConfig: [] }),
  'POST /contract/supervise/config/edit/v1': () => ({}),
  'GET /contract/supervise/company/home': () => [],
  'GET /contract/supervise/project/home': () => [],
  'POST /office/feedback/add/v1': () => ({}),
  'GET /office/project/daily/day': () => ({}),
  'GET /office/moment/hasPermission': () => ({ show: true, unReadCount: 4 }),
  'GET /auth/mobile/dashboard/userCards': () => ({}),
  'GET /auth/app/resource/approval/quickEntrance': () => allEntrances.slice(0, 4),
  'POST /auth/app/resource/entrance/approval/edit': () => ({}),
  'GET /auth/app/resource/search': ({ name = '' }) => allEntrances.filter((one) => one.name.includes(name)),
  'GET /auth/app/resource/tree/v2': ({ projectId }) => [
    { scheme: 'groupWorkerEdit', children: [{ scheme: 'ProjectsSubItemsAdd' }, { scheme: 'ContractMaterial' }] },
    { scheme: 'GoodsManagement' },
    ...(projectId ? entrancesOf(projectId).map(({ resId }) => ({ scheme: resId })) : []),
  ],
  'GET /auth/app/resource/hasPermission': () => ({ hasPermission: 'true' }),
  'GET /auth/app/resource/getProjectByResCode': () => projects.slice(0, 3),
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
