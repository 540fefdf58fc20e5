/*
 * Assembles the cards of the home page for a company or a single project, and remembers which
 * modules were chosen for it. cardsOf first gathers accounts, material figures, rectifications,
 * contracts and suggestions for the given projects, then lays them out as cards with slices. The
 * same code serves both views: a project is a list of one, and a flag switches the few cards that
 * differ. Figures are summed before wan converts them. The chosen modules live in a Map in memory
 * and last only as long as the module stays loaded.
 */
import type { DashboardCard, DashboardSlice, HomeModuleEntry } from '~/services/DataCenter/dashboard';
import { decimal, sumOf } from '~/utils/amounts';
import { uriPrefix } from '~/utils/links';
import { contracts } from '../data/contracts';
import { accountOf, kindOf, wan } from '../data/projectFigures';
import { projectsOfCompany } from '../data/projects';
import { isOverdue, rectifications } from '../data/rectifications';
import { suggestionKinds, suggestionsIn } from '../data/suggestions';
import { membersOfProject, teams } from '../data/workforce';
import { materialFigures } from '../Material/materialBoard';
import type { Endpoints } from '../types';

/** The modules chosen for a home page, by the id of the company or project. */
const chosen = new Map<string, HomeModuleEntry[]>();

/**
 * A slice with a number and, where there is something to open, a link. A number of zero gives
 * null, so callers may pass a link built from a first row that does not exist: without litigated
 * contracts the id in it is undefined, but the link is never used.
 */
const count = (title: string, code: string, num: number, link?: string): DashboardSlice => ({
  title,
  code,
  data: { num, scheme: num && link ? uriPrefix + link : null },
});

/**
 * The code appears twice, as the slice's own and as a parameter of the report's link; the title
 * goes into the link as written, without encoding.
 */
const report = (title: string, code: string): DashboardSlice => ({
  title,
  code,
  data: { schema: `${uriPrefix}report/index?type=project&code=${code}&title=${title}` },
});

/** The cards of a company or of one project, counted from what its areas keep. */
function cardsOf(projectIds: readonly string[], isCompany: boolean): DashboardCard[] {
  // One account for each project, in the order of the ids. The risk card later makes one slice
  // from each.
  const accounts = projectIds.map(accountOf);
  // Sums one account field over the projects, unconverted, so that differences and ratios are
  // taken from full amounts and wan comes last.
  const total = (field: 'totalIncome' | 'totalPayment' | 'contractCost' | 'output' | 'engineeringIncome') =>
    sumOf(accounts, field);
  // A percentage with one decimal, so 1 of 3 gives 33.3, unlike the fractions on the company
  // board. A whole of zero gives 0, which covers a project without a contract amount.
  const percent = (part: number, whole: number) =>
    whole ? decimal(part).div(whole).times(100).round(1).toNumber() : 0;
  // Calculated once per project and reused by the six material figures below.
  const materials = projectIds.map(materialFigures);
  // The field type is derived from what materialFigures returns, so renaming a figure there is
  // caught here by the compiler.
  const material = (field: keyof ReturnType<typeof materialFigures>) => sumOf(materials, (one) => one[field]);
  // One kind per project. The project card shows kinds 1 and 2 and their sum as its total, so a
  // project of kind 3 is in neither.
  const kinds = projectIds.map(kindOf);
  const ofKind = (kind: number) => kinds.filter((one) => one === kind).length;
  // Feeds three places: the number waiting, the overdue ones among them, and the safety card's
  // list of problems. An overdue one is therefore counted in both numbers of the exception card.
  const open = rectifications.filter({ projectId: projectIds, status: 0 });
  // Only the number and the first contract are used; the link opens that first one even when there
  // are several.
  const litigated = contracts.filter({ projectId: projectIds, isLitigation: 1 });
  // Goes by schedule level 3 over all given projects, whatever their kind, so it is not a part of
  // the total beside it.
  const late = accounts.filter(({ scheduleLevel }) => scheduleLevel === 3).length;
  // Used only for the company view, where they are counted by kind; a kind without suggestions
  // still gets a slice with 0.
  const suggestions = suggestionsIn(projectIds);

  // The order here is the order of the cards. Projects under construction and management
  // suggestions appear for a company, labour and risk assessment for a project. Accounting profit
  // is income less payments, so it differs from the company board's profit, which starts from
  // output. In the funds card each ratio refers to the line above it: a contract of 1000, an
  // output of 600 and 450 received give 60 and 75, and the hint appears because 450 is below 600.
  // Progress tasks exist only for project p1.
  return [
    {
      code: 'gongsikanban',
      title: isCompany ? '公司看板' : '项目看板',
      slices: [
        {
          code: 'shouzhi',
          title: '收入与支出',
          data: {
            leftNum: wan(total('totalIncome')),
            rightNum: wan(total('totalPayment')),
            leftText: '累计收入',
            rightText: '累计支出',
            unit: '万',
          },
        },
        {
          code: 'lirun',
          title: '会计利润',
          data: {
            list: [
              { title: '会计利润', funds: wan(total('totalIncome') - total('totalPayment')) },
              { title: '累计收入', funds: wan(total('totalIncome')), operator: '=' },
              { title: '累计支出', funds: wan(total('totalPayment')), operator: '-' },
            ],
          },
        },
      ],
    },
    ...(isCompany
      ? [
          {
            code: 'zaijianxiangmu',
            title: '在建项目',
            slices: [
              {
                code: 'xiangmushu',
                title: '项目数量',
                data: {
                  total: { totalName: '在建项目总数', totalUnit: '个', totalNum: ofKind(1) + ofKind(2) },
                  list: [
                    { title: '直营', funds: ofKind(1), unit: '个' },
                    { title: '联营', funds: ofKind(2), unit: '个' },
                    { title: '延期', funds: late, unit: '个', color: '#FF1515' },
                  ],
                },
              },
            ],
          },
        ]
      : []),
    {
      code: 'zijin',
      title: '资金',
      slices: [
        {
          code: 'huikuan',
          title: '产值与回款',
          data: {
            hintText: total('engineeringIncome') < total('output') ? '回款低于审定产值，请关注催收' : null,
            list: [
              { title: '合同额', funds: wan(total('contractCost')) },
              {
                title: '审定产值',
                funds: wan(total('output')),
                ratio: percent(total('output'), total('contractCost')),
                backgroundColor: '#5B8FF9',
              },
              {
                title: '已回款',
                funds: wan(total('engineeringIncome')),
                ratio: percent(total('engineeringIncome'), total('output')),
                backgroundColor: '#33A06F',
              },
            ],
          },
        },
      ],
    },
    {
      code: 'cailiao',
      title: '材料',
      slices: [
        {
          code: 'cailiaochengben',
          title: '材料成本',
          data: {
            unit: '万',
            bars: [
              {
                title: '预算成本',
                count: wan(material('budgetPrice')),
                children: [
                  { label: '已采购', value: wan(material('purchaseCostBudget')), color: '#3A79EF' },
                  { label: '未采购', value: wan(material('notPurchaseCostBudget')), color: '#99BBDB' },
                ],
              },
              {
                title: '实际支出',
                count: wan(material('purchasePrice')),
                children: [
                  { label: '预算内', value: wan(material('purchasePriceBudget')), color: '#38DBA0' },
                  { label: '预算外', value: wan(material('purchasePriceNotBudget')), color: '#27B17F' },
                ],
              },
            ],
          },
        },
      ],
    },
    {
      code: 'yichang',
      title: '异常',
      slices: [
        {
          code: 'hetongyichang',
          title: '合同异常',
          children: [
            count('涉诉合同', 'hetongshesu', litigated.length, `ContractDetail?id=${litigated[0]?.id}`),
            count('逾期未签', 'hetongweiqian', 0),
          ],
        },
        {
          code: 'zhiliangyuanquanyichang',
          title: '质量安全异常',
          children: [
            count('超期未整改', 'chaoqizhenggai', open.filter(isOverdue).length, 'RectifyList?isCompany=true'),
            count('待整改', 'daizhenggai', open.length, 'RectifyList?isCompany=true'),
          ],
        },
      ],
    },
    {
      code: 'report_center',
      title: '报表中心',
      slices: [report('项目收支表', 'cost'), report('材料采购对比表', 'material'), report('合同签订表', 'contract')],
    },
    ...(isCompany
      ? [
          {
            code: 'guanlijianyi',
            title: '管理建议',
            slices: suggestionKinds.map(({ type, title }) => ({
              id: `suggest-${type}`,
              code: type,
              title,
              data: { num: suggestions.filter((one) => one.type === type).length },
            })),
          },
        ]
      : [
          {
            code: 'laowu',
            title: '劳务',
            slices: [
              {
                code: 'zaice',
                title: '在册工人',
                data: {
                  total: {
                    totalName: '在册工人数',
                    totalUnit: '人',
                    totalNum: sumOf(projectIds, (id) => membersOfProject(id).length),
                  },
                  list: [{ title: '劳务班组', funds: teams.filter({ projectId: projectIds }).length, unit: '个' }],
                },
              },
            ],
          },
          {
            code: 'xiangmufengxianpinggu',
            title: '项目风险评估',
            slices: accounts.map((one) => ({
              code: 'fengxian',
              data: {
                dateExplainInt: one.scheduleLevel,
                capitalStatusInt: one.fundsLevel,
                surplusDays: one.surplusDays,
                totalDays: one.totalDays,
                theoreticalCost: wan(one.theoretical),
                actualCost: wan(one.settlement),
                costSaving: wan(one.saving),
              },
            })),
          },
        ]),
    {
      code: 'anquan',
      title: '安全',
      slices: [{ code: 'zhenggai', data: { detail: open.map(({ problemDesc }) => ({ name: problemDesc })) } }],
    },
    {
      code: 'jindu',
      title: '进度',
      slices: [
        {
          code: 'renwu',
          data: {
            detail: projectIds.includes('p1') ? ['地下室防水', '三层梁板浇筑'].map((caption) => ({ caption })) : [],
          },
        },
      ],
    },
  ];
}

/**
 * A missing projectId means the company view, and the same fallback to companyId forms the key
 * under which the choice is stored; reading and writing must use the same key or a choice would
 * not be found again. Until something is set, the funds module is offered. An empty list that was
 * saved stays empty, since ?? replaces only a missing entry. Setting replaces the whole earlier
 * choice, and void keeps the Map returned by set out of the answer.
 */
export const dashboard: Endpoints = {
  'GET /auth/mobile/dashboard/cards': ({ projectId }, { companyId }) => ({
    cards: cardsOf(projectId ? [projectId] : projectsOfCompany(companyId).map(({ id }) => id), !projectId),
    common: chosen.get(projectId || companyId) ?? [{ title: '资金', code: 'zijin' }],
  }),
  'POST /auth/mobile/dashboard/set': ({ projectId, common }, { companyId }) =>
    void chosen.set(projectId || companyId, common),
};
