import type { FormValues } from '~/components/form/types';
import type { RectificationDraft, RectifierSelected } from '~/services/Safety/rectify';
import { formatDate } from '~/utils/date';

/** A problem is described by a text or a photo. */
export const faultOfFinding = ({ problemDesc, photos }: FormValues) =>
  problemDesc?.trim() || photos?.length ? undefined : '请描述问题,图片或者文字描述。';

/** Who puts it right, as records name the person. */
export function rectifierOf(chosen: FormValues | null | undefined) {
  const rectifierSelected: RectifierSelected = chosen?.userId ? 1 : 2;
  return {
    rectifierSelected,
    ...(chosen?.userId && { rectifierId: chosen.userId as string, rectifierName: chosen.userName as string }),
  };
}

export const chosenProject = ({ project }: FormValues) => ({
  projectId: project?.id as string | undefined,
  projectName: project?.title as string | undefined,
});

/** The form's fields as the service takes them. */
export const problemOf = ({ project, rectifierInfo, position, expiryDate, inspectors, type }: FormValues) => ({
  ...chosenProject({ project }),
  position: position as string | undefined,
  ...rectifierOf(rectifierInfo),
  expiryDate: expiryDate as string | undefined,
  inspectors: inspectors ?? [],
  type: type as number | undefined,
});

/** A deadline that has passed is chosen anew. */
export const openDeadline = ({ expiryDate }: Pick<RectificationDraft, 'expiryDate'>) => {
  const day = formatDate(expiryDate);
  return day && String(day) >= String(formatDate(Date.now())) ? String(day) : undefined;
};
