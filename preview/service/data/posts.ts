import { people, projectPeople } from './people';
import { icon } from './pictures';

/** A function of the system, or a group of functions. */
export interface Resource {
  id: string;
  name: string;
  resId?: string;
  background?: string;
  originIcon?: string;
  children?: Resource[];
}

let count = 0;
const group = (name: string, background: string | undefined, children: Resource[]): Resource => ({
  id: `r${++count}`,
  name,
  background,
  originIcon: glyph(name),
  resId: background ? undefined : `group-${name}`,
  children,
});
const one = (name: string, resId: string, background?: string): Resource => ({
  id: `r${++count}`,
  name,
  resId,
  background,
  originIcon: glyph(name),
});
/** White on nothing: the tile brings the colour. */
const glyph = (name: string) => icon(name[0], 'none');

/** Everything that can be permitted in a project. */
export const resources: Resource[] = [
  group('劳务管理', '#33A06F', [
    one('工人管理', 'workers/index'),
    one('考勤打卡', 'attendance/index'),
    one('班组管理', 'team/index'),
    group('工资', undefined, [
      one('工资申请', 'wage/apply'),
      one('工资发放', 'wage/pay'),
      one('工资统计', 'wage/summary'),
    ]),
  ]),
  one('审批中心', 'approval/index', '#E07B2E'),
  group('合同与资金', '#6C7BE0', [
    one('合同管理', 'contract/index'),
    one('付款申请', 'payment/index'),
    one('发票登记', 'invoice/index'),
  ]),
  group('物资管理', '#2E9C9C', [
    one('材料收货', 'receiving/index'),
    one('采购计划', 'procurement/index'),
    group('仓库', undefined, [
      one('入库', 'warehouse/in'),
      one('出库', 'warehouse/out'),
      one('退料', 'warehouse/return'),
    ]),
  ]),
  group('施工现场', '#3A79EF', [
    one('施工日志', 'diary/index'),
    one('安全检查', 'safety/index'),
    one('问题整改单', 'rectify/index'),
    one('进度计划', 'schedule/index'),
    one('机械设备进退场登记', 'machine/index'),
  ]),
  group('项目管理', '#5B6B8C', [one('岗位权限', 'permission/posts'), one('使用情况', 'permission/usage')]),
];

export interface Post {
  id: string;
  projectId: string;
  positionName: string;
  userIds: string[];
  /** What the post permits, groups included. */
  resIds: string[];
}

const permitted: Record<string, string[]> = {
  项目经理: [
    'workers/index',
    'attendance/index',
    'team/index',
    'group-工资',
    'wage/apply',
    'wage/pay',
    'wage/summary',
    'approval/index',
    'contract/index',
    'payment/index',
    'invoice/index',
    'machine/index',
    'receiving/index',
    'group-仓库',
    'warehouse/in',
    'warehouse/out',
    'warehouse/return',
    'diary/index',
    'safety/index',
    'rectify/index',
    'schedule/index',
    'permission/posts',
    'permission/usage',
  ],
  采购员: ['approval/index', 'procurement/index', 'receiving/index'],
  施工员: ['diary/index', 'schedule/index', 'rectify/index', 'workers/index', 'group-工资', 'wage/apply'],
  安全员: ['safety/index', 'rectify/index', 'diary/index'],
  仓库管理员: ['receiving/index', 'group-仓库', 'warehouse/in', 'warehouse/out'],
  质量员: ['rectify/index'],
  资料员: [],
  钢筋加工场地安全文明施工巡查负责人: ['safety/index'],
};

const titles = Object.keys(permitted);

/** Whoever of a project has that post in the company has it there too; only the clerks wait to be given theirs. */
export const posts: Post[] = ['p1', 'p2', 'p3'].flatMap((projectId) =>
  titles.map((positionName, index) => ({
    id: `post-${projectId}-${index + 1}`,
    projectId,
    positionName,
    resIds: permitted[positionName],
    userIds: people.filter(({ post }) => post === positionName && post !== '资料员').map(({ userId }) => userId),
  })),
);

export const postsOf = (projectId: string) => posts.filter((post) => post.projectId === projectId);

/** The people of a post, but for those who aren't or are no longer in the project. */
export const holdersOf = ({ projectId, userIds }: Post) =>
  people.filter(({ userId }) => userIds.includes(userId) && projectPeople[projectId]?.includes(userId));

export const postsHeld = (projectId: string, userId: string) =>
  postsOf(projectId).filter((post) => holdersOf(post).some((holder) => holder.userId === userId));

/** The functions without their groups, each in the colour of its group. */
export const functionsIn = (nodes: readonly Resource[], color?: string): Resource[] =>
  nodes.flatMap((node) => {
    const background = node.background ?? color;
    return node.children ? functionsIn(node.children, background) : [{ ...node, background }];
  });

/** What the posts of a person permit in a project. */
export const functionsOf = (projectId: string, userId: string) => {
  const held = new Set(postsHeld(projectId, userId).flatMap(({ resIds }) => resIds));
  return functionsIn(resources).filter(({ resId }) => resId && held.has(resId));
};
