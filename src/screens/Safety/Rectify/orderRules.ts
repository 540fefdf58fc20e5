import type { FormValues } from '~/components/form/types';
import { problemTypeOptions } from '~/screens/Diary/shared/problemTypes';
import { openDeadline, problemOf } from '~/screens/Safety/shared/problemRules';
import type { RectificationForm } from '~/services/Safety/rectify';

type OrderStart = Partial<RectificationForm>;

interface Project {
  projectId?: string;
  projectName?: string;
}

/**
 * The project of a new order. One that is raised again stays where it was: where it only says that this isn't the
 * current project, there is none to begin with.
 */
export function projectOfOrder(start: OrderStart | undefined, current: Project, isSelectProject?: boolean) {
  if (start?.projectId) return { id: start.projectId, title: start.projectName ?? '' };
  const isElsewhere = Boolean(start?.projectName) && start?.projectName !== current.projectName;
  if (isSelectProject || isElsewhere || !current.projectId) return undefined;
  return { id: current.projectId, title: current.projectName ?? '' };
}

/** What the form takes over: neither the earlier record's id, nor how far it was. */
export const startValues = (start: OrderStart = {}) => ({
  problemDesc: start.problemDesc ?? undefined,
  photos: start.photos ?? undefined,
  position: start.position ?? undefined,
  rectifierInfo: start.rectifierId ? { userId: start.rectifierId, userName: start.rectifierName ?? '' } : undefined,
  expiryDate: openDeadline(start),
  type: start.type ?? problemTypeOptions.find(({ label }) => label === start.typeText)?.value ?? 0,
});

export const buildOrder = (values: FormValues) => ({
  problemDesc: values.problemDesc as string | undefined,
  photos: values.photos ?? [],
  ...problemOf(values),
});
