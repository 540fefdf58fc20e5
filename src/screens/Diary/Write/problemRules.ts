import type { FormValues } from '~/components/form/types';
import { picturesOf } from '~/screens/Safety/shared/pictures';
import { rectifierOf } from '~/screens/Safety/shared/problemRules';
import type { SiteProblem } from '~/services/Diary/diary';

/** Tells the problems of one diary apart: by the order that one comes from, by its saved record, or by its number. */
export const identityOf = ({ sourceId, itemId, idx }: SiteProblem) =>
  sourceId ? `order ${sourceId}` : itemId ? `item ${itemId}` : `new ${idx}`;

export const isSame = (one: SiteProblem, other: SiteProblem) => identityOf(one) === identityOf(other);

/** A number that no problem of the list has. */
export const freeNumber = (problems: readonly SiteProblem[]) =>
  Math.max(-1, ...problems.map(({ idx }) => idx ?? -1)) + 1;

/** Numbers the problems that nothing else tells apart. */
export function numbered(problems: readonly SiteProblem[]) {
  const first = freeNumber(problems);
  return problems.map((problem, place) =>
    problem.sourceId || problem.itemId || typeof problem.idx === 'number'
      ? problem
      : { ...problem, idx: first + place },
  );
}

/** With a problem that was edited in its place, or a new one at the end. */
export const withProblem = (problems: readonly SiteProblem[], edited: SiteProblem) =>
  problems.some((problem) => isSame(problem, edited))
    ? problems.map((problem) => (isSame(problem, edited) ? edited : problem))
    : [...problems, edited];

/** Of the offered orders the ticked ones; all else stays as it is, and so does what was taken over before. */
export const withOrders = (
  problems: readonly SiteProblem[],
  offered: readonly SiteProblem[],
  ticked: readonly SiteProblem[],
) => [
  ...problems.filter(
    (problem) => !offered.some((order) => isSame(order, problem)) || ticked.some((order) => isSame(order, problem)),
  ),
  ...ticked.filter((order) => !problems.some((problem) => isSame(order, problem))),
];

/** The problem as its form shows it. */
export const problemValuesOf = ({ content, photos, rectifierId, rectifierName, status, ...rest }: SiteProblem) => ({
  ...rest,
  problemDesc: content,
  photos: picturesOf(photos),
  rectifierInfo: rectifierId ? { userId: rectifierId, userName: rectifierName } : undefined,
  status: status ?? 0,
});

/** The problem as its form leaves it. */
export const editedProblem = (
  problem: SiteProblem,
  { problemDesc, rectifierInfo, photos, position, expiryDate, type, status }: FormValues,
): SiteProblem => ({
  ...problem,
  content: problemDesc,
  photos: photos ?? [],
  position,
  expiryDate,
  type,
  status,
  rectifierId: undefined,
  rectifierName: undefined,
  ...rectifierOf(rectifierInfo),
});
