/*
 * Turns the rows of entries into grouped tiles, and draws from those groups the short list shown
 * as common entries. Edits store ids in an in-memory map under a project id, a company id or
 * "approval". A later read with the same key prefers them to the defaults, so both sides must
 * build the key alike. A feed of sample activity is served beside this.
 */
import { uriPrefix } from '~/utils/links';
import { company } from '../data/company';
import { timeAgo } from '../data/dates';
import { entries, entryGroups, everyday } from '../data/entries';
import { functionsIn, resources } from '../data/posts';
import { permittedIn } from '../Organization/permission';
import { pictogram } from '../pictogram';
import { type Endpoints, page } from '../types';

const entranceOf = ([name, link, group, picture]: (typeof entries)[number]) => ({
  resId: link,
  name,
  showName: name,
  icon: pictogram(picture, entryGroups[group].color),
  scheme: uriPrefix + link,
});

/** Some functions are given by post. */
const mayOpen = (link: string, projectId: string) =>
  !functionsIn(resources).some(({ resId }) => resId === link) ||
  permittedIn(projectId).some(({ resId }) => resId === link);

/**
 * Without a projectId, mayOpen is not consulted. Empty groups are dropped last, so a label whose
 * entries were all refused disappears too.
 */
const groupsOf = (scope: string, projectId?: string) =>
  Object.entries(entryGroups)
    .filter(([, group]) => group.scope === scope)
    .map(([label]) => ({
      label,
      list: entries
        .filter(([, link, group]) => group === label && (!projectId || mayOpen(link, projectId)))
        .map(entranceOf),
    }))
    .filter(({ list }) => list.length);

/** What the person has made their common entries, by the id of the project or company, or under "approval". */
const chosen = new Map<string, string[]>();

/** Until the person chooses, what is used every day and the first of each group: fewer than there may be. */
function commonOf(owner: string, groups: ReturnType<typeof groupsOf>, each = 1) {
  const offered = groups.flatMap(({ list }) => list);
  // Follows the order of everyday and skips names this owner is not offered.
  const daily = everyday.flatMap((name) => offered.find((one) => one.name === name) ?? []);
  // The includes test compares objects, not ids, and works because daily and the slices come from
  // the same groups. Slicing precedes that test: with each = 2, a group whose first tile is a
  // daily one adds just its second.
  const others = groups
    .filter(({ label }) => label !== '旧版单据' && label !== '设置')
    .flatMap(({ list }) => list.slice(0, each))
    .filter((one) => !daily.includes(one));
  // A saved empty list stays empty, since ?? falls back only when nothing was saved. Saved ids
  // that are not offered now are skipped.
  return chosen.get(owner)?.flatMap((id) => offered.find(({ resId }) => resId === id) ?? []) ?? [...daily, ...others];
}

const deeds = [
  ['林晓燕提交了采购单：螺纹钢 HRB400E Φ20，共 32 吨', '采购'],
  ['吴思远登记了收料：商品混凝土 C30，共 180 立方米', '材料'],
  ['陈国强通过了王建军的材料申请', '审批'],
  ['周大海完成了 3 号楼外脚手架的安全检查，发现 2 处隐患并已下发整改单', '安全'],
  ['沈佳怡登记了收文：关于开展冬季施工安全专项检查的通知', '行政'],
];

/**
 * Item 4 pairs deeds[4] with 11:05:00 and passes 2 to timeAgo, as 1 + floor(4 / 3) = 2.
 */
const footprints = Array.from({ length: 33 }, (_, i) => ({
  id: `footprint-${i}`,
  message: deeds[i % deeds.length][0],
  businessTypeName: deeds[i % deeds.length][1],
  gmtCreate: timeAgo(1 + Math.floor(i / 3), ['16:42:00', '11:05:00', '08:18:00'][i % 3]),
}));

export const workbench: Endpoints = {
  'GET /api/mobile/home/company': ({ projectId }, { companyId }) => ({
    commonUsed: {
      quickEntrances: projectId
        ? [
            ...commonOf(projectId, groupsOf('project', projectId)),
            { resId: 'more', isMore: true, scheme: `${uriPrefix}workbench/allFeature?type=project` },
          ]
        : commonOf(companyId, [...groupsOf('approval'), ...groupsOf('company')], companyId === company.id ? 2 : 1),
    },
  }),
  'GET /auth/app/resource/entrance/list': ({ projectId }) => groupsOf(projectId ? 'project' : 'company', projectId),
  'GET /auth/back/approval/auth/tree': () =>
    groupsOf('approval').map(({ label, list }) => ({ name: label, children: list })),
  'GET /auth/app/resource/approval/quickEntrance': () => commonOf('approval', groupsOf('approval'), 4),
  'GET /auth/app/resource/search': ({ name = '' }) => entries.map(entranceOf).filter((one) => one.name.includes(name)),
  'POST /auth/app/resource/entrance/edit/v2': ({ projectId, list }, { companyId }) =>
    void chosen.set(projectId || companyId, list),
  'POST /auth/app/resource/entrance/approval/edit': ({ list }) => void chosen.set('approval', list),
  'POST /message/company/operation/page': (query) => page(query.projectId === 'p4' ? [] : footprints, query),
};
