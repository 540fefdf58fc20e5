import type { SuggestionRecord } from '~/services/Supervision/managerSuggest';
import { approvals, pending, whatOf } from '../workflow';
import { daysSince } from './dates';
import { payments } from './payments';
import { me } from './people';
import { accountOf } from './projectFigures';
import { projects } from './projects';
import { isOverdue, rectifications } from './rectifications';

interface Kind {
  type: string;
  typeDesc: string;
  /** On the card that leads here. */
  title: string;
  about: (projectId: string) => { bId: string; message: string }[];
}

const nameOf = (projectId: string) => projects.find(({ id }) => id === projectId)?.name;

export const suggestionKinds: Kind[] = [
  {
    type: 'construction',
    typeDesc: '施工',
    title: '延期项目需要处理',
    about: (projectId) =>
      accountOf(projectId).scheduleLevel === 3
        ? [{ bId: `late-${projectId}`, message: `${nameOf(projectId)}进度滞后，建议督促项目经理调整计划` }]
        : [],
  },
  {
    type: 'approval',
    typeDesc: '审批',
    title: '审批等待处理',
    about: (projectId) =>
      approvals
        .filter((one) => one.projectId === projectId && one.status === 0 && daysSince(one.time) > 0)
        .flatMap((one) => {
          const [approver] = pending(one);
          if (!approver || approver.userId === me.userId) return [];
          const what = `${whatOf(one)}已等待${daysSince(one.time)}天`;
          return [{ bId: one.processId, message: `${what}，当前审批人：${approver.orgName}` }];
        })
        .slice(0, 2),
  },
  {
    type: 'payment',
    typeDesc: '付款',
    title: '付款没有申请单',
    about: (projectId) =>
      payments
        .filter({ projectId, applyOrderNo: (no: unknown) => !no })
        .map(({ id, supplierName }) => ({ bId: id, message: `付给${supplierName}的款项没有申请单，建议财务补齐` })),
  },
  {
    type: 'other',
    typeDesc: '其他',
    title: '整改单逾期未回复',
    about: (projectId) =>
      rectifications
        .filter((one) => one.projectId === projectId && isOverdue(one))
        .map(({ id, problemDesc }) => ({ bId: id, message: `整改单逾期：${problemDesc}` })),
  },
];

/** What a manager doesn't want to hear of again. */
const ignored = new Set<string>();
const keyOf = ({ type, bId }: Pick<SuggestionRecord, 'type' | 'bId'>) => `${type} ${bId}`;

export const ignoreSuggestion = (suggestion: SuggestionRecord) => ignored.add(keyOf(suggestion));

export const suggestionsIn = (projectIds: readonly string[]): SuggestionRecord[] =>
  suggestionKinds.flatMap(({ type, typeDesc, about }) =>
    projectIds
      .flatMap((projectId) => about(projectId).map((one) => ({ ...one, projectId, type, typeDesc })))
      .filter((one) => !ignored.has(keyOf(one))),
  );
