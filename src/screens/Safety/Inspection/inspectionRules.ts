import type { FormValues } from '~/components/form/types';
import { chosenProject, faultOfFinding, openDeadline, problemOf } from '~/screens/Safety/shared/problemRules';
import type { InspectionFilter, InspectionUser, NewInspection } from '~/services/Safety/inspection';

export { faultOfFinding };

/** How a patrol ends. */
export const resultType = [
  { id: 1, title: '合格' },
  { id: 0, title: '不合格' },
];

export type InspectionStart = Partial<NewInspection>;

export const startOf = (given: InspectionStart = {}) => ({
  problemDesc: given.problemDesc ?? undefined,
  photos: given.photos ?? undefined,
  position: given.position ?? undefined,
  rectifierInfo: given.rectifierId ? { userId: given.rectifierId, userName: given.rectifierName ?? '' } : undefined,
  expiryDate: openDeadline(given),
  type: given.type ?? 0,
  result: given.result || 1,
});

interface Project {
  projectId?: string;
  projectName?: string;
}

/** What is sent: of the form only what it shows, and what else the caller knows. */
export function buildInspection(
  given: InspectionStart | undefined,
  values: FormValues,
  current: Project,
): NewInspection {
  const {
    problemDesc: _description,
    photos: _photos,
    position: _position,
    rectifierId: _id,
    rectifierName: _name,
    expiryDate: _day,
    inspectors: _inspectors,
    type: _type,
    ...rest
  } = given ?? {};
  const { result, problemDesc, photos } = values;
  const found = { ...rest, problemDesc, photos: photos ?? [], result };
  if (result !== 1) return { ...found, ...problemOf(values) };
  return { ...found, ...(current.projectId ? current : chosenProject(values)), rectifierSelected: 0 };
}

const times = [
  { label: '3天内', value: 1 },
  { label: '一周内', value: 2 },
  { label: '一个月内', value: 3 },
];
const mine = { label: '我检查的', value: 1 };

type PeopleKey = keyof Pick<InspectionFilter, 'requiredProcessors' | 'processors' | 'inspectors'>;

const positions: { roles: (typeof mine)[]; timeTitle: string; people: PeopleKey; peopleTitle: string }[] = [
  {
    roles: [mine, { label: '待我整改', value: 2 }],
    timeTitle: '要求整改时间',
    people: 'requiredProcessors',
    peopleTitle: '整改责任人',
  },
  {
    roles: [mine, { label: '我整改的', value: 3 }],
    timeTitle: '整改完成时间',
    people: 'processors',
    peopleTitle: '整改人',
  },
  { roles: [mine], timeTitle: '巡检时间', people: 'inspectors', peopleTitle: '巡检人' },
  { roles: [mine], timeTitle: '整改完成时间', people: 'inspectors', peopleTitle: '巡检人' },
];

/** What the list of a tab can be narrowed by; people only once they are known. */
export function filterGroups(tab: number, users: readonly InspectionUser[] | undefined) {
  const { roles, timeTitle, people, peopleTitle } = positions[tab] ?? positions[3];
  return [
    { key: 'mineType', title: '我的', list: roles },
    { key: 'timeType', title: timeTitle, list: times },
    ...(users?.length
      ? [
          {
            key: people,
            title: peopleTitle,
            multiple: true,
            list: users.map(({ userId, userName }) => ({ label: userName || '-', value: userId })),
          },
        ]
      : []),
  ];
}
